/*
 * Supplies the chicks, the repeating units and the texts for a row to copy, while RowLesson is
 * given the level and the row's length. Each chick is drawn by the same method, which takes its
 * colour and a function that adds its headwear.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child copies a long row of chicks, which differ in colour and in what they wear.</summary>
public sealed class ChickPatterns(int level) : RowLesson(level, Length)
{
    /// <summary>
    /// Divisible by 2, 3 and 4, the lengths of the units, so whole repeats fill the row: AB fits
    /// six times, AAB four, ABAC three.
    /// </summary>
    public const int Length = 12;

    public override int Months => ByLevel(50, 57, 61, 65);
    public override IReadOnlyList<Lesson> After => [new CopyThePattern(level: 2)];
    public override Line Title => new("Copying a long pattern", "Copiar un patrón largo");

    /// <summary>
    /// Built on first use and then kept, so a lesson hands out the same chicks each time. The units
    /// use three letters at most, as many as there are chicks.
    /// </summary>
    public override IReadOnlyList<Thing> Pieces =>
        field ??= [
            Chick(
                "yellow chick",
                "el pollito amarillo",
                0xFFD93B,
                s => s.Line("M0-34V-50M-6-34L-14-47M6-34L14-47", 0xE5A800, 5)
            ),
            Chick(
                "white chick",
                "el pollito blanco",
                0xFFFFFF,
                s => s.Bold(Polygon(-24, -54, 24, -28, 24, -54, -24, -28).Rounded(2), Paints.Cherry, 2)
            ),
            Chick(
                "brown chick",
                "el pollito café",
                0xB9763F,
                s => s.Bold(Box(-16, -56, 32, 26, 6) + Box(-29, -35, 58, 9, 4), Paints.Cobalt, 2)
            ),
        ];

    protected override string[] Units =>
        Level == 1 ? ["AB", "AB", "AB", "AAB", "ABB"] : ["AB", "AAB", "ABC", "AABB", "ABAC"];
    protected override Line Question => new("Copy the pattern of chicks.", "Copia el patrón de pollitos.");
    protected override Line Hint =>
        new("Look at the picture under each nest.", "Mira el dibujo que hay debajo de cada nido.");

    /// <summary>
    /// Headwear is drawn last, over the body, and in the same coordinates: the body's top is at 6 -
    /// 42 = -36, and the page ends at -60.
    /// </summary>
    private static Thing Chick(string english, string spanish, Ink down, Action<Sketch> headwear) =>
        new(
            Topic.Animals,
            english,
            spanish,
            Composed.Drawn(
                english,
                120,
                120,
                s =>
                {
                    s.Line("M-14 44V55H-22M14 44V55H22", Paints.Tangerine, 5);
                    // Drawn before the body, which covers the wings' inner edges.
                    s.Bold(Oval(42, 14, 10, 19).Turned(-22).Paired, down.Dark(0.1f), 2);
                    s.Bold(Disc(0, 6, 42), down, 6);
                    s.Flat((Disc(15, -4, 6) - Disc(13, -6, 2)).Paired, Ink.Dusk);
                    s.Bold(Polygon(-10, 7, 10, 7, 0, 20).Rounded(1), Paints.Tangerine, 1);
                    headwear(s);
                }
            )
        );
}
