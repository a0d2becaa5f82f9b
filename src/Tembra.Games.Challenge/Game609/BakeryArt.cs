/*
 * Draws the cookie game's steam, gift boxes and cookies. Iced makes a whole cookie by putting a
 * rim of dough around an icing, and Bitten draws that same cookie through an outline with bites
 * taken out, so that the stages match as they follow one another.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game609;

internal static class BakeryArt
{
    /// <summary>
    /// Also the number of the stage that is only crumbs. The scene makes one picture and one tap
    /// for each bite up to it.
    /// </summary>
    public const int Bites = 4;

    private static readonly Ink Dough = 0xE0A458;

    public static readonly Sprite Steam = Drawn.Sprite(
        "cookie steam",
        s =>
        {
            // Each x gives two wavy strands, 18 to either side of it. Both curves of a strand rise
            // by 36, which makes it 72 high.
            foreach (var x in (int[])[-270, -90, 90, 270])
                s.Line($"M{x - 18} 0q-16-18 0-36t0-36M{x + 18} 0q-16-18 0-36t0-36", Ink.White.Alpha(0.9f), 9);
        }
    );

    /// <summary>An open gift box with room for all cookies, so that it does not tell how many go in.</summary>
    public static Sprite GiftBox(Hue hue) =>
        Composed.Drawn(
            $"{hue} box for cookies",
            760,
            176,
            s =>
            {
                var card = new Ink(hue.Color);
                s.Bold(Polygon(-356, -78, 356, -78, 374, 60, -374, 60).Rounded(4), card.Light(0.25f), 4);
                s.Flat(Polygon(-344, -68, 344, -68, 360, 50, -360, 50).Rounded(3), Paints.Linen);
                // The walls stand 118 apart at the top and 122 at the bottom, to follow the
                // slanting sides of the box.
                for (var wall = 0; wall <= 2; wall++)
                    s.Flat(
                        Polygon(
                            wall * 118 - 3,
                            -72,
                            wall * 118 + 3,
                            -72,
                            wall * 122 + 4,
                            50,
                            wall * 122 - 4,
                            50
                        ).Paired,
                        card.Light(0.5f)
                    );
                s.Bold(Box(-378, 48, 756, 34, 8), card, 6);
            }
        );

    /// <summary>Icing of some shape on dough that shows as wide all round it.</summary>
    public static Sprite Iced(Sprite icing)
    {
        var size = icing.PixelSize;
        // The rim is 9% of the longer side and is added on both sides: an icing of 200 by 100 gets
        // a rim of 18 and a picture of 236 by 136.
        var rim = 0.09f * Math.Max(size.X, size.Y);
        return Composed.Painted(
            $"{icing.Name} cookie",
            size.X + 2 * rim,
            size.Y + 2 * rim,
            canvas => canvas.DrawRimmed(icing, rim, Palette.Wood)
        );
    }

    /// <summary>Some of the cookies after so many bites, of which the last leaves only crumbs.</summary>
    public static Sprite Bitten(Sprite icing, int bites) =>
        Composed.Painted(
            $"{icing.Name} cookie after {bites} bites",
            160,
            160,
            canvas =>
            {
                var s = new Sketch(canvas);
                if (bites == Bites)
                {
                    s.Bold(Disc(-30, 66, 8) + Disc(4, 68, 6) + Disc(30, 65, 9), Dough, 1);
                    return;
                }
                var rest = Box(-80, -80, 160, 160);
                // Every bite is the same notch of three discs, turned a further 85 degrees. With 0
                // bites the loop does nothing and the whole cookie is drawn, which the scene uses
                // for the untouched one.
                for (var bite = 0; bite < bites; bite++)
                    rest -= (Disc(20, -62, 30) + Disc(42, -40, 34) + Disc(64, -18, 30)).Turned(-85 * bite);
                using (s.Within(rest))
                    canvas.DrawFitted(Iced(icing), Composed.Around(0, 0, 156, 156));
            }
        );
}
