namespace Tembra.Games.Drawing.Painting.Pages;

/// <summary>A page with an outline over the paint, and perhaps a map of the regions to which a line keeps.</summary>
public abstract class AdvancedPageConfig : PageConfig
{
    public abstract SKImage? OutlineTexture { get; }

    /// <summary>Each region has a flat colour of its own.</summary>
    public virtual SKImage? RegionTexture => null;

    public override Vector2 GetSize()
    {
        if ((OutlineTexture ?? StartImageTexture ?? RegionTexture) is { } picture)
            return SizeOf(picture);
        GameLog.Write("one of Outline, StartImage or Region picture must be set");
        return Vector2.Zero;
    }
}

/// <summary>A colouring page whose pictures are files of the content.</summary>
public sealed class ColoringPageConfig : AdvancedPageConfig
{
    private SKImage? outlineTexture;
    private SKImage? regionTexture;

    public string? outlinePath { get; init; }
    public string? RegionPath { get; init; }
    public string? IconPath { get; init; }

    public Sprite? Icon => Load(IconPath) is { } icon ? Sprite.FromImage(UniqueId, icon) : null;

    public override SKImage? OutlineTexture => outlineTexture ??= Load(outlinePath);

    public override SKImage? RegionTexture => regionTexture ??= Load(RegionPath);
}

/// <summary>A colouring page that brings its icon with it, and whose size is its outline's.</summary>
public sealed class StreamingColoringPageConfig : AdvancedPageConfig
{
    public required Sprite Icon { get; init; }
    public required string OutlinePngPath { get; init; }
    public string? RegionPngPath { get; init; }

    public override SKImage? OutlineTexture => field ??= Load(OutlinePngPath);

    public override SKImage? RegionTexture => field ??= Load(RegionPngPath);
}

/// <summary>
/// A colouring page drawn by code. Its outline is also its start image, so the saved picture has it too.
/// </summary>
public sealed class SketchedPageConfig(Sprite outline, Vector2 size) : AdvancedPageConfig
{
    public override SKImage OutlineTexture => field ??= outline.ToImage((int)size.X, (int)size.Y);

    public override SKImage StartImageTexture => OutlineTexture;
}
