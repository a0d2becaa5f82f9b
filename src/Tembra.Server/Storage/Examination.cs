using Microsoft.Data.Sqlite;
using static SQLitePCL.raw;

namespace Tembra.Server.Storage;

/// <summary>Finds out whether a database file can be relied on.</summary>
internal static class Examination
{
    /// <summary>More versions than there will ever be.</summary>
    private const int GarbledVersion = 100;

    /// <summary>A school of one class has less after a year.</summary>
    private const long ReadInAMoment = 32 << 20;

    /// <summary>Some systems report so that a sector cannot be read. The library has no name for it.</summary>
    private const int SQLITE_IOERR_CORRUPTFS = SQLITE_IOERR | (33 << 8);

    /// <summary>A disk that wakes, or is plugged in again, cannot be read for so long.</summary>
    private static readonly TimeSpan Moment = TimeSpan.FromSeconds(1);

    /// <summary>What somebody can wait for: of a large file, only what nobody can sign in without.</summary>
    public static Condition InAMoment(string path) =>
        new FileInfo(path) is { Exists: true, Length: > ReadInAMoment } ? OfAccounts(path) : OfWhole(path);

    /// <summary>
    /// Reads the whole file, and follows every index and reference: an account is found through one, its school by the
    /// other.
    /// </summary>
    public static Condition OfWhole(string path, CancellationToken cancel = default) =>
        Examine(
            path,
            cancel,
            database =>
                database.First($"PRAGMA integrity_check(1)")!.Text("integrity_check") == "ok"
                && !database.Exists($"PRAGMA foreign_key_check")
        );

    /// <summary>Passes over what grows with every game.</summary>
    private static Condition OfAccounts(string path) =>
        Examine(
            path,
            CancellationToken.None,
            database =>
                !database.Exists(
                    $"""
                    WITH small AS (SELECT name FROM sqlite_schema WHERE type = 'table'
                                   AND name NOT IN ('sessions', 'activities', 'pictures', 'drawings', 'device_logs'))
                    SELECT 1 FROM small, pragma_integrity_check(small.name) WHERE integrity_check <> 'ok'
                    UNION ALL SELECT 1 FROM small, pragma_foreign_key_check(small.name)
                    """
                )
        );

    /// <summary>
    /// The file makes no sense or cannot be reached, be it only through this connection or at this moment.
    /// </summary>
    public static bool RaisesDoubt(SqliteException error) =>
        error.SqliteErrorCode is SQLITE_IOERR or SQLITE_CORRUPT or SQLITE_NOTADB && !IsUnsafe(error);

    /// <summary>What has been written would not outlast a power cut.</summary>
    public static bool IsUnsafe(SqliteException error) => error.SqliteExtendedErrorCode == SQLITE_IOERR_FSYNC;

    /// <summary>A disk that is out of reach looks like a damaged one. But it takes nothing in.</summary>
    /// <exception cref="IOException">It is out of reach.</exception>
    public static void RuleOutDisk(string path)
    {
        using var probe = File.Create(path + ".probe", bufferSize: 1, FileOptions.DeleteOnClose);
        probe.Flush(flushToDisk: true);
    }

    /// <summary>What seems damaged counts as such only if it still does after a moment.</summary>
    private static Condition Examine(string path, CancellationToken cancel, Func<SqliteFile, bool> hasSoundContent)
    {
        var condition = Read(path, cancel, hasSoundContent);
        if (condition == Condition.Damaged)
        {
            cancel.WaitHandle.WaitOne(Moment);
            condition = Read(path, cancel, hasSoundContent);
        }
        if (condition != Condition.Sound)
            RuleOutDisk(path);
        return condition;
    }

    private static Condition Read(string path, CancellationToken cancel, Func<SqliteFile, bool> hasSoundContent)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 })
            return Condition.Blank;

        try
        {
            using var database = new SqliteFile(path, cancel);
            return !hasSoundContent(database) || !HasSoundHeader(database) || !HasSoundTables(database)
                    ? Condition.Damaged
                : !database.Exists($"SELECT 1 FROM sqlite_schema WHERE name = 'users'") ? Condition.Blank
                : database.Exists($"SELECT 1 FROM users") ? Condition.Sound
                : Condition.Blank;
        }
        catch (SqliteException error)
            when (error.SqliteErrorCode is SQLITE_ERROR or SQLITE_CORRUPT or SQLITE_NOTADB
                || error.SqliteExtendedErrorCode is SQLITE_IOERR_READ or SQLITE_IOERR_CORRUPTFS
            )
        {
            return Condition.Damaged;
        }
    }

    /// <summary>A garbled header can forbid every change, or look like that of a much newer Tembra.</summary>
    private static bool HasSoundHeader(SqliteFile database) =>
        !database.IsReadOnly && database.Version is >= 0 and < GarbledVersion;

    /// <summary>
    /// With one wrong letter in how a table is described, nobody can sign in. Somebody's own tables do no harm.
    /// </summary>
    private static bool HasSoundTables(SqliteFile database)
    {
        if (database.Version is 0 || database.Version > SqliteFile.NewestVersion)
            return true;
        using var model = new SqliteFile(":memory:");
        model.BringUpToDate(database.Version);
        return !Tables(model).Except(Tables(database)).Any();
    }

    private static IEnumerable<string> Tables(Database database) =>
        database
            .Query($"SELECT concat(type, name, tbl_name, sql) AS text FROM sqlite_schema")
            .Select(table => table.Text("text"));
}
