using Tembra.Desktop.Display;

namespace Tembra.Desktop.Devices;

/// <summary>The facts about this computer that only SDL can tell. It knows no display's size in inches.</summary>
internal static unsafe class Peripherals
{
    private const uint GlRenderer = 0x1F01;

    /// <summary>
    /// Reads the display here, on the main thread, and battery and cameras whenever it is asked, on any.
    /// </summary>
    public static Func<SystemFacts> Of(Window window, Cameras cameras)
    {
        var facts = new SystemFacts { Graphics = window.Surface is GlSurface ? GraphicsCard() : "" };
        var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window.Handle));
        if (mode is not null)
            facts = facts with
            {
                ScreenWidth = (int)(mode->w * mode->pixel_density),
                ScreenHeight = (int)(mode->h * mode->pixel_density),
            };
        return () => WithCameras(WithBattery(facts), cameras);
    }

    private static string GraphicsCard()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return getString is null ? "" : PtrToStringUTF8(getString(GlRenderer)) ?? "";
    }

    /// <summary>Other systems leave them out.</summary>
    private static SystemFacts WithCameras(SystemFacts facts, Cameras cameras) =>
        OperatingSystem.IsWindows()
            ? facts with
            {
                FrontCameraPixels = cameras.Pixels(isFront: true),
                BackCameraPixels = cameras.Pixels(isFront: false),
            }
            : facts;

    private static SystemFacts WithBattery(SystemFacts facts)
    {
        int percent;
        bool? isPluggedIn = SDL_GetPowerInfo(null, &percent) switch
        {
            SDL_PowerState.SDL_POWERSTATE_ON_BATTERY => false,
            SDL_PowerState.SDL_POWERSTATE_CHARGING or SDL_PowerState.SDL_POWERSTATE_CHARGED => true,
            _ => null,
        };
        return facts with { BatteryPercent = percent, IsPluggedIn = isPluggedIn };
    }
}
