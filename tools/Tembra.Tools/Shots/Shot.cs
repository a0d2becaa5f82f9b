using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>One named picture, rendered only if it is wanted. It may turn out that there is none.</summary>
public sealed record Shot(string Name, Func<SKImage?> Render)
{
    /// <summary>What is saved beside the picture, once that has been rendered.</summary>
    public Func<string>? Words { get; init; }

    /// <summary>A shot drawn straight onto a transparent canvas.</summary>
    public static Shot Drawn(string name, int width, int height, Action<SKCanvas> draw) =>
        new(
            name,
            () =>
            {
                using var surface = SKSurface.Create(new SKImageInfo(width, height));
                draw(surface.Canvas);
                return surface.Snapshot();
            }
        );
}
