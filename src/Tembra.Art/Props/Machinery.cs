/*
 * Draws a barge that is stretched to a given length, and a push button whose two states keep the
 * same area for what it holds.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Things that carry loads or are pressed.</summary>
public static class Machinery
{
    /// <param name="length">In units.</param>
    public static Sprite Barge(Hue hue, float length)
    {
        var half = length * Screen.PixelsPerUnit / 2;
        return Composed.Drawn(
            $"{hue} barge {half:0}",
            2 * half,
            230,
            s =>
            {
                // The cast to int keeps a decimal separator out of the path text. At half = 200
                // the mast stands at x 144 and its stroke reaches 147, so the pennant that starts
                // at 146 leaves no gap.
                s.Line($"M{(int)half - 56} 14V-106", new Ink(Palette.Brown), 6);
                s.Solid(Polygon(half - 54, -108, half - 6, -88, half - 54, -68), new Ink(Palette.Gold), 3);
                // At half = 200 the bottom runs from -134 to 156. Below half = 55 its two corners
                // would cross.
                s.Bold(
                    Polygon(8 - half, 16, half - 8, 16, half - 44, 84, 66 - half, 84).Rounded(5),
                    new Ink(hue.Color),
                    8
                );
                s.Flat(Box(22 - half, 26, 2 * half - 44, 9, 4), Ink.White);
                s.Flat(Oval(0, 90, half - 20, 9), Ink.White.Alpha(0.7f));
            }
        );
    }

    public static Holder PushButton(bool isDown) =>
        new(
            isDown ? "push button down" : "push button up",
            200,
            200,
            Composed.Around(0, -8, 104, 104),
            s =>
            {
                s.Bold(Box(-96, -94, 192, 190, 36), isDown ? 0xF0A818 : 0x6C76A8, 6);
                // The raised cap ends at y 70 and this disc at 82, which leaves a dark rim under
                // it.
                if (!isDown)
                    s.Flat(Disc(0, 4, 78), 0x3A3F66);
                s.Bold(Disc(0, isDown ? -4 : -8, 78), isDown ? 0xFFF2B8 : 0xF4F6FF, isDown ? 0 : 7);
            }
        );
}
