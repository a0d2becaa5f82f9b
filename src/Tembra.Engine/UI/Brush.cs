using SkiaSharp;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Engine.UI;

/// <summary>Draws an element, in stage pixels from its top left corner, in its tint and opacity.</summary>
public readonly struct Brush(DrawContext context, Color tint)
{
    private const int ShadowRings = 6;

    private static readonly Color ShadowRing = Color.Black.WithAlpha(0.012f);

    public SKCanvas Canvas => context.Canvas;

    public void Fill(SKRect area, Color color, float radius = 0)
    {
        radius = Fitted(radius, area);
        if (color.A > 0)
            Canvas.DrawRoundRect(area, radius, radius, context.Fill(color * tint));
    }

    /// <summary>Draws a line just inside the edge of an area.</summary>
    public void Outline(SKRect area, Color color, float width, float radius = 0)
    {
        area.Inflate(-width / 2, -width / 2);
        radius = Fitted(Math.Max(0, radius - width / 2), area);
        Canvas.DrawRoundRect(area, radius, radius, context.Stroke(color * tint, width));
    }

    public void Draw(Box box, SKRect area)
    {
        // Stacked rings read as a soft shadow and cost far less than a blur without a graphics card.
        for (var ring = 1; box.Elevation > 0 && ring <= ShadowRings; ring++)
        {
            var spread = box.Elevation * ring / ShadowRings;
            var halo = SKRect.Inflate(area, spread, spread);
            halo.Offset(0, box.Elevation / 2);
            Outline(halo, ShadowRing, spread + box.Elevation, box.Radius + spread);
        }

        Fill(area, box.Fill, box.Radius);
        if (box.BorderWidth > 0)
            Outline(area, box.Border, box.BorderWidth, box.Radius);
    }

    public void Draw(Sprite sprite, SKRect area, Color color, bool flipped = false)
    {
        if (flipped)
            context.Transform(Matrix3x2.CreateScale(-1, 1, new Vector2(area.MidX, area.MidY)));
        context.DrawSprite(sprite, color * tint, area);
    }

    public void Draw(TextLayout text, float x, float y, Color color) =>
        text.Draw(Canvas, x, y, color * tint.WithAlpha(1), context.Opacity * tint.A);

    private static float Fitted(float radius, SKRect area) => Math.Min(radius, Math.Min(area.Width, area.Height) / 2);
}
