/*
 * Draws two beach sprites in code: a mound of sand in pale yellows, and a towel whose stripes,
 * body and side bands all take their colour from one hue.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game117;

internal static class TowelArt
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

    public static Sprite Towel(Hue hue) =>
        Composed.Drawn(
            $"{hue} beach towel",
            380,
            240,
            s =>
            {
                var stripe = new Ink(hue.Color);
                // Fifteen stripes reach out to 186 on either side, while the body drawn after them
                // ends at 176, so their ends stick out like a fringe.
                for (var y = -105; y <= 105; y += 15)
                    s.Line($"M-186 {y}H186", stripe, 5);
                s.Bold(Box(-176, -115, 352, 230, 10), stripe.Light(0.85f), 4);
                s.Flat(Box(160, -113, 10, 226).Paired, stripe);
            }
        );
}
