using System.Buffers;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Tembra.Server.Content;

/// <summary>Files that travel as one zip archive. Size and version come from the list alone.</summary>
internal sealed class Bundle
{
    private const int ArchiveOverhead = 22;
    private const int EntryOverhead = 76;
    private const int VersionDigits = 32;

    private static readonly DateTimeOffset Undated = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    [ThreadStatic]
    private static ArrayBufferWriter<byte>? Room;

    private readonly List<ContentFile> files;

    public Bundle(string name, IEnumerable<ContentFile> contents, bool isShared)
    {
        files = [.. contents.DistinctBy(file => file.Path).OrderBy(file => file.Path, StringComparer.Ordinal)];
        Name = name;
        IsShared = isShared;
        Size =
            ArchiveOverhead + files.Sum(file => EntryOverhead + 2 * Encoding.UTF8.GetByteCount(file.Path) + file.Size);
        Version = Convert.ToHexStringLower(SHA256.HashData(Listing()))[..VersionDigits];
    }

    public string Name { get; }

    public string Version { get; }

    public long Size { get; }

    public bool IsShared { get; }

    /// <summary>
    /// All that a change would show in. There are many bundles, so the room for it is used again and again.
    /// </summary>
    private ReadOnlySpan<byte> Listing()
    {
        var listing = Room ??= new ArrayBufferWriter<byte>();
        listing.ResetWrittenCount();
        Encoding.UTF8.GetBytes(Name, listing);
        foreach (var file in files)
        {
            listing.Write("\n"u8);
            Encoding.UTF8.GetBytes(file.Path, listing);
            listing.Write(" "u8);
            Encoding.UTF8.GetBytes(file.Stamp, listing);
        }
        return listing.WrittenSpan;
    }

    /// <summary>
    /// Entries are stored as they are: sound and pictures are compressed already, or small. The same files always make
    /// the same archive, so that the rest of one can be fetched later.
    /// </summary>
    public byte[] Build()
    {
        using var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
        {
            foreach (var file in files)
            {
                var entry = archive.CreateEntry(file.Path, CompressionLevel.NoCompression);
                entry.LastWriteTime = Undated;
                using var stream = entry.Open();
                stream.Write(file.Read());
            }
        }
        return bytes.ToArray();
    }
}
