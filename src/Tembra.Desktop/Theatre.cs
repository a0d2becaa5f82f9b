using Tembra.Desktop.Devices;
using Tembra.Desktop.Display;
using Tembra.Hosting;

namespace Tembra.Desktop;

/// <summary>
/// What every run needs to show scenes: the window, the speakers, this computer's devices and the frame loop.
/// </summary>
internal sealed class Theatre : IDisposable
{
    private readonly SdlSystem system = new();
    private readonly GameLoop loop;
    private readonly Speakers speakers;

    public Theatre(Host host, bool fullscreen, HostSettings settings)
    {
        try
        {
            Window = new Window(fullscreen);
        }
        catch
        {
            system.Dispose();
            throw;
        }
        system.ProvideTo(host, Window, settings);
        loop = new GameLoop(host);
        speakers = new Speakers(AudioMixer.Current);
        speakers.Open();
        Pump = new FramePump(Window, speakers, loop);
    }

    public Window Window { get; }

    public FramePump Pump { get; }

    public void Dispose()
    {
        speakers.Dispose();
        loop.Dispose();
        Window.Dispose();
        system.Dispose();
    }
}
