using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>A file that is opened as it is, by one thread and for one purpose.</summary>
internal sealed class SqliteFile : Database, IDisposable
{
    /// <summary>How much is copied before somebody can break it off: 16 MB.</summary>
    private const int PagesAtOnce = 4096;

    /// <summary>
    /// The scripts that make the tables, and later change them. A file's version is how many it has been through.
    /// </summary>
    private static readonly string[] Steps = ["Schema.sql", "NamedTeachers.sql"];

    /// <param name="cancel">Ends whatever statement is running then. What it has written is undone.</param>
    public SqliteFile(
        string path,
        CancellationToken cancel = default,
        SqliteOpenMode mode = SqliteOpenMode.ReadWriteCreate
    )
    {
        const int oftenEnough = 10_000;
        var source = new SqliteConnectionStringBuilder
        {
            DataSource = path,
            Mode = mode,
            Pooling = false,
        };
        Connection = new(source.ToString());
        Connection.Open();
        SQLitePCL.raw.sqlite3_progress_handler(
            Connection.Handle,
            oftenEnough,
            _ => cancel.IsCancellationRequested ? 1 : 0,
            null
        );
    }

    public static int NewestVersion => Steps.Length;

    public SqliteConnection Connection { get; }

    /// <summary>How many of the scripts that make the tables the file has been through.</summary>
    public int Version => Number($"PRAGMA user_version");

    /// <summary>How many rows have been written since it was opened.</summary>
    public int Changes => SQLitePCL.raw.sqlite3_total_changes(Connection.Handle);

    public bool IsReadOnly => SQLitePCL.raw.sqlite3_db_readonly(Connection.Handle, "main") == 1;

    /// <summary>Whether most of the file is room that has become free. SQLite never gives any back by itself.</summary>
    public bool IsMostlyFree => 2 * Number($"PRAGMA freelist_count") > Number($"PRAGMA page_count");

    /// <summary>Readies the file for use, and brings its tables up to date.</summary>
    /// <exception cref="IOException">A newer Tembra has written it.</exception>
    public static SqliteFile OpenForUse(string path, SqliteOpenMode mode)
    {
        var file = new SqliteFile(path, mode: mode);
        try
        {
            file.First($"PRAGMA journal_mode = WAL");
            // The application forgets a result as soon as it is answered, so a power cut must not undo a commit.
            file.Execute($"PRAGMA synchronous = FULL");
            file.Execute($"PRAGMA foreign_keys = ON");
            file.BringUpToDate(Steps.Length);
            NotedChanges.Begin(file);
            return file;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <exception cref="IOException">A newer Tembra has written it.</exception>
    public void BringUpToDate(int newest)
    {
        var version = Version;
        if (version > newest)
            throw new IOException(
                $"The records in '{Connection.DataSource}' were written by a newer version of Tembra. Please use that one."
            );
        if (version == newest)
            return;

        InTransaction(() =>
        {
            foreach (var step in Steps[version..newest])
            {
                using var script = new StreamReader(typeof(Database).Assembly.GetManifestResourceStream(step)!);
                RunScript(script.ReadToEnd());
            }
            RunScript($"PRAGMA user_version = {newest}");
        });
    }

    /// <summary>
    /// Writes the whole content as it is now into another file, which needs no log beside it. Others can go on writing.
    /// </summary>
    public void CopyTo(string path, CancellationToken cancel)
    {
        if (IsMostlyFree)
        {
            Execute($"VACUUM INTO {path}");
            return;
        }

        // Nobody needs half a copy, so it is not made safe page by page. That would also hold up whoever breaks it off.
        using var copy = new SqliteFile(path, CancellationToken.None);
        copy.First($"PRAGMA journal_mode = OFF");
        copy.Execute($"PRAGMA synchronous = OFF");
        using (Connection.BeginTransaction(deferred: true))
        {
            First($"SELECT 1 FROM sqlite_schema");
            var backup = SQLitePCL.raw.sqlite3_backup_init(copy.Connection.Handle, "main", Connection.Handle, "main");
            while (SQLitePCL.raw.sqlite3_backup_step(backup, PagesAtOnce) == SQLitePCL.raw.SQLITE_OK)
                if (cancel.IsCancellationRequested)
                    break;
            SqliteException.ThrowExceptionForRC(SQLitePCL.raw.sqlite3_backup_finish(backup), copy.Connection.Handle);
        }
        cancel.ThrowIfCancellationRequested();
        copy.First($"PRAGMA journal_mode = DELETE");
    }

    /// <summary>Runs what the journal holds since. What refers to something that is lost does not stay.</summary>
    /// <param name="copy">What the file has been made from.</param>
    public void CatchUp(Journal journal, DatedCopy copy)
    {
        Execute($"PRAGMA foreign_keys = OFF");
        InTransaction(() =>
        {
            foreach (var line in journal.ReadAfter(NotedChanges.BeginCount(this), copy))
                try
                {
                    RunScript(line);
                }
                catch (SqliteException error) when (error.SqliteErrorCode == SQLitePCL.raw.SQLITE_ERROR)
                {
                    // It stops no other. It may be for somebody's own table, which is newer than the copy.
                }
            while (Query($"PRAGMA foreign_key_check") is { Count: > 0 } strays)
                foreach (var stray in strays)
                    RunScript($"DELETE FROM {stray["table"]} WHERE rowid = {stray["rowid"]}");
        });
    }

    public void RunScript(string sql)
    {
        using var command = Connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    public void Dispose() => Connection.Dispose();

    internal override void InTransaction(Action work)
    {
        using var transaction = Connection.BeginTransaction();
        work();
        transaction.Commit();
    }

    private protected override T Use<T>(Func<SqliteConnection, T> work) => work(Connection);
}
