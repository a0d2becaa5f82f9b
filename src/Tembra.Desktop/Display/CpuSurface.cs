using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>Draws in memory and copies the result to the window, for machines without OpenGL.</summary>
internal sealed unsafe class CpuSurface(SDL_Window* window) : ISurface
{
    private SKBitmap? pixels;
    private SKCanvas? canvas;

    public SKCanvas BeginFrame(SKSizeI size)
    {
        if (canvas is null || pixels?.Info.Size != size)
        {
            Dispose();
            pixels = new SKBitmap(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
            canvas = new SKCanvas(pixels);
        }
        return canvas;
    }

    public void Present()
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown is null || pixels is null)
            return;
        SDL_ConvertPixels(
            Math.Min(pixels.Width, shown->w),
            Math.Min(pixels.Height, shown->h),
            SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            pixels.GetPixels(),
            pixels.RowBytes,
            shown->format,
            shown->pixels,
            shown->pitch
        );
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        canvas?.Dispose();
        pixels?.Dispose();
    }
}
