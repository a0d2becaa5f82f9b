using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>The pixels of a window.</summary>
internal interface ISurface : IDisposable
{
    /// <summary>Whether showing a frame waits for the display to take it.</summary>
    bool WaitsForDisplay { get; }

    /// <summary>Brings the window up to date with the stage. Costs nothing where nothing has changed.</summary>
    void Show(GameLoop loop, SKSizeI size);
}
