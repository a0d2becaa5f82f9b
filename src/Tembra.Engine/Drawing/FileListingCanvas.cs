using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>A canvas that draws nothing, and is told which content files would have been drawn on it.</summary>
internal sealed class FileListingCanvas() : SKNoDrawCanvas(Screen.Width, Screen.Height)
{
    public HashSet<string> Files { get; } = [];

    public void Note(string? assetPath)
    {
        if (assetPath is not null)
            Files.Add(assetPath);
    }
}
