namespace Tembra.Engine.Platform;

/// <summary>Tells when the application comes to the front, gives way to another, or is out of sight.</summary>
public sealed class WindowFocus : LoopService
{
    public static WindowFocus Current => GameLoop.Current.Service<WindowFocus>();

    /// <summary>True when the focus was gained.</summary>
    public event Action<bool>? Changed;

    /// <summary>False while the window is minimised or wholly covered. For the host to set.</summary>
    public bool CanBeSeen { get; set; } = true;

    /// <summary>For the host to call, on the main thread.</summary>
    public void Report(bool gained) => Log.Guard(() => Changed?.Invoke(gained));
}
