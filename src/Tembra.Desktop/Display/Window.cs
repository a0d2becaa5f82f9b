using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>The application's one window: resizable, and drawn at the display's full density.</summary>
internal sealed unsafe class Window : IDisposable
{
    private const string Title = "Tembra";

    /// <summary>
    /// The rest is for the title bar. Of the width a small display needs all, so that its text can be read.
    /// </summary>
    private const float LargestShareOfHeight = 0.92f;
    private const float UsualRefreshRate = 60;

    public Window(bool fullscreen)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO) || IsImaginary(SDL_GetCurrentVideoDriver()))
            throw new StartupException("There is no display to open a window on.");

        var flags =
            SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        if (fullscreen)
            flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
        var size = OpeningSize();

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, GlSurface.StencilBits);
        if (GlSurface.IsWorthTrying)
            Handle = SDL_CreateWindow(Title, size.Width, size.Height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (Handle is not null && GlSurface.TryCreate(Handle) is { } gl)
        {
            Surface = gl;
        }
        else
        {
            SDL_DestroyWindow(Handle);
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
            Handle = SDL_CreateWindow(Title, size.Width, size.Height, flags);
            if (Handle is null)
                throw new StartupException($"The window could not be opened: {SDL_GetError()}");
            Surface = new CpuSurface(Handle);
        }
        SDL_SetWindowMinimumSize(Handle, Screen.Width / 4, Screen.Height / 4);
    }

    public SDL_Window* Handle { get; }

    public ISurface Surface { get; }

    public SKSizeI PixelSize
    {
        get
        {
            int width,
                height;
            SDL_GetWindowSizeInPixels(Handle, &width, &height);
            return new SKSizeI(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    /// <summary>Pixels to one of the points in which the mouse is reported.</summary>
    public float Density => SDL_GetWindowPixelDensity(Handle);

    public bool CanBeSeen =>
        (SDL_GetWindowFlags(Handle) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED))
        == 0;

    public TimeSpan RefreshInterval
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(Handle));
            var rate = mode is not null && mode->refresh_rate > 0 ? mode->refresh_rate : UsualRefreshRate;
            return TimeSpan.FromSeconds(1 / rate);
        }
    }

    public void Show()
    {
        SDL_ShowWindow(Handle);
        SDL_StartTextInput(Handle);
    }

    /// <summary>
    /// Once a display has got smaller, or is gone, part of the window may lie where nobody can reach it.
    /// </summary>
    public void FitDisplay()
    {
        const SDL_WindowFlags followsByItself =
            SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        int x,
            y,
            width,
            height;
        SDL_Rect room;
        var display = SDL_GetDisplayForWindow(Handle);
        if ((SDL_GetWindowFlags(Handle) & followsByItself) != 0 || !SDL_GetDisplayUsableBounds(display, &room))
            return;
        SDL_GetWindowPosition(Handle, &x, &y);
        SDL_GetWindowSize(Handle, &width, &height);
        if (x >= room.x && y >= room.y && x + width <= room.x + room.w && y + height <= room.y + room.h)
            return;

        var highest = (int)(room.h * LargestShareOfHeight);
        SDL_SetWindowSize(Handle, Math.Min(width, room.w), Math.Min(height, highest));
        var middle = (int)SDL_WINDOWPOS_CENTERED_DISPLAY(display);
        SDL_SetWindowPosition(Handle, middle, middle);
    }

    /// <summary>Shows a message over the window, and waits until it has been read.</summary>
    public void Tell(string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, Title, message, Handle);

    public void Dispose()
    {
        Surface.Dispose();
        SDL_DestroyWindow(Handle);
    }

    /// <summary>Without a display SDL falls back on drivers that show nothing.</summary>
    private static bool IsImaginary(string? driver) => driver is "offscreen" or "dummy" or "evdev";

    private static SKSizeI OpeningSize()
    {
        var display = SDL_GetPrimaryDisplay();
        var scale = Math.Max(SDL_GetDisplayContentScale(display), 1);
        SDL_Rect room;
        if (SDL_GetDisplayUsableBounds(display, &room))
            scale = Math.Min(
                scale,
                Math.Min((float)room.w / Screen.Width, LargestShareOfHeight * room.h / Screen.Height)
            );
        return new SKSizeI((int)(Screen.Width * scale), (int)(Screen.Height * scale));
    }
}
