/*
 * Holds the catalogue of what is worn below the waist, each entry as two drawings: one for the
 * hips and one for a single leg. InColors turns a cut into a series of numbered colours, while
 * one-off rewards are written out by hand. The leg is drawn on the right, at positive x, and
 * ChildPosture mirrors the left limb in the front view. Nothing is painted until a sketch is
 * passed to Hips or Leg.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Children.Clothes.Dyes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>Trousers, shorts or a skirt: what is worn at the hips, and on the leg.</summary>
public sealed record Bottoms(int Index, string Name, Action<Sketch> Hips, Action<Sketch> Leg) : Garment(Index, Name)
{
    /// <summary>
    /// Height of a hem, negative because y runs down from the hips to the ground at 0.
    /// </summary>
    private const float Ankle = -19;
    private const float Knee = -36;

    /// <summary>
    /// The first colours of a cut take consecutive indexes: jeans have 1 and 2, and shorts start at
    /// 3, so a third colour for jeans would collide with the tan shorts. The remaining bright
    /// colours start at 100 + 10 * first index, which gives red jeans 110. Saved avatars depend on
    /// these numbers.
    /// </summary>
    internal static readonly Bottoms[] All =
    [
        .. InColors(
            1,
            "jeans",
            [Denim, Black],
            (index, name, ink) => Trousers(index, name, ink, Ankle, s => s.Line("M0-22H32", ink.Light(0.45f), 6))
        ),
        .. InColors(
            3,
            "shorts",
            [Tan, Red, Blue],
            (index, name, ink) => Trousers(index, name, ink, Knee, s => s.Line("M0-38H32", ink.Light(0.4f), 4))
        ),
        .. InColors(
            6,
            "skirt",
            [Purple, Red, Denim],
            (index, name, ink) => new Bottoms(index, name, s => Skirt(s, ink), _ => { })
        ),
        .. InColors(
            9,
            "dotted leggings",
            [Pink, Teal],
            (index, name, ink) => new Bottoms(index, name, s => Seat(s, ink), s => Leggings(s, ink))
        ),
        .. InColors(
            11,
            "joggers",
            [Green, Purple],
            (index, name, ink) => Trousers(index, name, ink, Ankle, s => s.Line("M24-66V-19", Ink.White, 3.5f))
        ),
        .. InColors(
            13,
            "cargo pants",
            [Brown, Orange],
            (index, name, ink) =>
                Trousers(index, name, ink, Ankle, s => s.Flat(Box(16, -45, 15, 14, 3), ink.Dark(0.28f)))
        ),
        new(15, "Tutu", Tutu, s => Leggings(s, White.Ink)) { IsReward = true },
        Trousers(
            16,
            "Star pants",
            0x4B3F98,
            Ankle,
            s => s.Flat((Star(19, -44, 5.5f) + Star(11, -29, 5)).Rounded(0.6f), Yellow.Ink)
        ) with
        {
            IsReward = true,
        },
        Trousers(17, "Space pants", White.Ink, Ankle, s => s.Line("M0-23H32M12-38H20", Orange.Ink, 7)) with
        {
            IsReward = true,
        },
        Trousers(18, "Rainbow pants", Red.Ink, Ankle, RainbowBands) with
        {
            IsReward = true,
        },
        Trousers(
            19,
            "Tiger pants",
            Orange.Ink,
            Ankle,
            s => s.Flat(Polygon(32, -52, 12, -45, 32, -41) + Polygon(0, -39, 20, -33, 0, -28), Black.Ink)
        ) with
        {
            IsReward = true,
        },
    ];

    /// <summary>
    /// Shares the hips and the leg shape between cuts, which differ in ink, hem and trim.
    /// </summary>
    private static Bottoms Trousers(int index, string name, Ink ink, float hem, Action<Sketch> trim) =>
        new(
            index,
            name,
            s => Seat(s, ink),
            s =>
            {
                // The leg ends 2 above the hem, which leaves room for its contour. Trims may be
                // drawn too wide, as Within cuts them to the leg: the cuff of the shorts, 4 thick
                // around y -38, shows only its upper half.
                var leg = Polygon(5, -62, 28, -62, 27, hem - 2, 5, hem - 2).Rounded(2);
                s.Bold(leg, ink, 3);
                using (s.Within(leg))
                    trim(s);
            }
        );

    /// <summary>Its lower edge has no contour, so that it runs on into the legs.</summary>
    private static void Seat(Sketch s, Ink ink)
    {
        // Goes first, so that the fill hides its inner part and leaves a rim at the waist and
        // sides.
        s.Line("M-28-56V-76H28V-56", ink.Dark(0.55f), 6);
        s.Flat(Curve("M0-76H28.5V-54Q14-52 0-47Z").Paired, ink);
        s.Flat(Box(-28.5f, -76, 57, 7), ink.Light(0.35f));
    }

    private static void Skirt(Sketch s, Ink ink)
    {
        s.Bold(Curve("M0-70H30L41-40Q22-33 0-33Z").Paired, ink, 4);
        // The pleats end a little above the hem, such as y -35 in the middle, where the hem is at
        // -33.
        s.Line("M-20-58L-25-38M0-56V-35M20-58L25-38", ink.Dark(0.28f), 2.4f);
    }

    private static void Leggings(Sketch s, Ink ink)
    {
        // Narrows from 23 wide at the top to 18 at the ankle. The dots lie wholly inside, so they
        // need no clipping.
        s.Bold(Polygon(5, -62, 28, -62, 25, -20, 7, -20).Rounded(1.5f), ink, 3);
        s.Flat(Disc(20, -47, 2.4f) + Disc(11, -40, 2.4f) + Disc(20, -33, 2.4f) + Disc(12, -26, 2.4f), Ink.White);
    }

    private static void Tutu(Sketch s)
    {
        // The numbers go in threes: middle x, middle y and radius. The paler row comes second, to
        // lie on top of this one.
        s.Bold(Puffs(0, -48, 13, 19, -49, 13, 36, -53, 12, 20, -60, 12).Paired, Pink.Ink, 3);
        s.Solid(Puffs(0, -58, 10, 15, -58, 10, 29, -61, 10).Paired, Pink.Ink.Light(0.55f), 2);
    }

    private static void RainbowBands(Sketch s)
    {
        // Red is the trousers' own ink and shows above y -48. Bands are 8 high but only 7.5 apart,
        // so the overlap of 0.5 leaves no red line between them.
        foreach (var (band, color) in new[] { Orange, Yellow, Green, Blue }.Index())
            s.Flat(Box(0, -48 + band * 7.5f, 32, 8), color.Ink);
    }
}
