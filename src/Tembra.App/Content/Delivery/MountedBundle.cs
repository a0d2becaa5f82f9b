/*
 * Indexes a zip archive by entry name once, at construction, then serves whole files as byte
 * arrays. Read does the work and Open wraps its result in a memory stream, so no caller holds a
 * stream into the archive. Reads and Dispose share one lock; after Dispose, reads give null while
 * Exists still answers from the index.
 */
using System.IO.Compression;

namespace Tembra.App.Content.Delivery;

/// <summary>An open bundle, whose files are read straight from the archive, on any thread.</summary>
internal sealed class MountedBundle : IAssetSource, IDisposable
{
    private readonly ZipArchive archive;
    private readonly Dictionary<string, ZipArchiveEntry> entries;
    private readonly Lock reading = new();
    private bool isClosed;

    /// <summary>The cache may be trimmed while the archive is open.</summary>
    public MountedBundle(string path)
    {
        archive = new ZipArchive(
            new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete)
        );
        // A zip may repeat a name, on which ToDictionary would throw; the first entry wins.
        entries = archive.Entries.DistinctBy(entry => entry.FullName).ToDictionary(entry => entry.FullName);
    }

    public bool Exists(string path) => entries.ContainsKey(path);

    public Stream? Open(string path) => Read(path) is { } bytes ? new MemoryStream(bytes) : null;

    public byte[]? Read(string path)
    {
        lock (reading)
        {
            if (isClosed || !entries.TryGetValue(path, out var entry))
                return null;

            using var content = entry.Open();
            using var bytes = new MemoryStream();
            // The copy is finished inside the lock because the entries share the archive's one
            // file stream.
            content.CopyTo(bytes);
            return bytes.ToArray();
        }
    }

    public void Dispose()
    {
        lock (reading)
        {
            isClosed = true;
            archive.Dispose();
        }
    }
}
