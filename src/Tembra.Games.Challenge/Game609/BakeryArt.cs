using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game609;

internal static class BakeryArt
{
    public const int Bites = 4;

    private static readonly Ink Dough = 0xE0A458;

    public static readonly Sprite Steam = Drawn.Sprite(
        "cookie steam",
        s =>
        {
            foreach (var x in (int[])[-270, -90, 90, 270])
                s.Line($"M{x - 18} 0q-16-18 0-36t0-36M{x + 18} 0q-16-18 0-36t0-36", Ink.White.Alpha(0.9f), 9);
        }
    );

    /// <summary>An open gift box, lined with paper. It does not tell how many cookies go in.</summary>
    public static Sprite GiftBox(Hue hue) =>
        Composed.Drawn(
            $"{hue} box for cookies",
            760,
            176,
            s =>
            {
                s.Bold(Box(-374, -82, 748, 160, 18), new Ink(hue.Color), 6);
                s.Flat(Box(-350, -62, 700, 118, 14), Paints.Linen);
            }
        );

    /// <summary>Icing of some shape on dough that shows as wide all round it.</summary>
    public static Sprite Iced(Sprite icing)
    {
        const int Turns = 16;
        var (dough, size) = (icing.Silhouette(Palette.Wood), icing.PixelSize);
        var rim = 0.09f * Math.Max(size.X, size.Y);
        return Composed.Painted(
            $"{icing.Name} cookie",
            size.X + 2 * rim,
            size.Y + 2 * rim,
            canvas =>
            {
                for (var turn = 0; turn < Turns; turn++)
                {
                    var (sin, cos) = MathF.SinCos(turn * MathF.Tau / Turns);
                    dough.Draw(canvas, Composed.Around(rim * cos, rim * sin, size.X, size.Y));
                }
                icing.Draw(canvas, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }

    /// <summary>A cookie after so many bites, of which the last leaves only crumbs.</summary>
    public static Sprite Cookie(int bites) =>
        Composed.Drawn(
            $"cookie after {bites} bites",
            160,
            160,
            s =>
            {
                if (bites == Bites)
                {
                    s.Bold(Disc(-30, 66, 8) + Disc(4, 68, 6) + Disc(30, 65, 9), Dough, 1);
                    return;
                }
                var rest = Disc(0, 0, 74);
                for (var bite = 0; bite < bites; bite++)
                    rest -= (Disc(20, -62, 30) + Disc(42, -40, 34) + Disc(64, -18, 30)).Turned(-85 * bite);
                s.Bold(rest, Dough, 5);
                s.Flat(
                    (
                        Disc(-34, -28, 9)
                        + Disc(22, -40, 8)
                        + Disc(2, 4, 10)
                        + Disc(44, 14, 9)
                        + Disc(-38, 28, 8)
                        + Disc(12, 46, 9)
                    ) & rest,
                    Paints.Bark.Dark()
                );
            }
        );
}
