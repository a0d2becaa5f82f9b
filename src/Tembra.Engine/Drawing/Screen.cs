using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>The stage: 1280 x 800 pixels with y down, which the camera sees as 16 x 10 units with y up.</summary>
public static class Screen
{
    public const int Width = 1280;
    public const int Height = 800;
    public const float PixelsPerUnit = 80;

    public static Vector2 Size => new(Width, Height);

    /// <summary>The stage in units, as a camera at rest sees it.</summary>
    public static Bounds Bounds => Bounds.Around(Vector2.Zero, Size / PixelsPerUnit);

    internal static Matrix3x2 UnitsToPixels { get; } = new(PixelsPerUnit, 0, 0, -PixelsPerUnit, Width / 2, Height / 2);

    /// <summary>
    /// Has all of the next frame drawn anew. For one thing alone there is <see cref="Renderer.Invalidate"/>.
    /// </summary>
    public static void Invalidate()
    {
        GameLoop.Running?.EverythingLooksNew = true;
        GameLoop.Wake();
    }

    public static Vector2 ToPixels(Vector2 units) => Vector2.Transform(units, UnitsToPixels);

    public static Vector2 ToUnits(Vector2 pixels) => (pixels - Size / 2) / new Vector2(PixelsPerUnit, -PixelsPerUnit);
}

/// <summary>Where the stage lies, letterboxed, in a window of some size.</summary>
public readonly record struct Viewport(float Width, float Height)
{
    /// <summary>
    /// A bar of less than a pixel would be a column that is only half covered, so there the stage fills the window.
    /// </summary>
    public float Scale
    {
        get
        {
            var (across, down) = (Width / Screen.Width, Height / Screen.Height);
            var fitting = Math.Min(across, down);
            var bars = Width + Height - (Screen.Width + Screen.Height) * fitting;
            return bars < 1 ? Math.Max(across, down) : fitting;
        }
    }

    public Vector2 Origin => Vector2.Round((new Vector2(Width, Height) - Screen.Size * Scale) / 2);

    /// <summary>The pixels that the stage covers wholly.</summary>
    internal SKRectI Area
    {
        get
        {
            const float RoundingError = 0.01f;
            var (from, to) = (Origin, Origin + Screen.Size * Scale + new Vector2(RoundingError));
            return new((int)from.X, (int)from.Y, (int)Math.Min(to.X, Width), (int)Math.Min(to.Y, Height));
        }
    }

    internal bool IsLetterboxed => Area.Size != new SKSizeI((int)Width, (int)Height);

    public Vector2 ToStage(Vector2 window) => (window - Origin) / Scale;
}
