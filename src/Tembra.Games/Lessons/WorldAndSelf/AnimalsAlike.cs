using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds both animals that have a named feature.</summary>
public sealed class AnimalsAlike(int level) : Lesson(Strand.Life, level)
{
    private static readonly Feature[] Features =
    [
        new(
            new("wings", "alas"),
            new("Wings help an animal fly.", "Las alas sirven para volar."),
            [Butterfly, Dove, Bee],
            [Dog, Snake, Turtle, Horse]
        ),
        new(
            new("stripes", "rayas"),
            new("Stripes are long lines.", "Las rayas son líneas largas."),
            [Zebra, Tiger, Bee],
            [Elephant, Pig, Sheep, Swan]
        ),
        new(
            new("fins", "aletas"),
            new("Fins help an animal swim.", "Las aletas sirven para nadar."),
            [Fish, Shark, Dolphin],
            [Cat, Horse, Monkey, Hen]
        ),
        new(
            new("feathers", "plumas"),
            new("All birds have feathers.", "Todas las aves tienen plumas."),
            [Parrot, Owl, Flamingo],
            [Fish, Frog, Dog, Butterfly]
        ),
        new(
            new("fur", "pelo"),
            new("Fur is soft, and keeps an animal warm.", "El pelo es suave y da calor."),
            [Rabbit, Cat, Squirrel],
            [Fish, Snake, Snail, Crocodile]
        ),
        new(
            new("a hard shell", "un caparazón duro"),
            new("It can hide inside to stay safe.", "Se esconde dentro para protegerse."),
            [Turtle, Snail],
            [Rabbit, Duck, Worm, Monkey]
        ),
        new(
            new("horns", "cuernos"),
            new("Horns are hard, and grow on the head.", "Los cuernos son duros y crecen en la cabeza."),
            [Goat, Ox, Ram],
            [Horse, Pig, Cat, Camel]
        ),
        new(
            new("no legs", "el cuerpo sin patas"),
            new("They slide or swim.", "Se arrastran o nadan."),
            [Snake, Worm, Fish],
            [Ant, Dog, Flamingo, Crocodile]
        ),
        new(
            new("two legs", "dos patas"),
            new("Count the legs.", "Cuenta las patas."),
            [Flamingo, Rooster, Penguin],
            [Horse, Ant, Spider, Cow]
        ),
        new(
            new("pincers", "pinzas"),
            new("Pincers open and close.", "Las pinzas se abren y se cierran."),
            [Crab, Lobster],
            [Octopus, Fish, Seal, Turtle]
        ),
    ];

    public override Line Title => new("Animals that are alike", "Animales que se parecen");
    public override Line Invitation => new("Let's look closely at animals!", "¡Vamos a mirar bien a los animales!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (name, clue, having, lacking) = dealer.Rising(Share(Features));
        return new()
        {
            Question = Says($"Which two animals have {name.English}?", $"¿Qué dos animales tienen {name.Spanish}?"),
            Hint = clue,
            Explanation = Says($"They both have {name.English}.", $"Los dos tienen {name.Spanish}."),
            Reminder = clue,
            Right = Choices.Of(dealer.Shuffled(having).Take(2)),
            Wrong = Choices.Of(dealer.Some(lacking)),
        };
    }

    private sealed record Feature(Line Name, Line Clue, Thing[] Having, Thing[] Lacking);
}
