/*
 * Builds the list of shirts, first the styles that come in three dyes each, then the single ones
 * that are rewards. The methods draw only fronts: Top.DrawBody puts their origin at -92 and clips
 * them to the trunk, so about -34 to 34 across and -31 to 32 down can be seen. Shapes may
 * therefore run past the cloth, and those that must reach its edge do so with room for the shift
 * of 8 in the side view.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Children.Clothes.Dyes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>The shirts. What is on the front is measured from the middle of the chest.</summary>
internal static class Tops
{
    /// <summary>
    /// Places run one behind the indexes, so All[3] is shirt 4, and DressingRoomArt picks by place.
    /// A style's first index must leave room for the three colours before it, as 1, 4 and 7 do.
    /// </summary>
    public static readonly Top[] All =
    [
        .. InColors(
            1,
            "star T-shirt",
            [Teal, Red, Purple],
            (index, name, ink) => new Top(index, name, ink, Top.Short, s => StarPrint(s, ink))
        ),
        .. InColors(
            4,
            "striped shirt",
            [Blue, Orange, Pink],
            (index, name, ink) => new Top(index, name, ink, Top.Long, Stripes)
        ),
        .. InColors(
            7,
            "hoodie",
            [Red, Green, Yellow],
            (index, name, ink) => new Top(index, name, ink, Top.Long, s => Hoodie(s, ink))
        ),
        .. InColors(
            10,
            "polo shirt",
            [Green, Blue, Orange],
            (index, name, ink) => new Top(index, name, ink, Top.Short, Polo)
        ),
        .. InColors(
            13,
            "flower top",
            [Pink, Yellow, Purple],
            (index, name, ink) => new Top(index, name, ink, Top.Sleeveless, Flower)
        ),
        .. InColors(
            16,
            "jacket",
            [Denim, Purple, Teal],
            (index, name, ink) => new Top(index, name, ink, Top.Long, s => Jacket(s, ink))
        ),
        new(19, "Hero suit", Blue.Ink, Top.Long, Hero) { IsReward = true, SleeveCloth = Red.Ink },
        new(20, "Space suit", White.Ink, Top.Long, SpaceSuit) { IsReward = true },
        new(21, "Rainbow shirt", 0xBFE9FF, Top.Short, Rainbow) { IsReward = true },
        new(22, "Tiger shirt", Orange.Ink, Top.Long, Tiger) { IsReward = true },
        new(23, "Party jacket", Black.Ink, Top.Long, BowTie) { IsReward = true },
        new(24, "Firefighter coat", Red.Ink, Top.Long, Firefighter) { IsReward = true },
        new(25, "Heart sweater", White.Ink, Top.Long, Heart) { IsReward = true, SleeveCloth = Pink.Ink },
    ];

    /// <summary>
    /// On yellow cloth a yellow star would vanish, so it is white there.
    /// </summary>
    private static void StarPrint(Sketch s, Ink cloth) =>
        s.Flat(Star(0, 2, 13).Rounded(2), cloth == Yellow.Ink ? Ink.White : Yellow.Ink.Light(0.2f));

    /// <summary>
    /// The ends lie at 50 so that they still pass the trunk's edge at 34 in the side view, where
    /// -50 becomes -42.
    /// </summary>
    private static void Stripes(Sketch s) =>
        s.Line("M-50-12Q0-7 50-12M-50 2Q0 7 50 2M-50 16Q0 21 50 16", Ink.White.Alpha(0.9f), 6);

    private static void Hoodie(Sketch s, Ink ink)
    {
        s.Line("M-22-28Q0-6 22-28", ink.Dark(0.25f), 9);
        s.Flat(Polygon(-13, 8, 13, 8, 19, 22, -19, 22).Rounded(2), ink.Dark(0.2f));
        s.Line("M-6-16V-1M6-16V-3", Ink.White, 2.6f);
    }

    private static void Polo(Sketch s)
    {
        s.Flat(
            Polygon(0, -20, 16, -32, 21, -22, 10, -11).Rounded(1).Paired + Disc(0, -8, 2) + Disc(0, 0, 2),
            Ink.White
        );
        s.Flat(Box(10, -3, 12, 11, 3), Ink.White.Alpha(0.45f));
    }

    private static void Flower(Sketch s)
    {
        // Five puffs, each given as x, y and radius, make a ring of petals; the disc drawn next
        // covers their middle.
        s.Flat(Puffs(0, -8, 6, 8.5f, -2, 6, 5, 8, 6, -5, 8, 6, -8.5f, -2, 6), Ink.White);
        s.Flat(Disc(0, 0.5f, 5), Orange.Ink);
        s.Line("M-50 26Q0 34 50 26", Ink.White.Alpha(0.7f), 5);
    }

    private static void Jacket(Sketch s, Ink ink)
    {
        s.Bold(Box(-9, -34, 18, 70), White.Ink, 0);
        s.Flat(Polygon(9, -30, 22, -28, 19, -12, 10, -16).Paired, ink.Light(0.35f));
        s.Line("M16 12H26M-16 12H-26", ink.Dark(0.4f), 2.6f);
    }

    private static void Hero(Sketch s)
    {
        s.Flat(Disc(0, -1, 15) + Box(-50, 21, 100, 9), Yellow.Ink);
        s.Flat(Polygon(4, -13, -8, 2, -1, 2, -4, 12, 8, -4, 1, -4), Red.Ink);
    }

    private static void SpaceSuit(Sketch s)
    {
        s.Line("M-18-27Q0-10 18-27M-50 25H50", Orange.Ink, 6);
        s.Flat(Box(-15, -7, 30, 21, 4), Denim.Ink);
        s.Flat(Disc(-7, 0, 3) + Box(-10, 7, 20, 3, 1), Yellow.Ink);
        s.Flat(Disc(6, 0, 3), Red.Ink.Light(0.2f));
    }

    private static void Rainbow(Sketch s)
    {
        // The radii are 21, 16.8, 12.6 and 8.4. Each band is 4.4 wide and the step only 4.2, so no
        // cloth shows between them. The box ends at 11, the level of their centre, and so keeps
        // the upper halves.
        foreach (var (band, ink) in new[] { Red, Yellow, Green, Purple }.Index())
            s.Flat(Disc(0, 11, 21 - band * 4.2f).Traced(4.4f) & Box(-30, -20, 60, 31), ink.Ink);
        s.Flat(Puffs(11, 13, 5, 17, 11, 6, 23, 13, 4).Paired, Ink.White);
    }

    private static void Tiger(Sketch s)
    {
        s.Flat(Oval(0, 12, 13, 24), 0xFFF1DA);
        // The points end at 15, clear of the belly's half width of 13. They start at 42, so that a
        // shift of 8 still leaves the left ones reaching the trunk's edge at -34.
        foreach (var level in new[] { -14, 1, 16 })
            s.Flat(Polygon(42, -6, 15, 0, 42, 6).Moved(0, level).Paired, Black.Ink);
    }

    private static void BowTie(Sketch s)
    {
        s.Flat(Polygon(-17, -32, 17, -32, 0, 14), Ink.White);
        s.Flat(Polygon(0, -15, 11, -21, 11, -9).Rounded(1.5f).Paired, Red.Ink);
        s.Flat(Disc(0, 19, 2.4f) + Disc(0, 27, 2.4f), Yellow.Ink);
    }

    private static void Firefighter(Sketch s)
    {
        // The white lines below repeat this path more thinly, which leaves yellow on both sides of
        // them, so the wide lines must come first.
        s.Line("M-50 0H50M-50 20H50", Yellow.Ink, 8);
        s.Line("M-50 0H50M-50 20H50M0-20V32", White.Ink, 2.6f);
    }

    private static void Heart(Sketch s) => s.Flat(Curve("M0-5C4-17 18-13 17-2C16 6 6 12 0 17Z").Paired, Red.Ink);
}
