/*
 * Paints vessels whose level is set by a number. Both painters slide a tall box of liquid up or
 * down behind a clip to the glass, then draw the outline once the clip has ended, over the
 * liquid's edge. The fields are ready cups from the one Beaker factory, while BigFlask takes whole
 * measures.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The glassware of a laboratory, with more or less in it.</summary>
public static class Beakers
{
    public static readonly Thing Empty = Beaker("empty cup", "el vaso vacío", Paints.Water, 0);

    public static readonly Thing Low = Beaker(
        "cup with a little juice",
        "el vaso con poquito jugo",
        Paints.Tangerine,
        0.22f
    );

    public static readonly Thing Half = Beaker("half-full cup", "el vaso medio lleno", Paints.Tangerine, 0.5f);

    public static readonly Thing Full = Beaker("full cup", "el vaso lleno", Paints.Tangerine, 1);

    public static readonly Thing Purple = Beaker("purple drink", "el jugo morado", 0x8E44D8, 0.7f);

    public static readonly Thing Green = Beaker("green drink", "el jugo verde", Paints.Grass, 0.7f);

    private static Form Bubbles =>
        Puffs(-58, -8, 5, -16, -9, 6, 34, -7, 5, -38, -38, 7, 12, -44, 9, 52, -32, 6, -14, -76, 6, 28, -84, 7)
        + Puffs(-24, -112, 7, 8, -122, 5, 22, -148, 6, -10, -160, 7, 8, -186, 5);

    public static Sprite BigFlask(int measures) =>
        Drawn.Sprite(
            $"big flask with {measures} measures",
            s =>
            {
                var glass =
                    Polygon(-26, -160, 26, -160, 92, -12, -92, -12).Rounded(10)
                    + Box(-32, -240, 64, 90)
                    + Box(-44, -250, 88, 14, 7);
                // Each measure lifts the surface by 36: 0 leaves a film from -20 to the foot at
                // -12, and 6 gives -236, still within the neck. The box is 240 high, so at 7 its
                // lower end would rise to -32 and leave the foot dry.
                var juice = Box(-110, -20 - 36 * measures, 220, 240);
                s.Flat(glass, 0xF2FBFF);
                using (s.Within(glass))
                {
                    s.Flat(juice, Tangerine);
                    // Bubbles above the surface drop out of the intersection. At 2 measures the
                    // surface is at -92, so those at y -112 and higher stay hidden.
                    s.Flat(juice & Bubbles, Ink.White.Alpha(0.55f));
                }
                s.Edge(glass, Steel, 6);
            }
        );

    private static Thing Beaker(string english, string spanish, Ink liquid, float fill) =>
        new(
            Topic.Household,
            english,
            spanish,
            Composed.Drawn(
                english,
                112,
                136,
                s =>
                {
                    var glass = Box(-42, -58, 84, 122, 14) + Box(-52, -64, 104, 10, 5);
                    s.Flat(glass, 0xF2FBFF);
                    // The glass stands on y 64. Fill 0 puts the surface there, so nothing shows;
                    // 0.5 gives 4, and 1 gives -56, just under the rim. Above 1 the box, 120 high,
                    // would lift off the bottom.
                    using (s.Within(glass))
                        s.Flat(Box(-44, 64 - 120 * fill, 88, 120), liquid);
                    s.Edge(glass, Paints.Steel, 5);
                    s.Line("M22-24H40M14 7H40M22 36H40", Paints.Steel, 3);
                    s.Line("M-28-38V44", Ink.White.Alpha(0.6f), 6);
                }
            )
        );
}
