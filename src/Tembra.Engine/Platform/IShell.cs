namespace Tembra.Engine.Platform;

/// <summary>What the application asks of the system around its window.</summary>
public interface IShell
{
    /// <summary>Shows a web address in the system browser; false where there is none.</summary>
    bool OpenAddress(Uri address);

    /// <summary>Keeps the display from sleeping, or lets it sleep again.</summary>
    void KeepAwake(bool awake);

    /// <summary>Ends the application after the current frame.</summary>
    void Quit();
}
