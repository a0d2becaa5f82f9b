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
                s.Bold(Box(236, 120, 26, 150, 6).Paired, Paints.Bark, 4);
                s.Bold(Box(-290, -170, 580, 310, 16), Paints.Timber, 6);
                s.Fade(Box(-270, -150, 540, 270), 0xBFE9FF, Paints.Linen);
                s.Bold(Curve("M270-150H170Q186-30 250 20Q226 70 222 120H270Z").Paired, Paints.Cherry, 8);
                for (int x = -225; x <= 225; x += 90)
                    s.Bold(Oval(x, -150, 46, 30), Paints.Cherry, 4);
                s.Bold(Box(-304, -186, 608, 36, 12) + Box(-304, 112, 608, 34, 12), Paints.Lemon, 5);
            }
        );
}
