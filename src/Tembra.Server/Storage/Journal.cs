using System.Security.Cryptography;
using System.Text;

namespace Tembra.Server.Storage;

/// <summary>
/// What has been changed since the copies were taken, as SQL: one line for each transaction. Whichever copy it is run on
/// becomes what the records were last. A line tells how rows were left, not what was done to them. So it does no harm that
/// the copy may have some of it already.
/// </summary>
internal sealed class Journal(string folder)
{
    /// <summary>What follows it is a comment to SQLite.</summary>
    private const string BeforeChecksum = " -- ";

    /// <summary>In their order, which their names tell.</summary>
    private IEnumerable<string> Parts =>
        Directory.Exists(folder) ? Directory.GetFiles(folder, "changes-*.sql").Order(StringComparer.Ordinal) : [];

    /// <summary>An earlier version of Tembra takes copies without beginning a part.</summary>
    private string LastPart =>
        Parts.Append(PartOf(DatedCopy.LatestFirst(folder).FirstOrDefault()?.Number ?? 0)).Max(StringComparer.Ordinal)!;

    /// <summary>From now on, what is written belongs to this copy. No transaction may be under way.</summary>
    public void BeginPart(int copy)
    {
        Directory.CreateDirectory(folder);
        File.AppendAllText(PartOf(copy), "");
    }

    /// <summary>Commits once the line would outlast a power cut, and cuts it off again if either fails.</summary>
    public void Write(string sql, Action commit)
    {
        var part = new FileInfo(LastPart);
        var length = part.Exists ? part.Length : 0;
        try
        {
            Append(part.FullName, sql);
            commit();
        }
        catch when (File.Exists(part.FullName))
        {
            using var file = part.OpenWrite();
            file.SetLength(length);
            throw;
        }
    }

    private void Append(string path, string sql)
    {
        try
        {
            Directory.CreateDirectory(folder);
            using var part = new FileStream(path, FileMode.Append);
            // The line before may have been broken off.
            part.Write(Encoding.UTF8.GetBytes($"\n{sql}{BeforeChecksum}{Checksum(sql)}"));
            part.Flush(flushToDisk: true);
        }
        catch (Exception error)
            when (error is IOException or UnauthorizedAccessException && !DiskFullException.IsMeantBy(error))
        {
            // The records themselves can do without it. If no copy can be kept either, that is told.
        }
    }

    /// <summary>Every whole line since that copy was begun.</summary>
    public IEnumerable<string> ReadSince(int copy) =>
        from part in Parts
        where string.CompareOrdinal(part, PartOf(copy)) >= 0
        from line in File.ReadLines(part)
        let end = line.LastIndexOf(BeforeChecksum, StringComparison.Ordinal)
        where end > 0 && line[(end + BeforeChecksum.Length)..] == Checksum(line[..end])
        select line;

    public void ForgetBefore(int copy)
    {
        foreach (var part in Parts.Where(part => string.CompareOrdinal(part, PartOf(copy)) < 0))
            File.Delete(part);
    }

    private static string Checksum(string sql) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(sql)));

    private string PartOf(int copy) => Path.Combine(folder, $"changes-{copy:D8}.sql");
}
