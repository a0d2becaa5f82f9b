/*
 * Supplies a row lesson with what is particular to coloured dots: three pieces, the repeating
 * units, and the question and hint. The base class is told the full length of the row, nine
 * places.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child carries on a pattern of coloured dots, each colour with a sign of its own.</summary>
public sealed class DotPatterns(int level) : RowLesson(level, Given + Missing)
{
    /// <summary>
    /// Six is a multiple of 2 and of 3, the lengths of the units, so it has room for whole repeats:
    /// AB three times or ABC twice.
    /// </summary>
    public const int Given = 6;
    public const int Missing = 3;

    public override int Months => ByLevel(53, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new Patterns(level: 2)];
    public override Line Title => new("Finishing a pattern of colors", "Completar un patrón de colores");

    /// <summary>
    /// The dots are made on first use and then kept for this lesson object.
    /// </summary>
    public override IReadOnlyList<Thing> Pieces =>
        field ??= [
            Dot(Hue.Red, Disc(0, 0, 15)),
            Dot(Hue.Yellow, Star(0, 0, 22)),
            Dot(Hue.Blue, Polygon(0, -21, 17, 0, 0, 21, -17, 0)),
        ];

    protected override string[] Units => Level == 1 ? ["AB"] : ["AB", "AB", "AAB", "ABB", "ABC"];
    protected override Line Question =>
        new("Look at the pattern. Which colors come next?", "Mira el patrón. ¿Qué colores siguen?");
    protected override Line Hint => new("Say the pattern out loud.", "Di el patrón en voz alta.");

    private static Thing Dot(Hue hue, Form sign) =>
        new(
            Topic.Toys,
            hue.English,
            $"el {hue.Spanish}",
            Composed.Drawn(
                $"{hue} dot with a sign",
                110,
                110,
                s =>
                {
                    s.Bold(Disc(0, 0, 52), new Ink(hue.Color), 7);
                    // The sign is drawn after the disc so that it lies on top. Yellow gets a
                    // tangerine sign, as white would hardly show there.
                    s.Flat(sign, hue == Hue.Yellow ? Paints.Tangerine : Ink.White);
                }
            )
        );
}
