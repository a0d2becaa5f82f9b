using SkiaSharp;

namespace Tembra.Art.Sketching;

/// <summary>Turns drawings into sprites, and their pixel coordinates into the world's.</summary>
public static class Drawn
{
    /// <summary>How far from its origin a drawing may reach, in stage pixels.</summary>
    private const float Reach = 2048;

    private const float SoftEdge = 2;

    /// <summary>A sprite just large enough for the drawing, whose pivot is the drawing's origin.</summary>
    public static Sprite Sprite(string name, Action<Sketch> draw, Posture posture = Posture.Stands)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(2 * Reach, 2 * Reach));
        canvas.Translate(Reach, Reach);
        var sketch = new Sketch(canvas);
        draw(sketch);
        var picture = recorder.EndRecording();
        var box = SKRectI.Ceiling(SKRect.Inflate(sketch.Bounds, SoftEdge, SoftEdge), outwards: true);
        return Engine
            .Drawing.Sprite.Painted(
                name,
                box.Width,
                box.Height,
                target => target.DrawPicture(picture, -box.Left, -box.Top)
            )
            .WithPivot((Reach - box.Left) / box.Width, (box.Bottom - Reach) / box.Height)
            .Resting(posture);
    }

    /// <summary>A point of the stage, given in pixels from its upper left corner.</summary>
    public static Vector2 OnStage(float x, float y) => Step(x - Screen.Width / 2f, y - Screen.Height / 2f);

    /// <summary>A distance given in pixels to the right and down.</summary>
    public static Vector2 Step(float x, float y) => new Vector2(x, -y) / Screen.PixelsPerUnit;
}
