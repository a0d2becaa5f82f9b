using System.Globalization;

namespace Tembra.Server.Storage;

/// <summary>
/// Keeps a few dated copies of the database. When the database turns out damaged, emptied or gone, the latest sound
/// copy takes its place, with the results that can still be read from the damaged file.
/// </summary>
internal sealed class DatabaseCopies(string path, TimeProvider time)
{
    private const int Kept = 5;

    /// <summary>How many copies' worth of room a new one needs.</summary>
    private const int RoomInCopies = 3;

    /// <summary>A school of one class has less after a year.</summary>
    private const long ReadInAMoment = 32 << 20;

    private const string DamagedPrefix = "damaged-";

    private readonly string home = Path.GetDirectoryName(path)!;

    public bool Exist => Copies.Any();

    private string Folder => Path.Combine(home, "copies");

    private IEnumerable<DatedCopy> Copies => DatedCopy.LatestFirst(Folder);

    /// <summary>What is to take the damaged file's place, once it is complete.</summary>
    private string Restored => path + ".restored";

    /// <summary>Holds what has been written last, until SQLite moves it into the database.</summary>
    private string Log => LogOf(path);

    /// <summary>
    /// Takes the copy of today, in place of an earlier one. A copy that is not sound replaces nothing, and the last room
    /// on the disk is left to the results.
    /// </summary>
    /// <returns>False if the database turns out to be damaged.</returns>
    public bool Take(CancellationToken cancel)
    {
        if (new DriveInfo(home).AvailableFreeSpace < RoomInCopies * new FileInfo(path).Length)
            return true;

        Directory.CreateDirectory(Folder);
        var copy = DatedCopy.Next(Folder, DateOnly.FromDateTime(time.GetLocalNow().Date));
        var draft = Path.Combine(Folder, "new.tmp");
        try
        {
            Copy(path, draft, cancel);
            if (Examination.OfWhole(draft, cancel) != Condition.Sound)
                return false;
            File.Move(draft, copy.Path);
        }
        finally
        {
            File.Delete(draft);
        }

        var earlier = Copies.Skip(1).ToList();
        foreach (var old in earlier.Where(old => old.Day == copy.Day).Union(earlier.Skip(Kept - 1)))
            File.Delete(old.Path);
        return true;
    }

    /// <summary>
    /// Makes sure, before the database is opened, that a school which existed is there. It can be broken off at any
    /// point: the damaged file stays in its place until what replaces it is complete, and the next start goes on.
    /// </summary>
    /// <param name="waits">Whether somebody waits for it. A large file is then read through only as far as the accounts.</param>
    /// <returns>What to tell the user; null when all was well.</returns>
    /// <exception cref="IOException">Nothing sound is left. The files stay as they are.</exception>
    /// <exception cref="UnauthorizedAccessException">The file belongs to somebody else.</exception>
    public string? RestoreIfDamaged(bool waits)
    {
        // SQLite would open a file that it can only read, and the school would keep nothing.
        if (Path.Exists(path))
            File.OpenHandle(path, access: FileAccess.ReadWrite, share: FileShare.ReadWrite).Dispose();
        if (!File.Exists(Restored) && IsAllWell(waits))
            return null;

        var copy =
            Copies.FirstOrDefault(copy => Examination.OfWhole(copy.Path) == Condition.Sound)
            ?? throw new IOException(
                $"The records in '{home}' are damaged, and no sound copy of them is left. To start afresh, move that folder away."
            );
        if (!File.Exists(Restored))
            Restore(copy.Path);
        var damaged = SetAside();
        File.Move(Restored, path);

        return $"Tembra's records were damaged, and are now as they were on {copy.Day.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture)}.\n"
            + "What was changed after that may be missing."
            + (File.Exists(damaged) ? $" The damaged file is kept as\n{damaged}" : "");
    }

    /// <summary>SQLite makes the copy, so it is whole even while the database is being written.</summary>
    private static void Copy(string from, string to, CancellationToken cancel = default)
    {
        File.Delete(to);
        using (var source = Database.OpenAsItIs(from, cancel))
            source.CopyTo(to, cancel);
        using var copy = File.OpenHandle(to, access: FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(copy);
    }

    private static string LogOf(string database) => database + "-wal";

    /// <summary>A new school has no database yet, and nothing that speaks of an earlier one.</summary>
    private bool IsAllWell(bool waits)
    {
        var isLarge = new FileInfo(path) is { Exists: true, Length: > ReadInAMoment };
        return (waits && isLarge ? Examination.OfAccounts(path) : Examination.OfWhole(path)) switch
        {
            Condition.Sound => true,
            Condition.Blank => !Exist && Directory.GetFiles(home, DamagedPrefix + "*").Length == 0,
            _ => false,
        };
    }

    private void Restore(string copy)
    {
        var draft = path + ".restoring";
        Copy(copy, draft);
        using (var restored = Database.OpenAsItIs(draft))
        {
            if (File.Exists(Log))
                SalvageLog(copy, restored);
            if (File.Exists(path))
                AddWhatIsNew(path, copy, restored);
        }
        File.Move(draft, Restored);
    }

    /// <summary>SQLite forgets the log of a file that is gone or empty. Beside a copy, it gives its pages back.</summary>
    private void SalvageLog(string copy, Database restored)
    {
        var merged = path + ".merged";
        File.Copy(copy, merged, overwrite: true);
        File.Copy(Log, LogOf(merged), overwrite: true);
        using (var database = Database.OpenAsItIs(merged))
            database.First($"PRAGMA wal_checkpoint");
        AddWhatIsNew(merged, copy, restored);
        File.Delete(merged);
    }

    private void AddWhatIsNew(string damaged, string copy, Database restored)
    {
        using var salvage = new Salvage(damaged, copy, path + ".salvage");
        salvage.AddTo(restored);
    }

    /// <summary>The log goes as well: it must never meet the file that takes the damaged one's place.</summary>
    private string SetAside()
    {
        var now = time.GetLocalNow().ToString("yyyy-MM-dd-HHmmss", CultureInfo.InvariantCulture);
        var aside = Path.Combine(home, $"{DamagedPrefix}{now}.sqlite");
        foreach (var (from, to) in ((string, string)[])[(path, aside), (Log, LogOf(aside))])
            if (File.Exists(from))
                File.Move(from, to, overwrite: true);
        File.Delete(path + "-shm");
        return aside;
    }
}
