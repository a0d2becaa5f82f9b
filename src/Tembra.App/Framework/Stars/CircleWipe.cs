using SkiaSharp;

namespace Tembra.App.Framework.Stars;

/// <summary>
/// A disc of night in the middle of the screen, which grows to hide a scene and shrinks to reveal it.
/// </summary>
public sealed class CircleWipe : Renderer
{
    private static readonly Color Night = Color.Hex("#241A55");

    /// <summary>The starry sky that the end of a game shows inside the disc.</summary>
    public Sprite? spaceBG;

    /// <summary>The diameter in stage pixels.</summary>
    public float Size
    {
        get;
        set => Change(ref field, value);
    }

    public bool ShowsSky
    {
        get;
        set => Change(ref field, value);
    }

    public override Bounds LocalBounds => Screen.Bounds;

    public override void Draw(DrawContext context)
    {
        if (Size < 1)
            return;
        context.UsePixels();
        var disc = SKRect.Create(-Size / 2, -Size / 2, Size, Size);
        context.Canvas.DrawOval(disc, context.Fill(Night));
        if (!ShowsSky || spaceBG is null)
            return;
        using var outline = new SKRoundRect(disc, Size / 2);
        context.Canvas.ClipRoundRect(outline, antialias: true);
        context.DrawSprite(
            spaceBG,
            Color,
            SKRect.Create(-Screen.Width / 2, -Screen.Height / 2, Screen.Width, Screen.Height)
        );
    }
}
