namespace Tembra.App.Content.Delivery;

/// <summary>
/// The bundles of one key, mounted so that <see cref="Assets"/> reads from them until this is disposed.
/// </summary>
public sealed class LoadedContent : IDisposable
{
    private readonly List<MountedBundle> bundles;

    internal LoadedContent(ContentLocation location, List<MountedBundle> bundles)
    {
        Location = location;
        this.bundles = bundles;
        bundles.ForEach(Assets.Mount);
    }

    public ContentLocation Location { get; }

    /// <summary>The bytes of the single asset that the key names; null when it names none.</summary>
    public byte[]? ReadAsset() =>
        bundles.Select(bundle => bundle.Read(Location.file)).FirstOrDefault(bytes => bytes is not null);

    /// <summary>Keeps the bundles mounted for as long as the active scene is loaded.</summary>
    public void ReleaseWithScene() => new SceneObject("Content").Add(new Holder(this));

    public void Dispose()
    {
        foreach (var bundle in bundles)
        {
            Assets.Unmount(bundle);
            bundle.Dispose();
        }
    }

    private sealed class Holder(LoadedContent content) : Component
    {
        protected override void OnDestroy() => content.Dispose();
    }
}
