using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>One named picture, rendered only if it is wanted. It may turn out that there is none.</summary>
public sealed record Shot(string Name, Func<SKImage?> Render)
{
    /// <summary>What is saved beside the picture, once that has been rendered.</summary>
    public Func<string>? Words { get; init; }

    /// <summary>What was in view meanwhile. Unlike a picture, it is the same whenever somebody blinks.</summary>
    public Func<string>? Things { get; init; }

    /// <summary>The pictures that it is made of, saved in a folder of its name.</summary>
    public Func<IEnumerable<SKImage>>? Singles { get; init; }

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
