using SkiaSharp;

namespace Tembra.Engine.UI;

/// <summary>The ring around the control that has the keyboard: orange with a white rim, plain on any ground.</summary>
public static class FocusRing
{
    /// <summary>How far the ring reaches beyond its control.</summary>
    public const float Reach = Gap + Thickness + Rim;

    private const float Gap = 2;
    private const float Thickness = 4;
    private const float Rim = 1.5f;

    public static readonly Color Color = Color.Hex("#E05A0C");

    internal static void Draw(Brush brush, SKRect area, float radius)
    {
        brush.Outline(SKRect.Inflate(area, Reach, Reach), Color.White, Reach, radius + Reach);
        brush.Outline(SKRect.Inflate(area, Reach - Rim, Reach - Rim), Color, Thickness, radius + Reach - Rim);
    }
}
