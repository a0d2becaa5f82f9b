using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>What answers are sorted into and set apart with, alike in every place. Sizes are in stage pixels.</summary>
public static class Props
{
    /// <summary>An open bin to sort things into. Its face takes the label.</summary>
    public static Holder Bin(Hue hue) => Bin(hue, isWhole: true);

    /// <summary>The same without its opening, to hide the feet of what lies in it.</summary>
    public static Holder BinFront(Hue hue) => Bin(hue, isWhole: false);

    private static Holder Bin(Hue hue, bool isWhole) =>
        new(
            $"{hue} bin{(isWhole ? "" : "'s front")}",
            240,
            190,
            Around(0, 24, 112, 84),
            s =>
            {
                if (isWhole)
                {
                    s.Bold(Polygon(-85, -79, 85, -79, 103, -46, -103, -46).Rounded(8), hue.Ink.Light(0.25f), 0);
                    s.Flat(Polygon(-78, -70, 78, -70, 87, -46, -87, -46).Rounded(4), hue.Ink.Dark(0.6f));
                }
                s.Bold(Polygon(-102, -46, 102, -46, 88, 80, -88, 80).Rounded(10), hue.Ink, 9);
                s.Bold(Box(-116, -58, 232, 24, 10), hue.Ink.Light(0.25f), 4);
                s.Flat(Box(-64, -24, 128, 96, 14), new Ink(Palette.Paper));
            }
        );

    /// <summary>An open frame to put round an answer.</summary>
    /// <param name="hasDarkRim">It then stands out from a frame of its own colour, too.</param>
    public static Sprite Frame(int width, int height, Hue hue, bool hasDarkRim = false) =>
        Drawn(
            $"{hue} frame {width}x{height}{(hasDarkRim ? " with a dark rim" : "")}",
            width,
            height,
            s =>
            {
                var edge = Centred(width - 16, height - 16, 26);
                s.Edge(edge, hasDarkRim ? hue.Ink.Dark(0.5f) : Ink.White, 16);
                s.Edge(edge, hue.Ink, 10);
            }
        );

    /// <summary>The patch of shade under a thing that stands on the ground.</summary>
    public static Sprite Shadow(int width = 140) =>
        Drawn($"shadow {width}", width, width * 0.18f, s => s.Shadow(0, 0, width / 2f));

    private static Form Centred(float width, float height, float corner) =>
        Box(-width / 2, -height / 2, width, height, corner);
}
