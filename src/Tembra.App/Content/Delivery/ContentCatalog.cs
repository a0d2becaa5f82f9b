namespace Tembra.App.Content.Delivery;

/// <summary>A catalogue made ready for look-ups. It never changes, so workers may read it.</summary>
public sealed class ContentCatalog
{
    private readonly Dictionary<string, BundleInfo> bundles;
    private readonly Dictionary<string, ContentLocation> byKey;
    private readonly ILookup<string, ContentLocation> byLabel;

    private ContentCatalog(CatalogFile file)
    {
        bundles = file.bundles.DistinctBy(bundle => bundle.name).ToDictionary(bundle => bundle.name);
        byKey = file.locations.DistinctBy(location => location.key).ToDictionary(location => location.key);
        byLabel = file.locations.ToLookup(location => location.label);
    }

    public IEnumerable<BundleInfo> Bundles => bundles.Values;

    /// <summary>
    /// Null unless the text is the named catalogue, complete, and its bundles' names are safe as folders.
    /// </summary>
    public static ContentCatalog? Read(string json, string id)
    {
        if (Json.TryParse<CatalogFile>(json) is not { } file || file.id != id)
            return null;

        var catalog = new ContentCatalog(file);
        var isSound =
            file.bundles.All(bundle => SafeFileName.IsPlain(bundle.name) && SafeFileName.IsPlain(bundle.version))
            && file.locations.SelectMany(location => location.bundles).All(catalog.bundles.ContainsKey);
        return isSound ? catalog : null;
    }

    public ContentLocation? Find(string key) => byKey.GetValueOrDefault(key);

    public IEnumerable<ContentLocation> Locations(string label) => byLabel[label];

    /// <summary>Every bundle that a key needs, or that any key of a label does.</summary>
    public List<BundleInfo> BundlesOf(string keyOrLabel) =>
        [
            .. (Find(keyOrLabel) is { } one ? [one] : Locations(keyOrLabel))
                .SelectMany(location => location.bundles)
                .Distinct()
                .Select(name => bundles[name]),
        ];
}
