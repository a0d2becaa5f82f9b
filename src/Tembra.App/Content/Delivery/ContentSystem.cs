using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Tembra.Engine.Net;

namespace Tembra.App.Content.Delivery;

/// <summary>
/// Downloadable content by key or label: its catalogue, its download and its loading. Disk work is done on workers.
/// </summary>
public sealed class ContentSystem : LoopService
{
    private const string CatalogId = "FetchablesMainContentCatalog";

    private readonly string savedCatalogPath = Constants.appDataPath + "content_catalog.json";
    private readonly BundleCache cache = new(FetchablesManager.cachePath);
    private readonly BundleDownloads downloads;

    // Shared bundles are large, so they are checked against their hash once a run rather than at every load.
    private readonly ConcurrentDictionary<string, string> checkedShared = [];

    private Task? readingSaved;

    /// <summary>
    /// Of the catalogue in force, if that was read from the disk: the same one need not be read again.
    /// </summary>
    private byte[] savedHash = [];

    public ContentSystem() => downloads = new BundleDownloads(cache);

    public event Action? CatalogChanged;

    public static ContentSystem Current => GameLoop.Current.Service<ContentSystem>();

    /// <summary>Null until one has been read or has arrived.</summary>
    public ContentCatalog? Catalog { get; private set; }

    /// <summary>Takes up the catalogue that an earlier run saved, unless there is one already.</summary>
    public Task LoadSavedCatalog() => readingSaved ??= ReadSaved();

    /// <summary>Fetches and saves the catalogue. After a failure the earlier one stays in force.</summary>
    public async Task UpdateCatalog()
    {
        var call = WebCall.Download(FetchablesManager.remoteLoadPath + "/catalog.json");
        var reply = await Http.Send(call with { TimeoutSeconds = Constants.reqTimeOut_webOps });
        if (
            !SHA256.HashData(reply.Bytes).SequenceEqual(savedHash)
            && await Background.Run(() => ReadAndSave(reply)) is { } fresh
        )
            Use(fresh, hashIfSaved: []);
    }

    /// <summary>The bytes that are still to be downloaded; 0 for what is cached or unknown.</summary>
    public async Task<long> GetDownloadSize(string keyOrLabel) =>
        (await Missing(keyOrLabel)).Sum(bundle => bundle.size);

    /// <summary>One bundle that cannot be used does not keep the others from coming.</summary>
    /// <param name="progress">Told each frame what fraction has arrived.</param>
    /// <returns>Whether all of it is now in the cache.</returns>
    public async Task<bool> Download(string keyOrLabel, Action<float>? progress = null)
    {
        var missing = await Missing(keyOrLabel);
        float total = Math.Max(1, missing.Sum(bundle => bundle.size));
        long done = 0;
        var isComplete = true;
        foreach (var bundle in missing)
        {
            Action<float>? report = progress is null ? null : part => progress((done + part * bundle.size) / total);
            var outcome = await downloads.Fetch(bundle, report);
            if (outcome == Delivered.Unanswered)
                return false;
            isComplete &= outcome == Delivered.Stored;
            done += bundle.size;
        }
        return isComplete;
    }

    /// <summary>Deletes the cached bundles of a key or label that are damaged, so that they count as missing.</summary>
    public Task DropDamaged(string keyOrLabel)
    {
        var bundles = BundlesOf(keyOrLabel);
        return Background.Run(() => bundles.ForEach(bundle => Intact(bundle)));
    }

    /// <summary>Deletes what only this key needs, and gives the download size of that.</summary>
    public async Task<long> Clear(string key)
    {
        var own = BundlesOf(key).FindAll(bundle => !bundle.shared);
        await Background.Run(() => own.ForEach(cache.Remove));
        return own.Sum(bundle => bundle.size);
    }

    /// <summary>
    /// Mounts a key's bundles, after fetching those that are missing or damaged; null when that fails.
    /// </summary>
    public async Task<LoadedContent?> Load(string key, Action<float>? progress = null)
    {
        if (Catalog?.Find(key) is not { } location)
            return null;

        var bundles = BundlesOf(key);
        var files = await Background.Run(() => bundles.ConvertAll(Intact));
        if (files.Contains(null))
        {
            if (!await Download(key, progress))
                return null;
            files = await Background.Run(() => files.Zip(bundles, (file, bundle) => file ?? Intact(bundle)).ToList());
        }
        return await Background.Run(() => Open(files)) is { } opened ? new LoadedContent(location, opened) : null;
    }

    private async Task ReadSaved()
    {
        var (saved, hash) = await Background.Run(() =>
        {
            var bytes = SavedCatalog();
            return (ContentCatalog.Read(Encoding.UTF8.GetString(bytes), CatalogId), SHA256.HashData(bytes));
        });
        if (Catalog is null && saved is not null)
            Use(saved, hash);
    }

    private byte[] SavedCatalog()
    {
        try
        {
            return File.Exists(savedCatalogPath) ? File.ReadAllBytes(savedCatalogPath) : [];
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            AppLogs.Warning("Could not read the saved content catalogue: " + error.Message);
            return [];
        }
    }

    private void Use(ContentCatalog catalog, byte[] hashIfSaved)
    {
        (Catalog, savedHash) = (catalog, hashIfSaved);
        CatalogChanged?.Invoke();
    }

    private ContentCatalog? ReadAndSave(WebReply reply)
    {
        var catalog = ContentCatalog.Read(reply.Text, CatalogId);
        try
        {
            if (catalog is not null)
                AtomicFile.Write(savedCatalogPath, reply.Bytes);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            AppLogs.Warning("Could not save the content catalogue: " + error.Message);
        }
        return catalog;
    }

    private List<BundleInfo> BundlesOf(string keyOrLabel) => Catalog?.BundlesOf(keyOrLabel) ?? [];

    private Task<List<BundleInfo>> Missing(string keyOrLabel)
    {
        var bundles = BundlesOf(keyOrLabel);
        return Background.Run(() => bundles.FindAll(bundle => !cache.Has(bundle)));
    }

    private string? Intact(BundleInfo bundle)
    {
        if (checkedShared.TryGetValue(bundle.version, out var known) && File.Exists(known))
            return known;

        var path = cache.FindIntact(bundle);
        if (bundle.shared && path is not null)
            checkedShared[bundle.version] = path;
        return path;
    }

    /// <returns>Null when one is missing or cannot be read.</returns>
    private static List<MountedBundle>? Open(List<string?> files)
    {
        List<MountedBundle> opened = [];
        try
        {
            foreach (var file in files)
                opened.Add(new MountedBundle(file ?? throw new FileNotFoundException("It was not there.")));
            return opened;
        }
        catch (Exception error) when (error is InvalidDataException || AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("Could not open a bundle: " + error.Message, Settings.DEBUG_ERROR);
            opened.ForEach(bundle => bundle.Dispose());
            return null;
        }
    }
}
