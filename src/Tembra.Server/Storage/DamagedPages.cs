using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Tembra.Server.Storage;

/// <summary>
/// The pages of a database that may be damaged anywhere, or gone. What its log holds of a page is newer than the file.
/// </summary>
internal sealed class DamagedPages : IDisposable
{
    public const int Size = 4096;

    private readonly string path;
    private readonly SafeFileHandle? file;
    private readonly SafeFileHandle? log;
    private readonly Dictionary<int, long> placesInLog = [];

    public DamagedPages(string path, string logPath)
    {
        this.path = path;
        file = File.Exists(path) ? File.OpenHandle(path) : null;
        log = File.Exists(logPath) ? File.OpenHandle(logPath) : null;
        if (log is not null)
            ReadLog(log);
    }

    /// <summary>The pages that there are. A damaged log may name any.</summary>
    public IEnumerable<int> Numbers =>
        Enumerable
            .Range(1, file is null ? 0 : (int)(RandomAccess.GetLength(file) / Size))
            .Union(placesInLog.Keys.Where(number => number > 0));

    /// <returns>Whether the page could be read. A disk that fails does so in places.</returns>
    public bool TryRead(int number, Span<byte> page) =>
        placesInLog.TryGetValue(number, out var place)
            ? TryRead(log!, page, place)
            : number > 0 && file is not null && TryRead(file, page, (number - 1L) * Size);

    public void Dispose()
    {
        file?.Dispose();
        log?.Dispose();
    }

    /// <summary>Finds the latest version of each page. What is left of an earlier log, or was never committed, does not count.</summary>
    private void ReadLog(SafeFileHandle log)
    {
        var (start, head) = (new byte[32], new byte[24]);
        TryRead(log, start, 0);
        Dictionary<int, long> uncommitted = [];
        for (
            long place = start.Length;
            TryRead(log, head, place) && head.AsSpan(8, 8).SequenceEqual(start.AsSpan(16, 8));
            place += head.Length + Size
        )
        {
            uncommitted[BinaryPrimitives.ReadInt32BigEndian(head)] = place + head.Length;
            var isCommit = BinaryPrimitives.ReadInt32BigEndian(head.AsSpan(4)) != 0;
            if (!isCommit)
                continue;
            foreach (var (page, latest) in uncommitted)
                placesInLog[page] = latest;
            uncommitted.Clear();
        }
    }

    private bool TryRead(SafeFileHandle from, Span<byte> bytes, long place)
    {
        try
        {
            return RandomAccess.Read(from, bytes, place) == bytes.Length;
        }
        catch (IOException)
        {
            Examination.RuleOutDisk(path);
            return false;
        }
    }
}
