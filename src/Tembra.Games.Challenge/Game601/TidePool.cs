using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game601;

internal static class TidePool
{
    private const float Margin = 3;

    /// <summary>
    /// Shallow water in wet sand, with a line of its box's colour, around an area of that size in units.
    /// </summary>
    public static Sprite Of(Vector2 size, Hue hue)
    {
        var half = Vector2.Round(size * Screen.PixelsPerUnit / 2) + new Vector2(Margin);
        return Drawn.Sprite(
            $"{hue} tide pool {half.X}",
            s =>
            {
                var water = Shore(half);
                s.Edge(water, Paints.Sand.Dark(0.16f), 20);
                s.Edge(water, new Ink(hue.Color), 9);
                s.Fade(water, Paints.Water.Light(0.85f), Paints.Water.Light(0.6f));
            },
            Posture.Floats
        );
    }

    /// <summary>A box whose edges run in and out.</summary>
    private static Form Shore(Vector2 half)
    {
        const float Wave = 54;
        var shore = Forms.Box(-half.X, -half.Y, 2 * half.X, 2 * half.Y, 46);
        for (var x = Wave - half.X; x < half.X - Wave / 2; x += Wave)
            shore += Forms.Oval(x, -half.Y, 25, 5) + Forms.Oval(-x, half.Y, 25, 5);
        for (var y = Wave - half.Y; y < half.Y - Wave / 2; y += Wave)
            shore += Forms.Oval(-half.X, y, 5, 25) + Forms.Oval(half.X, -y, 5, 25);
        return shore;
    }
}
