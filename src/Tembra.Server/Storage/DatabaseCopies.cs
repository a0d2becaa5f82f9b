using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// Keeps a few dated copies of the database. When the database turns out damaged, emptied or gone, the newest sound
/// copy takes its place, with the results that can still be read from the damaged file.
/// </summary>
internal sealed class DatabaseCopies(string path, TimeProvider time)
{
    private const int Kept = 5;

    /// <summary>How many results in a row may be unreadable before the rest is given up.</summary>
    private const int LongestGap = 1000;

    /// <summary>How many copies' worth of room a new one needs.</summary>
    private const int RoomInCopies = 3;

    private const string DayFormat = "yyyy-MM-dd";
    private const string CopyPrefix = "tembra-";
    private const string DamagedPrefix = "damaged-";

    private readonly string home = Path.GetDirectoryName(path)!;

    public bool Exist => Copies.Any();

    private string Folder => Path.Combine(home, "copies");

    private IEnumerable<string> Copies => NewestFirst(Folder, CopyPrefix);

    private IEnumerable<string> Damaged => NewestFirst(home, DamagedPrefix);

    /// <summary>
    /// Takes the copy of today, in place of an earlier one. A copy that is not sound replaces nothing, and the last room
    /// on the disk is left to the results.
    /// </summary>
    public void Take()
    {
        if (new DriveInfo(home).AvailableFreeSpace < RoomInCopies * new FileInfo(path).Length)
            return;

        Directory.CreateDirectory(Folder);
        var today = time.GetLocalNow().ToString(DayFormat, CultureInfo.InvariantCulture);
        var copy = Path.Combine(Folder, $"{CopyPrefix}{today}.sqlite");
        var draft = copy + ".tmp";
        try
        {
            Copy(path, draft);
            if (Database.Examine(draft) != Condition.Sound)
                throw new IOException("The database could not be copied, because it is damaged.");
            File.Move(draft, copy, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }

        foreach (var old in Copies.Skip(Kept).ToList())
            File.Delete(old);
    }

    /// <summary>
    /// Makes sure, before the database is opened, that a school which existed is there. It can be broken off at any
    /// point: the next start finds the database damaged or gone, and begins again.
    /// </summary>
    /// <returns>What to tell the user; null when all was well.</returns>
    /// <exception cref="IOException">Nothing sound is left. The files stay as they are.</exception>
    public string? RestoreIfDamaged()
    {
        var condition = Database.Examine(path);
        if (condition == Condition.Sound || condition == Condition.Blank && !Copies.Concat(Damaged).Any())
            return null;

        var copy =
            Copies.FirstOrDefault(copy => Database.Examine(copy) == Condition.Sound)
            ?? throw new IOException(
                $"The records in '{home}' are damaged, and no sound copy of them is left. To start afresh, move that folder away."
            );
        var draft = path + ".restoring";
        Copy(copy, draft);
        var damaged = SetAside();
        SaveResults(damaged, draft);
        File.Move(draft, path);

        var day = DateOnly
            .ParseExact(Path.GetFileNameWithoutExtension(copy)[CopyPrefix.Length..], DayFormat)
            .ToString("MMMM d, yyyy", CultureInfo.InvariantCulture);
        return $"Tembra's records were damaged, and are now as they were on {day}.\n"
            + "What was changed after that may be missing."
            + (File.Exists(damaged) ? $" The damaged file is kept as\n{damaged}" : "");
    }

    private static IEnumerable<string> NewestFirst(string folder, string prefix) =>
        Directory.Exists(folder)
            ? Directory.GetFiles(folder, prefix + "*.sqlite").OrderDescending(StringComparer.Ordinal)
            : [];

    /// <summary>SQLite makes the copy, so it is whole even while the database is being written.</summary>
    private static void Copy(string from, string to)
    {
        File.Delete(to);
        using var source = Database.OpenAsItIs(from);
        source.CopyTo(to);
    }

    /// <summary>The log goes as well, and last: it must never meet the file that takes the damaged one's place.</summary>
    private string SetAside()
    {
        var name = $"{DamagedPrefix}{time.GetLocalNow():yyyy-MM-dd-HHmmss}.sqlite";
        var aside = File.Exists(path) ? Path.Combine(home, name) : Damaged.FirstOrDefault(Path.Combine(home, name));
        foreach (var part in (string[])["", "-wal"])
            if (File.Exists(path + part))
                File.Move(path + part, aside + part, overwrite: true);
        File.Delete(path + "-shm");
        return aside;
    }

    /// <summary>Takes over the results since the copy, one by one, because any of them may lie in the damaged part.</summary>
    private static void SaveResults(string damaged, string restored)
    {
        if (!File.Exists(damaged))
            return;

        using var db = Database.OpenAsItIs(restored);
        bool TakeOver(int id)
        {
            try
            {
                return db.Execute(
                        $"""
                        INSERT OR IGNORE INTO sessions (id, child_id, user_id, game_id, session_type, language, start_date,
                                                        end_date, duration, percent, passed, raw_data)
                        SELECT id, child_id, user_id, game_id, session_type, language, start_date,
                               end_date, duration, percent, passed, raw_data FROM damaged.sessions
                        WHERE id = {id} AND child_id IN (SELECT id FROM users) AND user_id IN (SELECT id FROM users)
                        """
                    ) > 0;
            }
            catch (SqliteException)
            {
                return false;
            }
        }

        try
        {
            db.Execute($"ATTACH {damaged} AS damaged");
        }
        catch (SqliteException)
        {
            return;
        }
        db.InTransaction(() =>
        {
            var missing = 0;
            for (var id = 1 + db.Number($"SELECT MAX(id) FROM sessions"); missing < LongestGap; id++)
                missing = TakeOver(id) ? 0 : missing + 1;
        });
    }
}
