/*
 * Divides content files into downloadable bundles and writes the JSON catalogue that says which
 * bundles each key needs. The constructor does all the work in a fixed order: it finds the shared
 * files, builds their bundles, sorts each item's files against them, and writes the catalogue last
 * from the finished bundles. Afterwards nothing changes, and Find only looks bundles up by name
 * and version.
 */
using System.Buffers;
using System.Text.Json;

namespace Tembra.Server.Content;

/// <summary>Sorts the content into bundles: one an item, and one a folder for the files that many items use.</summary>
internal sealed class ContentLibrary
{
    private const string CatalogId = "FetchablesMainContentCatalog";
    private const string SharedLabel = "GenericAsset";
    /// <summary>
    /// A file used by five items is packed into each of their five bundles; from the sixth on it is
    /// packed once, in a shared one.
    /// </summary>
    private const int UsersOfASharedFile = 6;

    /// <summary>
    /// Items and shared folders use one set of names, and Add throws when two bundles have the
    /// same.
    /// </summary>
    private readonly Dictionary<string, Bundle> bundles = [];

    public ContentLibrary(IReadOnlyList<ContentItem> items)
    {
        var locations = new List<Location>();
        var sharedBundleOf = new Dictionary<string, string>();
        foreach (var folder in SharedFiles(items).GroupBy(SharedBundleOf))
        {
            bundles.Add(folder.Key, new Bundle(folder.Key, folder, isShared: true));
            locations.Add(new(folder.Key, SharedLabel, [folder.Key], File: ""));
            foreach (var file in folder)
                sharedBundleOf.Add(file.Path, folder.Key);
        }

        // One slot per item lets the parallel loop write without locks, while sharedBundleOf is
        // only read by then. The dictionary and the locations are filled afterwards on one thread,
        // which also keeps them in item order.
        var own = new Bundle[items.Count];
        var needed = new string[items.Count][];
        Parallel.For(0, items.Count, index => (own[index], needed[index]) = Sort(items[index], sharedBundleOf));
        foreach (var (index, item) in items.Index())
        {
            bundles.Add(item.Name, own[index]);
            foreach (var key in item.Keys.Distinct())
                locations.Add(new(key, item.Label, needed[index], item.Asset));
        }
        Catalog = Write(locations);
    }

    /// <summary>The catalogue, as JSON.</summary>
    public byte[] Catalog { get; }

    /// <summary>
    /// A bundle asked for by an outdated version is not found, rather than answered with other
    /// bytes.
    /// </summary>
    public Bundle? Find(string name, string version) =>
        bundles.TryGetValue(name, out var bundle) && bundle.Version == version ? bundle : null;

    /// <summary>What only this item needs, and the names of all bundles that it needs, its own first.</summary>
    private static (Bundle Own, string[] Needed) Sort(ContentItem item, Dictionary<string, string> sharedBundleOf)
    {
        // An item whose files are all shared still gets its own, empty bundle, because the
        // catalogue names it first among those needed.
        var files = new List<ContentFile>();
        var needed = new List<string> { item.Name };
        foreach (var file in item.Files)
            if (!sharedBundleOf.TryGetValue(file.Path, out var shared))
                files.Add(file);
            else if (!needed.Contains(shared))
                needed.Add(shared);
        return (new Bundle(item.Name, files, isShared: false), [.. needed]);
    }

    /// <summary>Written by hand, since the application waits for it on its way to the first page.</summary>
    private byte[] Write(List<Location> locations)
    {
        // Starts with room for 1,048,576 bytes to avoid repeated growing; it is not a limit.
        var bytes = new ArrayBufferWriter<byte>(1 << 20);
        using var json = new Utf8JsonWriter(bytes);
        json.WriteStartObject();
        json.WriteString("id", CatalogId);
        json.WriteStartArray("bundles");
        foreach (var bundle in bundles.Values)
        {
            json.WriteStartObject();
            json.WriteString("name", bundle.Name);
            json.WriteString("version", bundle.Version);
            json.WriteNumber("size", bundle.Size);
            json.WriteBoolean("shared", bundle.IsShared);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteStartArray("locations");
        foreach (var location in locations)
        {
            json.WriteStartObject();
            json.WriteString("key", location.Key);
            json.WriteString("label", location.Label);
            json.WriteStartArray("bundles");
            foreach (var bundle in location.Bundles)
                json.WriteStringValue(bundle);
            json.WriteEndArray();
            json.WriteString("file", location.File);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
        // The writer holds back its last output until flushed, so without this the copy below
        // would be cut short.
        json.Flush();
        return bytes.WrittenSpan.ToArray();
    }

    /// <summary>Each file once, at the item that makes it a shared one.</summary>
    private static IEnumerable<ContentFile> SharedFiles(IEnumerable<ContentItem> items)
    {
        // An item that lists a file twice counts as one user. Testing for equality yields the file
        // only when the count reaches six, not again at seven, and so keeps its path unique for
        // sharedBundleOf.
        var users = new Dictionary<string, int>();
        foreach (var file in items.SelectMany(item => item.Files.DistinctBy(file => file.Path)))
            if ((users[file.Path] = users.GetValueOrDefault(file.Path) + 1) == UsersOfASharedFile)
                yield return file;
    }

    /// <summary>
    /// The file "a/b/c.png" goes to "shared_a_b". A folder "a_b" gives the same name, and its files
    /// then join that bundle, since grouping is by this name.
    /// </summary>
    private static string SharedBundleOf(ContentFile file) => "shared_" + string.Join('_', file.Path.Split('/')[..^1]);

    /// <summary>Where the application finds what it asks for by a key or a label.</summary>
    private sealed record Location(string Key, string Label, string[] Bundles, string File);
}
