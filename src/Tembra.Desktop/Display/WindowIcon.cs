using SkiaSharp;
using Tembra.Art.Theme;

namespace Tembra.Desktop.Display;

/// <summary>Gives the window Tembra's icon. Windows takes it from the program, which holds one for each size.</summary>
internal static unsafe class WindowIcon
{
    private const int Size = 64;

    public static void PutOn(Window window)
    {
        if (OperatingSystem.IsWindows())
            return;
        using var picture = AppIcon.Draw(Size);
        using var pixels = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        picture.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var icon = SDL_CreateSurfaceFrom(
            Size,
            Size,
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            pixels.GetPixels(),
            pixels.RowBytes
        );
        SDL_SetWindowIcon(window.Handle, icon);
        SDL_DestroySurface(icon);
    }
}
