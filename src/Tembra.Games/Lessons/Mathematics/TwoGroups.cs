using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>One of the two groups that things are sorted into.</summary>
/// <param name="Holds">"lives in the water".</param>
/// <param name="Sign">Stands for the group, and is never one of the things to sort.</param>
public sealed record SortedGroup(Line Holds, Thing Sign, params Thing[] Members);

/// <summary>
/// The child sees a thing and tells which of the same two groups it belongs to. There is one wrong answer.
/// </summary>
public sealed class TwoGroups(int level) : Lesson(Strand.Classifying, level)
{
    private static readonly Split[] Splits =
    [
        new(
            new("Land and water animals", "Animales de tierra y de agua"),
            new("Does it live on land or in the water?", "¿Vive en la tierra o en el agua?"),
            new("Does it walk, or does it swim?", "¿Camina, o va nadando?"),
            new(new("lives on land", "vive en la tierra"), Tree, Cow, Lion, Horse, Giraffe, Rabbit, Elephant, Zebra),
            new(
                new("lives in the water", "vive en el agua"),
                Wave,
                Fish,
                Whale,
                Shark,
                Octopus,
                Dolphin,
                Jellyfish,
                Squid,
                Orca
            )
        ),
        new(
            new("Fruits and vegetables", "Frutas y verduras"),
            new("Is it a fruit or a vegetable?", "¿Es una fruta o una verdura?"),
            new("Fruits are often sweet and juicy.", "Muchas frutas son dulces y jugosas."),
            new(new("is a fruit", "es una fruta"), Apple, Banana, Strawberry, Pear, Orange, Pineapple),
            new(new("is a vegetable", "es una verdura"), Broccoli, Carrot, Onion, Potato, Lettuce)
        ),
        new(
            new("Clothes and toys", "Ropa y juguetes"),
            new("Do we wear it, or do we play with it?", "¿Es para vestirse o para jugar?"),
            new("Think about what you do with it.", "Piensa para qué sirve."),
            new(new("is something to wear", "es para vestirse"), Shirt, Coat, Sock, Dress, Scarf, Boot),
            new(new("is a toy", "es un juguete"), TeddyBear, Ball, Kite, Yoyo, Doll, Robot)
        ),
        new(
            new("Tools and instruments", "Herramientas e instrumentos"),
            new("Is it for building or for making music?", "¿Es para construir o para hacer música?"),
            new("Think about what you do with it.", "Piensa para qué sirve."),
            new(new("is a tool", "es una herramienta"), Toolbox, Hammer, Saw, Wrench, Screwdriver),
            new(new("makes music", "hace música"), Note, Drum, Guitar, Trumpet, Violin, Piano)
        ),
    ];

    public override int Months => ByLevel(44, 50, 41, 54);
    public override IReadOnlyList<Lesson> After => [new AllOfAKind(level: 1)];
    public override Line Title => Own.Title;
    public override Line Invitation => new("Let's make two groups!", "¡Vamos a hacer dos grupos!");

    /// <summary>Both groups, always in the same order. A choice's value is one of them.</summary>
    public IReadOnlyList<SortedGroup> Both => [Own.First, Own.Second];

    private Split Own => Splits[Level - 1];

    protected override Round MakeRound(Dealer dealer)
    {
        // Every third round repeats a group, so that taking turns is no safe guess.
        var side = (dealer.Index + dealer.Index / 3 + 1) % 2;
        var (own, other) = (Both[side], Both[1 - side]);
        var thing = dealer.Fresh(own.Members);
        var fact = Says($"{thing.English.The} {own.Holds.English}.", $"{thing.Spanish.The} {own.Holds.Spanish}.");
        return new()
        {
            Question = ThatIs(thing) + Own.Question,
            Hint = Own.Clue,
            Explanation = fact,
            Reminder = fact,
            Shown = [thing],
            Right = [new(own, own.Sign, fact)],
            Wrong = [new(other, other.Sign, new("It does not belong there.", "Ahí no va."))],
        };
    }

    private sealed record Split(Line Title, Line Question, Line Clue, SortedGroup First, SortedGroup Second);
}
