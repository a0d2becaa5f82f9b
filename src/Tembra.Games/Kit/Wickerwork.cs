using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit;

/// <summary>Flat baskets seen from above, so that all that lies in them can be counted. Sizes are in stage pixels.</summary>
public static class Wickerwork
{
    private const float Rim = 20;
    private const float Weave = 26;

    private static readonly Ink Wicker = 0xE9B464;

    public static Sprite Basket(float width, float height) =>
        Drawn.Sprite(
            $"flat basket {width}x{height}",
            s =>
            {
                var (left, top) = (-width / 2, -height / 2);
                var body = Box(left, top, width, height, 2 * Rim);
                s.Shadow(0, height / 2, width / 2);
                s.Bold(body, Wicker, 6);
                using (s.Within(body))
                    for (var x = left - height; x < width / 2; x += Weave)
                        s.Edge(Polygon(x, top, x + height, -top), Wicker.Dark(0.25f), 3);
                s.Bold(Box(left + Rim, top + Rim, width - 2 * Rim, height - 2 * Rim, Rim), 0xFFF3D6, 0);
            }
        );

    /// <summary>An arch whose pivot lies between its two ends.</summary>
    public static Sprite Handle(int width) =>
        Drawn.Sprite(
            $"basket handle {width}",
            s =>
                s.Bold(
                    Tube($"M-{width / 2} 0C-{width / 2}-150 {width / 2}-150 {width / 2} 0", 16),
                    Wicker.Dark(0.1f),
                    3
                )
        );
}
