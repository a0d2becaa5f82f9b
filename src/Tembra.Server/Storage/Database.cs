using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>The backend's SQLite file. Every value in a statement's braces is bound as a parameter, never pasted in.</summary>
public sealed class Database : IDisposable
{
    private const int Corrupt = 11;
    private const int NotADatabase = 26;

    private readonly SqliteConnection connection;
    private readonly Lock gate = new();

    private Database(SqliteConnection connection) => this.connection = connection;

    /// <summary>Counts up with every row that is written.</summary>
    internal int Changes => Number($"SELECT total_changes()");

    /// <summary>Opens the file, and makes whichever tables it lacks.</summary>
    internal static Database Open(string path)
    {
        var database = OpenAsItIs(path);
        try
        {
            // On its own: it answers with a row, and a failure after the first row of a script is never heard of.
            database.First($"PRAGMA journal_mode = WAL");
            using var schema = new StreamReader(typeof(Database).Assembly.GetManifestResourceStream("Schema.sql")!);
            using var command = database.connection.CreateCommand();
            command.CommandText = schema.ReadToEnd();
            command.ExecuteNonQuery();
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

    /// <summary>Reads the whole file.</summary>
    internal static Condition Examine(string path)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 })
            return Condition.Blank;

        using var database = OpenAsItIs(path);
        try
        {
            return database.First($"PRAGMA quick_check(1)")!.Text("quick_check") != "ok" ? Condition.Damaged
                : !database.Exists($"SELECT 1 FROM sqlite_schema WHERE name = 'users'") ? Condition.Blank
                : database.Exists($"SELECT 1 FROM users") ? Condition.Sound
                : Condition.Blank;
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NotADatabase)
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
