/*
 * Draws the sand and, in the hue and size asked for, the towels. The parts of a towel are measured
 * inward from its edges, so they follow its size.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The sand and the towels on which shells are sorted.</summary>
public static class TowelArt
{
    /// <summary>Makes room on the sand above the towels.</summary>
    public static readonly Sprite Dune = Composed.Drawn(
        "shell dune",
        1100,
        300,
        s =>
            s.Fade(
                Curve("M-550 150Q-520-110-330-128Q0-160 330-128Q520-110 550 150Z"),
                0xF7D58C,
                0xFBE3A6,
                0xFBE3A6,
                new Ink(Color.Hex("#FBE3A6")).Alpha(0)
            )
    );

    public static Sprite Towel(Hue hue, int width = 380, int height = 240) =>
        Composed.Drawn(
            $"{hue} beach towel",
            width,
            height,
            s =>
            {
                var (stripe, side, end) = (new Ink(hue.Color), width / 2, height / 2);
                // With a height of 240, y runs from -105 to 105 and gives 15 threads. They are
                // drawn first, so that the body hides all but the 10 or so pixels that stick out
                // at either side as a fringe.
                for (var y = 15 - end; y <= end - 15; y += 15)
                    s.Line($"M-{side - 4} {y}H{side - 4}", stripe, 5);
                s.Bold(Box(14 - side, 5 - end, width - 28, height - 10, 10), stripe.Light(0.85f), 4);
                s.Flat(Box(side - 30, 7 - end, 10, height - 14).Paired, stripe);
            }
        );
}
