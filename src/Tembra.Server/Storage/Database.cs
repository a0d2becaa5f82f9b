using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>The backend's SQLite file. Every value in a statement's braces is bound as a parameter, never pasted in.</summary>
public sealed class Database : IDisposable
{
    private readonly SqliteConnection connection;
    private readonly Lock gate = new();

    private Database(SqliteConnection connection) => this.connection = connection;

    internal static Database Open(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString()
        );
        connection.Open();

        using var schema = new StreamReader(typeof(Database).Assembly.GetManifestResourceStream("Schema.sql")!);
        using var command = connection.CreateCommand();
        command.CommandText = schema.ReadToEnd();
        command.ExecuteNonQuery();
        return new Database(connection);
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
            using var transaction = connection.BeginTransaction();
            work();
            transaction.Commit();
        }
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
