/*
 * Draws the pictures for the ants: their tube and hill, the sponge in its states, crumbs, and
 * patches of light and shade. Torn, Whole and Piece share one system of coordinates and go through
 * Sponge for their look, and Tear gives Torn and Piece the same ragged edge, so a change to one of
 * these numbers has to suit all three. Shade and Sunshine differ in colour alone and come from
 * Patch.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game429;

/// <summary>The tube in which the ants live for a day, and what they are given.</summary>
internal static class AntArt
{
    /// <summary>
    /// Static fields are set in the order of the text, so the colours stand above the sprites whose
    /// drawings read them.
    /// </summary>
    private static readonly Ink Foam = Paints.Rose.Light(0.35f);
    private static readonly Ink Soil = 0xB9824F;

    public static readonly Sprite Tube = Composed.Drawn(
        "tube for ants",
        170,
        270,
        s =>
        {
            // One outline serves three times: as the filled pane, as the limit for the soil, which
            // is drawn a little too wide, and as the rim, which comes last to cover the soil's
            // border.
            var glass = Box(-76, -106, 152, 234, 26);
            s.Flat(glass, new Ink(Palette.Sky).Light(0.6f).Alpha(0.85f));
            using (s.Within(glass))
                s.Solid(Curve("M-80 46Q-30 30 10 44T80 38V130H-80Z"), Soil, 8);
            s.Edge(glass, Paints.Steel, 5);
            s.Line("M-58-76V8", Ink.White, 8);
            s.Bold(Box(-80, -130, 160, 30, 9), Paints.Cherry, 5);
            // Five holes in the lid, at -48, -24, 0, 24 and 48.
            for (var x = -48; x <= 48; x += 24)
                s.Flat(Disc(x, -116, 4), Ink.Dusk);
        }
    );

    /// <summary>The sponge without the piece that is torn off. Its pivot is that of the piece.</summary>
    public static readonly Sprite Torn = Drawn.Sprite(
        "torn sponge",
        s => Sponge(s, Box(-230, -50, 190, 100, 18) - Tear)
    );

    /// <summary>
    /// The second box has square corners and fills the rounded ones at the right end, where the
    /// piece adjoins.
    /// </summary>
    public static readonly Sprite Whole = Drawn.Sprite(
        "whole sponge",
        s => Sponge(s, Box(-230, -50, 190, 100, 18) + Box(-90, -50, 46, 100))
    );

    /// <summary>
    /// Tear and the box to its right keep what lies beyond the ragged line, so the left edge of the
    /// piece matches the right edge of Torn.
    /// </summary>
    public static readonly Sprite Piece = Drawn.Sprite(
        "piece of sponge",
        s => Sponge(s, Box(-70, -50, 122, 100, 18) & (Tear + Box(-40, -60, 100, 120)))
    );

    public static readonly Sprite Arrow = Drawn.Sprite(
        "arrow to the plate",
        s => s.Arrow(0, 0, 1.15f, Paints.Tangerine)
    );

    public static readonly Sprite Plate = Drawn.Sprite("plate for the sponge", s => s.Plate(0, 36, 192, 68));

    public static readonly Sprite Crumbs = Drawn.Sprite(
        "bread crumbs",
        s =>
        {
            foreach (
                var (x, y, turn) in (ValueTuple<int, int, int>[])
                    [(-38, 4, 20), (-14, -7, 200), (10, 7, 110), (34, -4, 320)]
            )
                using (s.At(x, y, 1, turn))
                {
                    // Each crumb is the same shape under its own shift and turn, which end with
                    // the using.
                    s.Bold(Polygon(-7, -1, -3, -6, 4, -5, 8, 1, 3, 5, -5, 4).Rounded(3), 0xFFE3AE, 3);
                    s.Flat(Disc(0, -2, 1.6f) + Disc(4, 3, 1.3f), 0xD9A25C);
                }
        }
    );

    /// <summary>What leads from a thought to whoever thinks it, down on the right.</summary>
    public static readonly Sprite Thought = Drawn.Sprite(
        "bubbles of a thought",
        s =>
        {
            s.Bold(Disc(-8, -12, 13), Ink.White, 3);
            s.Bold(Disc(14, 16, 8), Ink.White, 2);
        },
        Posture.Floats
    );

    public static readonly Sprite Hill = Drawn.Sprite(
        "anthill",
        s =>
        {
            s.Shadow(0, 0, 150);
            s.Bold(Curve("M-140 0Q-70-30-36-112H36Q70-30 140 0Z").Rounded(5), Soil, 14);
            s.Flat(Oval(0, -110, 28, 9), Ink.Dusk);
            s.Flat(Disc(-40, -34, 5) + Disc(20, -60, 4) + Disc(58, -22, 5) + Disc(-4, -18, 4), Soil.Dark(0.3f));
        }
    );

    public static readonly Sprite Shade = Patch("shade of the tree", Paints.Evergreen.Dark(0.5f).Alpha(0.05f));
    public static readonly Sprite Sunshine = Patch("patch of sunshine", Paints.Lemon.Light(0.4f).Alpha(0.05f));

    private static Form Tear => Polygon(-30, -60, -53, -60, -48, -20, -53, 20, -48, 60, -30, 60);

    /// <summary>Light or shade on the grass, which fades towards its edge.</summary>
    private static Sprite Patch(string name, Ink ink) =>
        Drawn.Sprite(
            name,
            s =>
            {
                // Fifteen ovals, from 118 down to 90, lie on top of each other. At an alpha of
                // 0.05 the outermost ring has one layer, while the middle has all fifteen and
                // reaches about 0.54.
                for (var width = 118; width > 88; width -= 2)
                    s.Flat(Oval(0, 0, width, width * 0.39f), ink);
            },
            Posture.Floats
        );

    private static void Sponge(Sketch s, Form outline)
    {
        s.Bold(outline, Foam, 8);
        using var within = s.Within(outline);
        // The holes are scattered over the same area whatever the outline, and the clip above cuts
        // off those outside it.
        foreach (var (x, y, size) in Scatter.Over(60, -224, -42, 44, 40))
            s.Flat(Disc(x, y, 3.5f * size), Foam.Dark(0.2f));
    }
}
