/*
 * Tells who arrives one after another and asks for the same order back. MakeRound picks a Tale,
 * shuffles its cast and lets the first three arrive. One array feeds both the telling and Right,
 * so the spoken order and the expected one cannot drift apart. Those of the cast who did not
 * arrive become the wrong answers.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears who arrives one after another, and retells it. The right answers come in the story's order.
/// </summary>
public sealed class StoryOrder(int level) : Lesson(Strand.Books, level)
{
    /// <summary>
    /// A cast needs at least as many members as there are Steps, and more to leave wrong answers:
    /// five give three arrivals and two others. The thing named before the cast goes into the
    /// round's Told, so it should not be one of those who arrive.
    /// </summary>
    private static readonly Tale[] Tales =
    [
        new(new("Squirrel had a party.", "Ardilla hizo una fiesta."), Cake, [Rabbit, Fox, Owl, Bear, Deer]),
        new(new("There was cake in the garden.", "Había pastel en el jardín."), Cake, [Ant, Bee, Snail, Ladybug, Worm]),
        new(
            new("It rained, but the barn was dry.", "Llovía, pero el establo estaba seco."),
            Barn,
            [Cow, Pig, Hen, Horse, Goat]
        ),
        new(
            new("A mitten lay in the snow.", "Había un guante en la nieve."),
            Mitten,
            [Mouse, Frog, Hedgehog, Wolf, Raccoon]
        ),
        new(new("It was time for bed.", "Era hora de dormir."), Bed, [Cat, Dog, Duck, Sheep, Hamster]),
        new(
            new("The boat was ready to leave.", "El barco estaba listo para salir."),
            Boat,
            [Lion, Zebra, Monkey, Giraffe, Hippo]
        ),
        new(
            new("There was a race in the sea.", "Hubo una carrera en el mar."),
            Trophy,
            [Dolphin, Shark, Turtle, Crab, Squid]
        ),
        new(
            new("The fishing boat was back.", "El barco de pesca había vuelto."),
            Boat,
            [Cat, Seal, Penguin, Otter, Goose]
        ),
        new(
            new("The captain called her sailors.", "La capitana llamó a sus marineros."),
            Ship,
            [Parrot, Dog, Mouse, Octopus, Rat]
        ),
        new(
            new("There was a concert on the island.", "Hubo un concierto en la isla."),
            Drum,
            [Flamingo, Frog, Whale, Elephant, Koala]
        ),
    ];

    /// <summary>Three arrivals are as many as a child keeps in mind at one hearing.</summary>
    private static readonly Line[] Steps = [new("First", "Primero"), new("Next", "Luego"), new("Last", "Al final")];

    public override int Months => ByLevel(56, 58, 59, 61);
    public override IReadOnlyList<Lesson> After =>
        [new StoryQuestions(level: 2), new WorldAndSelf.FirstNextLast(level: 1)];
    public override Line Title => new("Retelling a story", "Volver a contar un cuento");
    public override Line Invitation =>
        new("It's story time. Listen closely!", "Es la hora del cuento. ¡Escucha con atención!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (opening, about, cast) = dealer.Rising(Share(Tales));
        // If the barn's cast is shuffled to Hen, Goat, Cow, Pig, Horse, the first three arrive,
        // and Pig and Horse are left as wrong answers. The slice throws when a cast is shorter
        // than Steps.
        var arrivals = dealer.Shuffled(cast)[..Steps.Length];
        // Zip pairs each arrival with its step, so Hen in first place gets the line that joins
        // "First came" with her name. The article comes from the noun's own The, which spares the
        // Spanish text a choice between el and la.
        var telling = Line.Join(
            arrivals.Zip(
                Steps,
                (animal, step) =>
                    Says($"{step.English} came {animal.English.The}.", $"{step.Spanish} llegó {animal.Spanish.The}.")
            )
        );
        // The opening is left out, since the telling alone holds the order.
        var again = new Line("Listen again.", "Escucha otra vez.") + telling;
        // The order of Right is itself the answer, so the arrivals must not be sorted or shuffled
        // again on their way into it.
        return new()
        {
            Question = opening + telling + new Line("What order did they come in?", "¿En qué orden llegaron?"),
            Hint = new("Start with the one who came first.", "Empieza con quien llegó primero."),
            Explanation = new("That is just how the story went.", "Así pasó en el cuento."),
            Reminder = again,
            Told = about,
            Right = Choices.Of(arrivals),
            Wrong = Choices.Of(cast.Except(arrivals)),
        };
    }

    private sealed record Tale(Line Opening, Thing About, Thing[] Cast);
}
