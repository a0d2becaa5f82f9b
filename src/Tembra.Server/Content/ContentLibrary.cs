using System.Text.Json;

namespace Tembra.Server.Content;

/// <summary>Sorts the content into bundles: one an item, and one a folder for the files that many items use.</summary>
internal sealed class ContentLibrary
{
    private const string CatalogId = "FetchablesMainContentCatalog";
    private const string SharedLabel = "GenericAsset";
    private const int UsersOfASharedFile = 6;

    private readonly Dictionary<string, Bundle> bundles = [];

    public ContentLibrary(IReadOnlyList<ContentItem> items)
    {
        List<object> locations = [];
        void List(string key, string label, string[] needed, string file) =>
            locations.Add(
                new
                {
                    key,
                    label,
                    bundles = needed,
                    file,
                }
            );

        var sharedBundleOf = new Dictionary<string, string>();
        foreach (var folder in SharedFiles(items).GroupBy(SharedBundleOf))
        {
            bundles.Add(folder.Key, new Bundle(folder.Key, folder, isShared: true));
            List(folder.Key, SharedLabel, [folder.Key], "");
            foreach (var file in folder)
                sharedBundleOf.Add(file.Path, folder.Key);
        }

        var sorted = items
            .AsParallel()
            .AsOrdered()
            .Select(item => new
            {
                item,
                own = new Bundle(
                    item.Name,
                    item.Files.Where(file => !sharedBundleOf.ContainsKey(file.Path)),
                    isShared: false
                ),
                needed = item
                    .Files.Select(file => sharedBundleOf.GetValueOrDefault(file.Path, item.Name))
                    .Prepend(item.Name)
                    .Distinct()
                    .ToArray(),
            });
        foreach (var entry in sorted.ToArray())
        {
            bundles.Add(entry.item.Name, entry.own);
            foreach (var key in entry.item.Keys.Distinct())
                List(key, entry.item.Label, entry.needed, entry.item.Asset);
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

    /// <summary>Each file once, at the item that makes it a shared one.</summary>
    private static IEnumerable<ContentFile> SharedFiles(IEnumerable<ContentItem> items)
    {
        var users = new Dictionary<string, int>();
        foreach (var file in items.SelectMany(item => item.Files.DistinctBy(file => file.Path)))
            if ((users[file.Path] = users.GetValueOrDefault(file.Path) + 1) == UsersOfASharedFile)
                yield return file;
    }

    private static string SharedBundleOf(ContentFile file) => "shared_" + string.Join('_', file.Path.Split('/')[..^1]);
}
