using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>The backend's SQLite file. Every value in a statement's braces is bound as a parameter, never pasted in.</summary>
public sealed class Database : IDisposable
{
    internal const int Constraint = 19;

    /// <summary>How much is copied before somebody can break it off: 16 MB.</summary>
    private const int PagesAtOnce = 4096;

    /// <summary>The scripts that make the tables, and later change them. A file's version is how many it has been through.</summary>
    private static readonly string[] Steps = ["Schema.sql", "NamedTeachers.sql"];

    private readonly Lock gate = new();
    private SqliteConnection connection;

    private Database(SqliteConnection connection) => this.connection = connection;

    internal static int NewestVersion => Steps.Length;

    /// <summary>Counts up with every row that is written.</summary>
    internal int Changes => Number($"SELECT total_changes()");

    /// <summary>How many of the scripts that make the tables the file has been through.</summary>
    internal int Version => Number($"PRAGMA user_version");

    internal bool IsReadOnly => SQLitePCL.raw.sqlite3_db_readonly(connection.Handle, "main") == 1;

    /// <summary>Whether most of the file is room that has become free. SQLite never gives any back by itself.</summary>
    internal bool IsMostlyFree => 2 * Number($"PRAGMA freelist_count") > Number($"PRAGMA page_count");

    /// <summary>Opens the file, and brings its tables up to date.</summary>
    /// <exception cref="IOException">A newer Tembra has written it.</exception>
    internal static Database Open(string path)
    {
        var database = OpenAsItIs(path);
        try
        {
            database.First($"PRAGMA journal_mode = WAL");
            // The application forgets a result as soon as it is answered, so a power cut must not undo a commit.
            database.Execute($"PRAGMA synchronous = FULL");
            database.Execute($"PRAGMA foreign_keys = ON");
            database.BringUpToDate(Steps.Length);
            return database;
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    internal static Database OpenAsItIs(string path)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString()
        );
        connection.Open();
        return new Database(connection);
    }

    /// <param name="cancel">Ends whatever statement is running then. What it has written is undone.</param>
    internal static Database OpenAsItIs(string path, CancellationToken cancel)
    {
        var database = OpenAsItIs(path);
        database.StopOn(cancel);
        return database;
    }

    /// <summary>Runs a statement and tells how many rows it changed.</summary>
    public int Execute(FormattableString sql) => Run(sql, command => command.ExecuteNonQuery());

    public List<Row> Query(FormattableString sql) =>
        Run(
            sql,
            command =>
            {
                using var reader = command.ExecuteReader();
                return Row.ReadAll(reader);
            }
        );

    public Row? First(FormattableString sql) => Query(sql).FirstOrDefault();

    public bool Exists(FormattableString sql) => Run(sql, command => command.ExecuteScalar() is not null);

    /// <summary>The first value of the first row as a number; 0 when there is none.</summary>
    public int Number(FormattableString sql) =>
        Run(sql, command => command.ExecuteScalar() is long value ? (int)value : 0);

    /// <summary>Does all of the work, or none of it when it throws.</summary>
    internal void InTransaction(Action work)
    {
        lock (gate)
        {
            DiskFullException.Watch(() =>
            {
                using var transaction = connection.BeginTransaction();
                work();
                transaction.Commit();
            });
        }
    }

    /// <summary>Lets go of the file while something sound takes its place. Whoever asks for anything waits meanwhile.</summary>
    internal void Replace(Action work)
    {
        lock (gate)
        {
            var path = connection.DataSource;
            connection.Dispose();
            try
            {
                work();
            }
            finally
            {
                connection = Open(path).connection;
            }
        }
    }

    /// <summary>Gives back to the disk what has become free in the file.</summary>
    internal void Shrink(CancellationToken cancel)
    {
        lock (gate)
        {
            StopOn(cancel);
            Execute($"VACUUM");
        }
    }

    /// <summary>
    /// Writes the whole content as it is now into another file, which needs no log beside it. Others can go on writing.
    /// </summary>
    internal void CopyTo(string path, CancellationToken cancel = default)
    {
        if (IsMostlyFree)
        {
            Execute($"VACUUM INTO {path}");
            return;
        }

        // Nobody needs half a copy, so it is not made safe page by page. That would also hold up whoever breaks it off.
        using var copy = OpenAsItIs(path);
        copy.First($"PRAGMA journal_mode = OFF");
        copy.Execute($"PRAGMA synchronous = OFF");
        using (connection.BeginTransaction(deferred: true))
        {
            First($"SELECT 1 FROM sqlite_schema");
            var backup = SQLitePCL.raw.sqlite3_backup_init(copy.connection.Handle, "main", connection.Handle, "main");
            while (SQLitePCL.raw.sqlite3_backup_step(backup, PagesAtOnce) == SQLitePCL.raw.SQLITE_OK)
                if (cancel.IsCancellationRequested)
                    break;
            SqliteException.ThrowExceptionForRC(SQLitePCL.raw.sqlite3_backup_finish(backup), copy.connection.Handle);
        }
        cancel.ThrowIfCancellationRequested();
        copy.First($"PRAGMA journal_mode = DELETE");
    }

    public void Dispose()
    {
        lock (gate)
            connection.Dispose();
    }

    /// <exception cref="IOException">A newer Tembra has written it.</exception>
    internal void BringUpToDate(int newest)
    {
        var version = Version;
        if (version > newest)
            throw new IOException("The records were written by a newer version of Tembra. Please use that one.");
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

    private void StopOn(CancellationToken cancel)
    {
        const int oftenEnough = 10_000;
        SQLitePCL.raw.sqlite3_progress_handler(
            connection.Handle,
            oftenEnough,
            _ => cancel.IsCancellationRequested ? 1 : 0,
            null
        );
    }

    private void RunScript(string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    private T Run<T>(FormattableString sql, Func<SqliteCommand, T> execute)
    {
        lock (gate)
        {
            using var command = connection.CreateCommand();
            var names = new object[sql.ArgumentCount];
            for (var i = 0; i < names.Length; i++)
                names[i] = command.Parameters.AddWithValue($"$p{i}", sql.GetArgument(i) ?? DBNull.Value).ParameterName;
            command.CommandText = string.Format(CultureInfo.InvariantCulture, sql.Format, names);
            return execute(command);
        }
    }
}
