/*
 * Draws the puppet theatre from back to front, each shape covering part of those before it, so the
 * order of the calls decides what is seen.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game011;

/// <summary>A little stage with red curtains, on two legs.</summary>
internal static class PuppetTheatre
{
    public static Sprite Picture =>
        Drawn.Sprite(
            "puppet theatre",
            s =>
            {
                // The shadows lie under the middles of the legs, which are 26 wide and start at
                // 236: 236 + 13 = 249.
                foreach (var foot in (int[])[-249, 249])
                    s.Shadow(foot, 268, 36);
                s.Bold(Box(236, 120, 26, 150, 6).Paired, Paints.Bark, 4);
                s.Bold(Box(-290, -170, 580, 310, 16), Paints.Timber, 6);
                s.Fade(Box(-270, -150, 540, 270), 0xBFE9FF, Paints.Linen);
                // Both ovals have their middles below the opening's lower edge at y = 120, so the
                // clipping leaves just the tops of two hills.
                using (s.Within(Box(-270, -150, 540, 270)))
                {
                    s.Flat(Oval(-120, 150, 260, 96), Paints.Grass.Light(0.45f));
                    s.Flat(Oval(150, 160, 280, 92), Paints.Grass.Light(0.25f));
                }
                s.Curtains(0, -158, 556, 278, Paints.Cherry);
                // Drawn last, from y = 112 to 146, to cover the lower edge of the curtains at 120.
                s.Bold(Box(-304, 112, 608, 34, 12), Paints.Lemon, 5);
            }
        );
}
