using System.Runtime.InteropServices;
using Tembra.Desktop.Display;
using Tembra.Hosting;

namespace Tembra.Desktop.Devices;

/// <summary>SDL for the length of a run, and through it what the application asks of this computer.</summary>
internal sealed unsafe class SdlSystem : IShell, IClipboard, IDisposable
{
    /// <summary>Never given back, since Windows would wait for a signal that is still being answered.</summary>
    private static PosixSignalRegistration[] signals = [];

    public SdlSystem()
    {
        SDL_SetHint(SDL_HINT_APP_NAME, "Tembra");
        // Neither a finger nor a pen, which counts as the mouse, is to press twice.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
        // Looking for Wayland where there can be none prints errors of its own.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        signals = [QuitOn(PosixSignal.SIGINT), QuitOn(PosixSignal.SIGTERM), QuitOn(PosixSignal.SIGHUP)];
    }

    public string Text
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void ProvideTo(Host host, Window window, HostSettings settings)
    {
        var cameras = new Cameras();
        host.Provide<IShell>(this);
        host.Provide<IClipboard>(this);
        host.Provide<ICameras>(cameras);
        host.Provide<IComputerFonts>(new ComputerFonts());
        host.Provide<IPictureChooser>(new PictureChooser(window));
        host.Provide<IInstaller>(new PackageNotice());
        host.Provide<IHardware>(
            new ComputerHardware(host.DataFolder) { Peripherals = Peripherals.Of(window, cameras) }
        );
        host.Provide(ComputerHardware.Identity(settings) with { IsKeyboardAttached = () => SDL_HasKeyboard() });
    }

    public bool OpenAddress(Uri address)
    {
        var isOpened = SDL_OpenURL(address.AbsoluteUri);
        if (!isOpened)
            Log.Warning($"The browser could not be opened: {SDL_GetError()}");
        return isOpened;
    }

    public void KeepAwake(bool awake) => _ = awake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();

    public void Quit()
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    public void Dispose() => SDL_Quit();

    /// <summary>A signal ends the run as closing the window does, so that what is unsaved gets saved.</summary>
    private PosixSignalRegistration QuitOn(PosixSignal signal) =>
        PosixSignalRegistration.Create(
            signal,
            context =>
            {
                context.Cancel = true;
                Quit();

                // Once a closed console's signal is answered, Windows ends the program, whatever it is still saving.
                if (OperatingSystem.IsWindows() && signal == PosixSignal.SIGHUP)
                    Thread.Sleep(Timeout.Infinite);
            }
        );
}
