using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// Keeps a few dated copies of the database. When the database turns out damaged, emptied or gone, the latest sound
/// copy takes its place, with everything that the journal holds since.
/// </summary>
internal sealed class DatabaseCopies(string path, TimeProvider time)
{
    private const int Kept = 5;

    /// <summary>How many copies' worth of room a new one needs.</summary>
    private const int RoomInCopies = 3;

    private const string DamagedPrefix = "damaged-";

    private readonly string home = Path.GetDirectoryName(path)!;

    /// <summary>Nobody may have the database open while another file takes its place.</summary>
    private readonly Lock atWork = new();

    /// <summary>
    /// Whether the latest copy holds all that the closed database did. An earlier version, which knows no journal, may
    /// have been killed before it took its last one.
    /// </summary>
    public bool AreComplete =>
        Copies.FirstOrDefault() is { } latest
        && File.GetLastWriteTimeUtc(latest.Path) == File.GetLastWriteTimeUtc(path);

    /// <summary>Whether the disk had no room for the last one.</summary>
    public bool LackRoom { get; private set; }

    public Journal Journal => new(Folder);

    private bool HasRoom => new DriveInfo(home).AvailableFreeSpace >= RoomInCopies * new FileInfo(path).Length;

    private string Folder => Path.Combine(home, "copies");

    private IEnumerable<DatedCopy> Copies => DatedCopy.LatestFirst(Folder);

    /// <summary>What is to take the damaged file's place, once it is complete.</summary>
    private string Restored => path + ".restored";

    /// <summary>Holds what has been written last, until SQLite moves it into the database.</summary>
    private string Log => LogOf(path);

    private string IndexOfLog => path + "-shm";

    /// <summary>Holds what is needed only while a copy is being restored.</summary>
    private string Workshop => Path.Combine(home, "mending");

    /// <summary>
    /// Takes the copy of today, in place of an earlier one, if it turns out sound. The last room on the disk is left to
    /// the results: when it is short, the oldest copies go, and if that is not enough, there is no new one.
    /// </summary>
    /// <returns>What the database turned out to hold when it was read from end to end.</returns>
    public Condition Take(CancellationToken cancel)
    {
        lock (atWork)
        {
            var draft = Path.Combine(Folder, "new.tmp");
            LackRoom = false;
            if (!HasRoom)
            {
                // The last run may have been killed before its copy was complete.
                if (File.Exists(draft))
                    File.Delete(draft);
                var condition = Examination.OfWhole(path, cancel);
                LackRoom = condition == Condition.Sound && !MakeRoom();
                if (condition != Condition.Sound || LackRoom)
                    return condition;
            }

            Directory.CreateDirectory(Folder);
            var copy = DatedCopy.Next(Folder, DateOnly.FromDateTime(time.GetLocalNow().Date));
            try
            {
                Copy(path, draft, cancel);
                var condition = Examination.OfWhole(draft, cancel);
                if (condition != Condition.Sound)
                    return condition;
                // No line of the journal may be on its way meanwhile: it goes to the part of the latest copy.
                using var database = new SqliteFile(path, cancel);
                database.InTransaction(() => File.Move(draft, copy.Path));
            }
            catch (SqliteException error) when (Examination.RaisesDoubt(error))
            {
                return Condition.Damaged;
            }
            finally
            {
                File.Delete(draft);
            }

            var earlier = Copies.Skip(1).ToList();
            foreach (var old in earlier.Where(old => old.Day == copy.Day).Union(earlier.Skip(Kept - 1)))
                File.Delete(old.Path);
            Journal.ForgetBefore(Copies.Last());
            return Condition.Sound;
        }
    }

    /// <summary>
    /// When nobody has the database open any more, what has become free in it goes back to the disk first.
    /// </summary>
    public void TakeLast(CancellationToken cancel)
    {
        using (var database = new SqliteFile(path, cancel))
            if (database.IsMostlyFree)
                database.Execute($"VACUUM");
        if (Take(cancel) == Condition.Sound)
            MarkAsComplete();
    }

    /// <summary>Whoever changes the database after that changes its time.</summary>
    public void MarkAsComplete()
    {
        if (!LackRoom && Copies.FirstOrDefault() is { } latest)
            File.SetLastWriteTimeUtc(latest.Path, File.GetLastWriteTimeUtc(path));
    }

    /// <summary>
    /// Makes sure, before the database is opened, that a school which existed is there. It can be broken off at any
    /// point: the damaged file stays in its place until what replaces it is complete, and the next opening goes on.
    /// </summary>
    /// <param name="examine">Finds out what the database holds, as thoroughly as there is time for.</param>
    /// <returns>What to tell the user; null when all was well.</returns>
    /// <exception cref="BeyondRepairException">The files stay as they are.</exception>
    /// <exception cref="UnauthorizedAccessException">One of them belongs to somebody else.</exception>
    public string? RestoreIfDamaged(Func<string, Condition> examine)
    {
        lock (atWork)
        {
            // SQLite would open a file that it can only read, and the school would keep nothing.
            foreach (var file in new[] { path, Log, IndexOfLog }.Where(Path.Exists))
                File.OpenHandle(file, access: FileAccess.ReadWrite, share: FileShare.ReadWrite).Dispose();
            if (!File.Exists(Restored) && IsAllWell(examine(path)))
                return null;

            var copy =
                Copies.FirstOrDefault(copy => Examination.OfWhole(copy.Path) == Condition.Sound)
                ?? throw new BeyondRepairException(
                    $"The records in '{home}' are damaged, and no sound copy of them is left. To start afresh, move that folder away."
                );
            // The last run may have been killed before it could put it in place.
            if (!File.Exists(Restored))
                Restore(copy);
            var damaged = SetAside();
            File.Move(Restored, path);

            var day = copy.Day.ToString("MMMM d, yyyy", CultureInfo.InvariantCulture);
            return $"Tembra's records were damaged, and have been restored.\n"
                + $"Please look through what was changed since {day}: some of it may be missing."
                + (File.Exists(damaged) ? $" The damaged file is kept as\n{damaged}" : "");
        }
    }

    /// <summary>The oldest copies go rather than that there is no new one: the journal would grow without end.</summary>
    private bool MakeRoom()
    {
        while (!HasRoom && Copies.Count() > 1 && Examination.OfWhole(Copies.First().Path) == Condition.Sound)
        {
            File.Delete(Copies.Last().Path);
            Journal.ForgetBefore(Copies.Last());
        }
        return HasRoom;
    }

    /// <summary>SQLite makes the copy, so it is whole even while the database is being written.</summary>
    private static void Copy(string from, string to, CancellationToken cancel = default)
    {
        File.Create(to).Dispose();
        using (var source = new SqliteFile(from, cancel))
            source.CopyTo(to, cancel);
        using var copy = File.OpenHandle(to, access: FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(copy);
    }

    private static string LogOf(string database) => database + "-wal";

    /// <summary>A new school has no database yet, and nothing that speaks of an earlier one.</summary>
    private bool IsAllWell(Condition condition) =>
        condition == Condition.Sound
        || condition == Condition.Blank && !Copies.Any() && Directory.GetFiles(home, DamagedPrefix + "*").Length == 0;

    private void Restore(DatedCopy copy)
    {
        var draft = Path.Combine(Directory.CreateDirectory(Workshop).FullName, "restored");
        try
        {
            Copy(copy.Path, draft);
            using (var restored = new SqliteFile(draft))
            {
                restored.BringUpToDate(SqliteFile.NewestVersion);
                restored.CatchUp(Journal, copy);
            }
            File.Move(draft, Restored);
        }
        catch (Exception error) when (DiskFullException.IsMeantBy(error))
        {
            throw new BeyondRepairException(
                $"The records in '{home}' are damaged, and the disk has no room to mend them. Please make some, and start Tembra again."
            );
        }
        finally
        {
            Directory.Delete(Workshop, recursive: true);
        }
    }

    /// <summary>The log goes as well: it must never meet the file that takes the damaged one's place.</summary>
    private string SetAside()
    {
        var now = time.GetLocalNow().ToString("yyyy-MM-dd-HHmmss", CultureInfo.InvariantCulture);
        var aside = Path.Combine(home, $"{DamagedPrefix}{now}.sqlite");
        foreach (var (from, to) in ((string, string)[])[(path, aside), (Log, LogOf(aside))])
            if (File.Exists(from))
                File.Move(from, to, overwrite: true);
        File.Delete(IndexOfLog);
        return aside;
    }
}
