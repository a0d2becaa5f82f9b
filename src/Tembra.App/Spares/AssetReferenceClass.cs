namespace Tembra.App.Spares;

/// <summary>Which component of an object receives an asset.</summary>
public enum AssetsComponetToRefer
{
    Image,
    Texture,
    Spriterenderer,
    TextFont_UI,
    AudioSource,
    AnimatorController,
    TimelineDirector,
    ButtonHighlightedSprite,
    ButtonPressedSprite,
    ButtonSelectedSprite,
    ButtonDisabledSprite,
    Character_Library,
}

/// <summary>
/// An asset in downloadable content. Content is only data, so code makes the asset once its files are there.
/// </summary>
public sealed record ContentReference(string Key, Func<object?> Make);

/// <summary>One asset that an object needs, and where on the object it goes.</summary>
public sealed record AssetReferenceClass(
    AssetsComponetToRefer assetsComponentToRefer,
    ContentReference assetReferenceObject
)
{
    /// <summary>For an image: enables it once the load has ended, even in failure.</summary>
    public bool shouldActivateAfterAssetIsLoaded { get; init; }
}
