using SkiaSharp;

namespace Tembra.Desktop.Display;

/// <summary>The pixels of a window.</summary>
internal interface ISurface : IDisposable
{
    SKCanvas BeginFrame(SKSizeI size);

    void Present();
}
