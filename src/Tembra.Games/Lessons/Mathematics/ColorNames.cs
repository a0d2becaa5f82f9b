/*
 * Builds rounds in which one colour is asked for by name among pictures of the same outline. Known
 * sets how many entries from the front of Likenesses are in play, and both the right and the wrong
 * hues come from that slice. Colored makes the choices alike, so that the key, the picture and the
 * spoken naming agree.
 */
using static Tembra.Art.Things.Hue;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds a colour by its name, and at the top level a colour and a shape together.</summary>
public sealed class ColorNames(int level) : Lesson(Strand.Classifying, level)
{
    private static readonly Shape[] Outlines =
    [
        Shapes.Circle,
        Shapes.Star,
        Shapes.Heart,
        Shapes.Square,
        Shapes.Triangle,
    ];

    /// <summary>
    /// The order matters, because a level takes the first 5, 7 or 11 entries. Known may not exceed
    /// the length, or the slice throws.
    /// </summary>
    private static readonly (Hue Hue, string English, string Spanish)[] Likenesses =
    [
        (Red, "a strawberry", "una fresa"),
        (Blue, "the sea", "el mar"),
        (Yellow, "a banana", "un plátano"),
        (Green, "grass", "el pasto"),
        (Orange, "a carrot", "una zanahoria"),
        (Purple, "grape juice", "el jugo de uva"),
        (Pink, "a flamingo", "un flamenco"),
        (Brown, "chocolate", "el chocolate"),
        (Black, "the night", "la noche"),
        (White, "snow", "la nieve"),
        (Gray, "an elephant", "un elefante"),
    ];

    public override int Months => ByLevel(36, 40, 46, 49);
    public override IReadOnlyList<Lesson> After => Level < 4 ? [] : [new FlatShapes(level: 1)];
    public override Line Title =>
        Level == TopLevel ? new("Color and shape", "Color y forma") : new($"{Known} colors", $"{Known} colores");
    public override Line Invitation => new("Let's find some colors!", "¡Vamos a buscar colores!");
    private int Known => ByLevel(5, 7, 11, 7);

    protected override Round MakeRound(Dealer dealer)
    {
        var (hue, english, spanish) = dealer.Rising(Likenesses[..Known]);
        var shape = dealer.Fresh(Outlines);
        List<Choice> wrong =
        [
            .. dealer
                .Some(Likenesses[..Known].Where(other => other.Hue != hue))
                .Select(other => Colored(shape, other.Hue)),
        ];
        // One wrong choice now has the right hue but another outline. For a red star that may be a
        // blue star and a red heart, so neither colour nor shape is enough alone. This needs at
        // least two wrong choices.
        if (Level == TopLevel)
            wrong[1] = Colored(dealer.Some(Outlines.Except([shape]))[0], hue);

        var right = Colored(shape, hue);
        var likeness = Says($"Look for {hue}, like {english}.", $"Busca el color {hue.Spanish}, como {spanish}.");
        var question = Says(
            $"Find the {hue} {shape.English}.",
            $"Busca {shape.Spanish.The} {hue.SpanishFor(shape.Spanish)}."
        );
        // The likeness speaks only of colour and could not tell a red star from a red heart, so
        // the top level repeats the question instead.
        return new()
        {
            Question = question,
            Hint = likeness,
            Explanation = right.Naming,
            Reminder = Level == TopLevel ? question : likeness,
            Right = [right],
            Wrong = wrong,
        };
    }

    private static Choice Colored(Shape shape, Hue hue) =>
        new(
            (shape, hue),
            shape.In(hue),
            Says(
                $"That {shape.English} is {hue}.",
                $"{shape.Spanish.Agree("Ese", "Esa")} {shape.Spanish} es {hue.SpanishFor(shape.Spanish)}."
            )
        );
}
