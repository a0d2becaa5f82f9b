/*
 * Each round picks a thing from one of two sets, shows its silhouette, and offers the thing itself
 * among others from the same set. The first set mixes very different outlines; the second holds
 * only animals, which takes a closer look.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child sees a shadow and finds what makes it. Later the things to choose from look more alike.</summary>
public sealed class Shadows(int level) : Lesson(Strand.Earth, level)
{
    private static readonly Thing[] Unlike =
    [
        Pictures.Key,
        Umbrella,
        Guitar,
        TeddyBear,
        Teapot,
        Airplane,
        Hammer,
        Boot,
    ];
    private static readonly Thing[] Animals = [Elephant, Giraffe, Rabbit, Rooster, Kangaroo, Monkey, Camel, Duck];

    public override int Months => ByLevel(38, 41, 45, 50);
    public override Line Title => new("Matching shadows", "Reconocer sombras");
    public override Line Invitation => new("Let's look at shadows!", "¡Vamos a mirar sombras!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The threshold drops with the level, so higher levels move on to animals sooner. At a
        // threshold of 0.6, a Progress of 0.5 still gives Unlike, and 0.7 gives Animals.
        var things = dealer.Progress >= ByLevel(2, 0.6, 0.3, 0) ? Animals : Unlike;
        var thing = dealer.Fresh(things);
        var clue = new Line(
            "A shadow has the same shape as the thing that makes it.",
            "Busca algo con la misma forma que la sombra."
        );
        // Spanish asks "de quién" of an animal and "de qué" of an object. The test compares
        // references, which works because things is one of the two arrays itself, not a copy.
        return new()
        {
            Question = new(
                "What makes this shadow?",
                things == Animals ? "¿De quién es esta sombra?" : "¿De qué es esta sombra?"
            ),
            Hint = clue,
            Explanation = Says($"{thing.English.The} makes this shadow.", $"{thing.Spanish.The} hace esta sombra."),
            Reminder = new("Look closely at the shape of the shadow.", "Mira bien la forma de la sombra."),
            Shown = [thing.Sprite.Silhouette()],
            Right = [Choices.Of(thing)],
            Wrong = Choices.Of(dealer.Some(things.Except([thing]))),
        };
    }
}
