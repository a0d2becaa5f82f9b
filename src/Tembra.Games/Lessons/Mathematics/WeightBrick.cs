using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A brick that weighs one, two or three. The heavier it is, the longer.</summary>
public static class WeightBrick
{
    /// <summary>In units.</summary>
    public const float Height = 0.65f;

    private static readonly Ink[] Clays = [Paints.Lemon, Paints.Tangerine, Paints.Cherry];

    public static float Width(int weight) => 0.6f + 0.35f * weight;

    /// <summary>A brick has as many dots as it weighs.</summary>
    public static Sprite Of(int weight) =>
        Drawn.Sprite(
            $"brick of {weight}",
            s =>
            {
                var size = new Vector2(Width(weight), Height) * Screen.PixelsPerUnit - new Vector2(4);
                s.Bold(Box(-size.X / 2, -size.Y / 2, size.X, size.Y, 7), Clays[weight - 1], 5);
                Dots(s, weight, step: 34, radius: 12);
            }
        );

    public static void Dots(Sketch s, int count, float step, float radius)
    {
        for (var dot = 0; dot < count; dot++)
            s.Flat(Disc(step * (dot - (count - 1) / 2f), 0, radius), Ink.Dusk);
    }
}
