namespace Tembra.Games.Drawing.Painting.Pages;

/// <summary>A page to draw on. Its size is in page units, each of which is one pixel of the picture.</summary>
public abstract class PageConfig
{
    private SKImage? startImageTexture;

    /// <summary>Names the page's stored picture. A page without one is never loaded from the disk.</summary>
    public string UniqueId { get; init; } = "";

    public string? startImagePath { get; init; }

    /// <summary>What a cleared page shows.</summary>
    public virtual SKImage? StartImageTexture => startImageTexture ??= Load(startImagePath);

    public string IconSavePath => Path.Combine(Host.Current.DataFolder, "icons", UniqueId + ".jpg");

    public abstract Vector2 GetSize();

    protected static Vector2 SizeOf(SKImage image) => new(image.Width, image.Height);

    protected static SKImage? Load(string? assetPath) =>
        assetPath is not null && Assets.ReadBytes(assetPath) is { } bytes ? ImageCodec.Decode(bytes) : null;
}

public sealed class BlankPageConfig : PageConfig
{
    public required Vector2 Size { get; init; }

    public override Vector2 GetSize() => Size;
}

/// <summary>The page that a chooser has picked, which replaces the next canvas's own.</summary>
public static class AppData
{
    public static PageConfig? SelectedPageConfig { get; set; }
}
