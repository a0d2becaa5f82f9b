using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>Draws on the graphics card, straight into the window's back buffer.</summary>
internal sealed unsafe class GlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext skia) : ISurface
{
    public const int StencilBits = 8;
    private const uint WindowFramebuffer = 0;

    private static readonly string[] LinuxGraphicsDevices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    /// <summary>
    /// Linux without a graphics card imitates OpenGL in software, which starts later, draws more slowly and takes
    /// 100 MB more than Skia's own drawing. It is used only when asked for.
    /// </summary>
    public static bool IsWorthTrying =>
        !OperatingSystem.IsLinux()
        || LinuxGraphicsDevices.Any(Path.Exists)
        || Environment.GetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE") is not null;

    /// <summary>Null where the machine has no OpenGL that Skia can use.</summary>
    public static GlSurface? TryCreate(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl is null)
            return null;

        // Skia finds the functions itself: handing it SDL's loader crashes on some X servers.
        if (GRGlInterface.Create() is { } functions && GRContext.CreateGl(functions) is { } skia)
        {
            SDL_GL_SetSwapInterval(1);
            return new GlSurface(window, gl, skia);
        }
        SDL_GL_DestroyContext(gl);
        return null;
    }

    public bool WaitsForDisplay => true;

    /// <summary>After a swap the back buffer holds anything, so each frame is drawn whole.</summary>
    public void Show(GameLoop loop, SKSizeI size)
    {
        if (!loop.HasChanged(size.Width, size.Height))
            return;
        loop.Draw(CanvasOf(size), size.Width, size.Height);
        skia.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        Release();
        skia.AbandonContext(releaseResources: true);
        skia.Dispose();
        SDL_GL_DestroyContext(gl);
    }

    private SKCanvas CanvasOf(SKSizeI size)
    {
        if (surface is null || target?.Size != size)
        {
            Release();
            var framebuffer = new GRGlFramebufferInfo(WindowFramebuffer, SKColorType.Rgba8888.ToGlSizedFormat());
            target = new GRBackendRenderTarget(size.Width, size.Height, 0, StencilBits, framebuffer);
            surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }
        return surface.Canvas;
    }

    private void Release()
    {
        surface?.Dispose();
        target?.Dispose();
    }
}
