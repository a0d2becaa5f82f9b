using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>The backend's SQLite file. Every value in a statement's braces is bound as a parameter, never pasted in.</summary>
public sealed class Database : IDisposable
{
    internal const int Constraint = 19;

    /// <summary>More steps than there will ever be.</summary>
    private const int GarbledVersion = 100;

    /// <summary>The scripts that make the tables, and later change them. A file's version is how many it has been through.</summary>
    private static readonly string[] Steps = ["Schema.sql", "NamedTeachers.sql"];

    private readonly SqliteConnection connection;
    private readonly Lock gate = new();

    private Database(SqliteConnection connection) => this.connection = connection;

    /// <summary>Counts up with every row that is written.</summary>
    internal int Changes => Number($"SELECT total_changes()");

    /// <summary>A garbled header can forbid every change, or look like that of a much newer Tembra.</summary>
    private bool HasSoundHeader =>
        SQLitePCL.raw.sqlite3_db_readonly(connection.Handle, "main") == 0
        && Number($"PRAGMA user_version") is >= 0 and < GarbledVersion;

    /// <summary>With one wrong letter in how a table is described, nobody can sign in. Somebody's own tables do no harm.</summary>
    private bool HasSoundTables
    {
        get
        {
            var version = Number($"PRAGMA user_version");
            if (version is 0 || version > Steps.Length)
                return true;
            using var model = OpenAsItIs(":memory:");
            model.BringUpToDate(version);
            return !model.Tables.Except(Tables).Any();
        }
    }

    private IEnumerable<string> Tables =>
        Query($"SELECT concat(type, name, tbl_name, sql) AS text FROM sqlite_schema")
            .Select(table => table.Text("text"));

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

    /// <summary>Reads the whole file, and follows every index and reference: an account is found through one, its school by the other.</summary>
    internal static Condition Examine(string path)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 })
            return Condition.Blank;

        try
        {
            using var database = OpenAsItIs(path);
            return database.First($"PRAGMA integrity_check(1)")!.Text("integrity_check") != "ok" ? Condition.Damaged
                : !database.HasSoundHeader || !database.HasSoundTables ? Condition.Damaged
                : database.Exists($"PRAGMA foreign_key_check") ? Condition.Damaged
                : !database.Exists($"SELECT 1 FROM sqlite_schema WHERE name = 'users'") ? Condition.Blank
                : database.Exists($"SELECT 1 FROM users") ? Condition.Sound
                : Condition.Blank;
        }
        catch (SqliteException error) when (IsDamage(error))
        {
            return Condition.Damaged;
        }
    }

    /// <summary>Runs a statement and tells how many rows it changed.</summary>
    public int Execute(FormattableString sql) => Run(sql, command => command.ExecuteNonQuery());

    public List<Row> Query(FormattableString sql) =>
        Run(
            sql,
            command =>
            {
                using var reader = command.ExecuteReader();
                var rows = new List<Row>();
                while (reader.Read())
                    rows.Add(new Row(reader));
                return rows;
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

    /// <summary>Writes the whole content into another file, which SQLite keeps consistent, and needs no log beside it.</summary>
    internal void CopyTo(string path)
    {
        using var copy = OpenAsItIs(path);
        connection.BackupDatabase(copy.connection);
        copy.First($"PRAGMA journal_mode = DELETE");
    }

    public void Dispose()
    {
        lock (gate)
            connection.Dispose();
    }

    /// <summary>The file's content makes no sense, or the disk can no longer read it.</summary>
    private static bool IsDamage(SqliteException error)
    {
        const int unsupported = 1;
        const int corrupt = 11;
        const int notADatabase = 26;
        const int unreadable = 8458;
        return error.SqliteErrorCode is unsupported or corrupt or notADatabase
            || error.SqliteExtendedErrorCode == unreadable;
    }

    private void BringUpToDate(int newest)
    {
        var version = Number($"PRAGMA user_version");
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
