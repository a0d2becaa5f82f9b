/*
 * Asks for the two animals that share a body feature. Each row of the table names a feature, two
 * animals that have it and three that don't. MakeRound narrows the rows with Share, walks through
 * them by the dealer's index, and fits the feature's name into the question, the hint and the
 * explanation.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the two animals whose bodies have something in common.</summary>
public sealed class AnimalsAlike(int level) : Lesson(Strand.Life, level)
{
    /// <summary>
    /// Wrong answers come from the row's own Without and not from other rows, since animals can
    /// share more than one feature: the duck stands under the beak but has wings and feathers too.
    /// The bat and the butterfly are wrong for feathers just because they have wings without them.
    /// Features are worded to follow "have" and "with".
    /// </summary>
    private static readonly (Line Feature, Thing[] With, Thing[] Without)[] EasyToHard =
    [
        (new("stripes", "rayas"), [Zebra, Tiger], [Elephant, Hippo, Lion]),
        (new("wings", "alas"), [Bat, Butterfly], [Lion, Snake, Monkey]),
        (new("a beak", "pico"), [Eagle, Duck], [Hippo, Crocodile, Rabbit]),
        (new("horns", "cuernos"), [Rhino, Goat], [Lion, Monkey, Hippo]),
        (new("a long neck", "el cuello largo"), [Giraffe, Flamingo], [Hippo, Lion, Gorilla]),
        (new("fins", "aletas"), [Shark, Fish], [Camel, Tiger, Snake]),
        (new("big claws", "pinzas"), [Crab, Lobster], [Fish, Snake, Penguin]),
        (new("feathers", "plumas"), [Peacock, Owl], [Bat, Butterfly, Leopard]),
        (new("scales", "escamas"), [Snake, Crocodile], [Rabbit, Lion, Gorilla]),
        (new("six legs", "seis patas"), [Ladybug, Beetle], [Spider, Frog, Camel]),
    ];

    public override int Months => ByLevel(47, 50, 54, 57);
    public override IReadOnlyList<Lesson> After => [new AnimalBodies(level: 1)];
    public override Line Title => new("Animals that are alike", "Animales que se parecen");
    public override Line Invitation => new("Let's look closely at animals!", "¡Vamos a mirar bien a los animales!");

    protected override Round MakeRound(Dealer dealer)
    {
        var known = Share(EasyToHard);
        // The index wraps at the length of the narrowed list, which must not be empty. With four
        // rows, index 5 gives row 1.
        var (feature, with, without) = known[dealer.Index % known.Count];
        var look = Says($"Look for animals with {feature.English}.", $"Busca animales con {feature.Spanish}.");
        return new()
        {
            Question = Says(
                $"Which two animals have {feature.English}?",
                $"¿Qué dos animales tienen {feature.Spanish}?"
            ),
            Hint = look,
            Explanation = Says($"They both have {feature.English}.", $"Los dos tienen {feature.Spanish}."),
            Reminder = look,
            Right = Choices.Of(with),
            Wrong = Choices.Of(dealer.Some(without)),
        };
    }
}
