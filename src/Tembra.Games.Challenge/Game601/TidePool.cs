using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game601;

internal static class TidePool
{
    private const float Margin = 10;

    /// <summary>Shallow water in a rim of its box's colour, around an area of that size in units.</summary>
    public static Sprite Of(Vector2 size, Hue hue)
    {
        var half = Vector2.Round(size * Screen.PixelsPerUnit / 2) + new Vector2(Margin);
        return Drawn.Sprite(
            $"{hue} tide pool {half.X}",
            s =>
            {
                var water = Forms.Box(-half.X, -half.Y, 2 * half.X, 2 * half.Y, 48);
                s.Fade(water, Paints.Water.Light(0.85f), Paints.Water.Light(0.6f));
                s.Edge(water, new Ink(hue.Color), Margin);
            },
            Posture.Floats
        );
    }
}
