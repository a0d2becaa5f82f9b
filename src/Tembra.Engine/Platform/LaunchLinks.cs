namespace Tembra.Engine.Platform;

/// <summary>
/// Links addressed to the application: the one that launched it, and those that arrive while it runs.
/// </summary>
public sealed class LaunchLinks : LoopService
{
    public event Action<string>? Arrived;

    public static LaunchLinks Current => GameLoop.Current.Service<LaunchLinks>();

    /// <summary>The most recent link, or empty text.</summary>
    public string Latest { get; private set; } = "";

    /// <summary>Called by the host, on the main thread.</summary>
    public void Deliver(string link)
    {
        Latest = link;
        Arrived?.Invoke(link);
    }
}
