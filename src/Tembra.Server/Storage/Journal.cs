using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Tembra.Server.Storage;

/// <summary>
/// What has been changed since the copies were taken, as SQL: one numbered line for each transaction. A database, and
/// so each copy of it, holds the number of its last line. Given the lines after that, it becomes what the records were
/// last.
/// </summary>
internal sealed partial class Journal(string folder)
{
    private const string Prefix = "changes-";

    /// <summary>In their order, which their names tell.</summary>
    private IEnumerable<string> Parts =>
        Directory.Exists(folder) ? Directory.GetFiles(folder, Prefix + "*.sql").Order(StringComparer.Ordinal) : [];

    /// <summary>Each copy begins a part, so that the parts before the oldest copy can go.</summary>
    private string LastPart =>
        Parts.Append(PartOf(DatedCopy.LatestFirst(folder).FirstOrDefault()?.Number ?? 0)).Max(StringComparer.Ordinal)!;

    /// <summary>Commits once the line would outlast a power cut, and takes it back if either fails.</summary>
    public void Write(int number, string sql, Action commit)
    {
        var part = new FileInfo(LastPart);
        var length = part.Exists ? part.Length : 0;
        try
        {
            Append(part.FullName, Encoding.UTF8.GetBytes($"{sql} -- {number} "));
            commit();
        }
        catch when (File.Exists(part.FullName))
        {
            using var file = part.OpenWrite();
            file.SetLength(length);
            throw;
        }
    }

    /// <summary>Every line after that one, which is the last that the copy has.</summary>
    public IEnumerable<string> ReadAfter(int number, DatedCopy copy)
    {
        Stack<(int Number, string Sql)> lines = [];
        foreach (var part in PartsSince(copy))
        {
            // One that cannot be opened is locked, not damaged.
            using var reader = new StreamReader(part);
            try
            {
                while (reader.ReadLine() is { } text)
                    Read(text);
            }
            catch (IOException)
            {
                // A disk that fails does so in places. There the part ends.
                Examination.RuleOutDisk(folder);
            }
        }
        return lines.Reverse().Select(line => line.Sql);

        void Read(string text)
        {
            if (Line().Match(text) is not { Success: true, Groups: var line } || !IsWhole(line))
                return;
            var next = int.Parse(line["number"].Value, CultureInfo.InvariantCulture);
            // Whoever is killed before the commit leaves a line that never came true. The next one has its number.
            while (lines.TryPeek(out var last) && last.Number >= next)
                lines.Pop();
            if (next > number)
                lines.Push((next, line["sql"].Value));
        }
    }

    /// <summary>Drops what no copy needs.</summary>
    public void ForgetBefore(DatedCopy oldest)
    {
        foreach (var part in Parts.Except(PartsSince(oldest)))
            File.Delete(part);
    }

    /// <summary>
    /// While a copy is being taken, lines still go to the part of the one before. What is older has no place in it: an
    /// earlier version may have restored the records without the journal, and gone on from there.
    /// </summary>
    private IEnumerable<string> PartsSince(DatedCopy copy) =>
        Parts.Where(part => string.CompareOrdinal(part, PartOf(copy.Number - 1)) >= 0);

    private void Append(string path, byte[] line)
    {
        try
        {
            Directory.CreateDirectory(folder);
            using var part = new FileStream(path, FileMode.Append);
            // The line before may have been broken off.
            part.Write("\n"u8);
            part.Write(line);
            part.Write(Encoding.ASCII.GetBytes(Checksum(line)));
            part.Flush(flushToDisk: true);
        }
        catch (Exception error)
            when (error is IOException or UnauthorizedAccessException && !DiskFullException.IsMeantBy(error))
        {
            // The school goes on, and the next copy has the change. If no copy can be kept either, that is told.
        }
    }

    [GeneratedRegex("^(?<content>(?<sql>.*) -- (?<number>[0-9]+) )(?<checksum>[0-9A-F]+)$")]
    private static partial Regex Line();

    private static bool IsWhole(GroupCollection line) =>
        line["checksum"].Value == Checksum(Encoding.UTF8.GetBytes(line["content"].Value));

    private static string Checksum(byte[] line) => Convert.ToHexString(SHA256.HashData(line));

    private string PartOf(int copy) => Path.Combine(folder, $"{Prefix}{copy:D8}.sql");
}
