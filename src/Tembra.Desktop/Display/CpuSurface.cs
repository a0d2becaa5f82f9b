using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>
/// Draws what has changed straight into the window's own memory, for machines without a graphics card.
/// </summary>
internal sealed unsafe class CpuSurface(SDL_Window* window) : ISurface
{
    private SDL_Surface* shown;
    private nint pixels;
    private SKBitmap? bitmap;
    private SKCanvas? canvas;

    public bool WaitsForDisplay => false;

    /// <summary>Skia draws in the usual order of colours. For any other it needs a bitmap of its own.</summary>
    private bool DrawsIntoWindow =>
        shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;

    public void Show(GameLoop loop, SKSizeI size)
    {
        var current = SDL_GetWindowSurface(window);
        if (current is null)
            return;
        if (current != shown || current->pixels != pixels || canvas is null)
            Adopt(current);

        var changed = loop.DrawChanges(canvas!, shown->w, shown->h);
        if (changed.Count == 0)
            return;
        Span<SDL_Rect> parts = stackalloc SDL_Rect[changed.Count];
        for (var i = 0; i < parts.Length; i++)
        {
            var part = changed[i];
            parts[i] = new SDL_Rect
            {
                x = part.Left,
                y = part.Top,
                w = part.Width,
                h = part.Height,
            };
            if (!DrawsIntoWindow)
                Convert(parts[i]);
        }
        fixed (SDL_Rect* first = parts)
            SDL_UpdateWindowSurfaceRects(window, first, parts.Length);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        bitmap?.Dispose();
    }

    /// <summary>A window that was resized has new memory, and the old is gone.</summary>
    private void Adopt(SDL_Surface* current)
    {
        Dispose();
        shown = current;
        pixels = current->pixels;
        var layout = new SKImageInfo(shown->w, shown->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        bitmap = new SKBitmap();
        if (DrawsIntoWindow)
            bitmap.InstallPixels(layout, pixels, shown->pitch);
        else
            bitmap.TryAllocPixels(layout);
        canvas = new SKCanvas(bitmap);
        Screen.Invalidate();
    }

    private void Convert(in SDL_Rect part) =>
        SDL_ConvertPixels(
            part.w,
            part.h,
            SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            bitmap!.GetAddress(part.x, part.y),
            bitmap.RowBytes,
            shown->format,
            pixels + part.y * shown->pitch + part.x * SDL_BYTESPERPIXEL(shown->format),
            shown->pitch
        );
}
