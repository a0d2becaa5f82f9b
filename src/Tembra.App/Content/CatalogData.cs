using Tembra.App.Content.Delivery;

namespace Tembra.App.Content;

/// <summary>Tells, for each version folder of the cache, which game or shared asset it holds.</summary>
public sealed class CatalogData
{
    public int totalBundles;
    public int totalGameBundles;
    public int totalAssetBundles;
    public List<CatalogBundle> bundles = [];

    /// <summary>
    /// The records of the packaged resource, where the build has one, and those of the live catalogue.
    /// </summary>
    public static CatalogData Including(ContentCatalog live)
    {
        var data = CommonUtils.ReadFromJSON<CatalogData>(Constants.CATALOG_FILEPATH_ANDROID) ?? new CatalogData();
        var games = live.Locations(FetchablesManager.GameLabel)
            .SelectMany(
                game => live.BundlesOf(game.key).Where(bundle => !bundle.shared),
                (game, bundle) => (game, bundle)
            )
            .ToLookup(pair => pair.bundle, pair => pair.game.key);

        data.bundles.AddRange(
            from bundle in live.Bundles
            let game = games[bundle].FirstOrDefault()
            select new CatalogBundle
            {
                gameName = game ?? bundle.name,
                groupType = game is null ? CatalogBundle.AssetGroup : CatalogBundle.GameGroup,
                fileName = bundle.version,
            }
        );
        return data;
    }

    /// <summary>Fills the cache's two maps. Of two records with one folder name, the first stays.</summary>
    public void GenerateHashToGameMap()
    {
        var cache = CacheManager.Instance;
        foreach (var bundle in bundles)
        {
            var map = bundle.groupType switch
            {
                CatalogBundle.GameGroup => cache.mapHashNGameN,
                CatalogBundle.AssetGroup => cache.mapHashNAssetN,
                _ => null,
            };
            if (map?.TryAdd(bundle.fileName, bundle.gameName) == false)
                AppLogs.Debug("bundle file already " + bundle.fileName);
        }

        AppLogs.Debug("mapHashNGameN Count: " + cache.mapHashNGameN.Count);
        AppLogs.Debug("mapHashNAssetN Count: " + cache.mapHashNAssetN.Count);
    }
}

public sealed class CatalogBundle
{
    public const string GameGroup = "game";
    public const string AssetGroup = "asset";

    public string gameName = "";
    public string groupType = "";

    /// <summary>The name of the bundle version's folder in the cache.</summary>
    public string fileName = "";
}
