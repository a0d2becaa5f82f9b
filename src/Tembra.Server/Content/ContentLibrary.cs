using System.Text.Json;

namespace Tembra.Server.Content;

/// <summary>Sorts the content into bundles: one an item, and one a folder for the files that many items use.</summary>
internal sealed class ContentLibrary
{
    private const string CatalogId = "FetchablesMainContentCatalog";
    private const string SharedLabel = "GenericAsset";
    private const int UsersOfASharedFile = 6;

    private readonly Dictionary<string, Bundle> bundles = [];
    private readonly List<object> locations = [];

    public ContentLibrary(IReadOnlyList<ContentItem> items)
    {
        var shared = items
            .SelectMany(item => item.Files.DistinctBy(file => file.Path))
            .GroupBy(file => file.Path)
            .Where(users => users.Count() >= UsersOfASharedFile)
            .ToDictionary(users => users.Key, users => users.First());

        foreach (var folder in shared.Values.GroupBy(SharedBundleOf))
        {
            bundles.Add(folder.Key, new Bundle(folder.Key, folder, isShared: true));
            List(folder.Key, SharedLabel, [folder.Key], "");
        }

        foreach (var item in items)
        {
            var isShared = item.Files.ToLookup(file => shared.ContainsKey(file.Path));
            bundles.Add(item.Name, new Bundle(item.Name, isShared[false], isShared: false));
            string[] needed = [item.Name, .. isShared[true].Select(SharedBundleOf).Distinct()];
            foreach (var key in item.Keys.Distinct())
                List(key, item.Label, needed, item.Asset);
        }

        Catalog = JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                id = CatalogId,
                bundles = bundles.Values.Select(bundle => new
                {
                    name = bundle.Name,
                    version = bundle.Version,
                    size = bundle.Size,
                    shared = bundle.IsShared,
                }),
                locations,
            }
        );
    }

    /// <summary>The catalogue, as JSON.</summary>
    public byte[] Catalog { get; }

    public Bundle? Find(string name, string version) =>
        bundles.TryGetValue(name, out var bundle) && bundle.Version == version ? bundle : null;

    private static string SharedBundleOf(ContentFile file) => "shared_" + string.Join('_', file.Path.Split('/')[..^1]);

    private void List(string key, string label, string[] needed, string file) =>
        locations.Add(
            new
            {
                key,
                label,
                bundles = needed,
                file,
            }
        );
}
