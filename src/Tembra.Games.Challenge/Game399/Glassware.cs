/*
 * Draws a glass bottle and a drinking glass as static sprites made of vector shapes: an outlined
 * body, then flat darker or lighter details laid over it.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game399;

/// <summary>Empty glass for the recycling truck.</summary>
internal static class Glassware
{
    private static readonly Ink Glass = 0x9FDCC4;

    public static readonly Sprite Bottle = Composed.Drawn(
        "glass bottle",
        128,
        128,
        s =>
        {
            s.Bold(Curve("M-11-58H11V-22Q28-8 28 12V58H-28V12Q-28-8-11-22Z"), Glass, 3);
            s.Flat(Box(-15, -60, 30, 10, 4), Glass.Dark(0.25f));
            s.Flat(Box(-19, 14, 7, 34, 3), Ink.White.Alpha(0.8f));
        }
    );

    public static readonly Sprite Tumbler = Composed.Drawn(
        "drinking glass",
        128,
        128,
        s =>
        {
            Ink clear = 0xBFE6F5;
            s.Bold(Polygon(-36, -46, 36, -46, 27, 56, -27, 56).Rounded(5), clear, 3);
            // The rim repeats the polygon's top corners, x from -36 to 36 at y -46, so the two
            // must be changed together.
            s.Flat(Oval(0, -46, 36, 8), clear.Light(0.6f));
            s.Flat(Polygon(-25, -28, -16, -28, -13, 40, -19, 40), Ink.White.Alpha(0.8f));
        }
    );
}
