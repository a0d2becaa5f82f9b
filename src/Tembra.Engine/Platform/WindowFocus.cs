namespace Tembra.Engine.Platform;

/// <summary>Tells when the application comes to the front, or gives way to another.</summary>
public sealed class WindowFocus : LoopService
{
    public static WindowFocus Current => GameLoop.Current.Service<WindowFocus>();

    /// <summary>True when the focus was gained.</summary>
    public event Action<bool>? Changed;

    /// <summary>For the host to call, on the main thread.</summary>
    public void Report(bool gained) => Log.Guard(() => Changed?.Invoke(gained));
}
