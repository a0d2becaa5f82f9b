using System.Text.RegularExpressions;
using Microsoft.Data.Sqlite;

namespace Tembra.App.Device.DataBank;

/// <summary>
/// One table of the device database, with a connection of its own. Values are always bound, never pasted in.
/// </summary>
public abstract partial class SqliteHelper : IDisposable
{
    private readonly SqliteConnection db_connection;

    /// <summary>Opens the database and makes sure that the table exists.</summary>
    protected SqliteHelper(string path, string tableName, string columns)
    {
        TABLE_NAME = IsValidTableName(tableName) ? tableName : throw new ArgumentException("Invalid table name.");
        db_connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString()
        );
        try
        {
            db_connection.Open();
            // What is deleted here can name somebody, so it must not stay readable in the file.
            Execute("PRAGMA secure_delete = ON");
            Execute(
                $"CREATE TABLE IF NOT EXISTS {tableName} ( {columns}, sync_done TEXT, "
                    + "created_on DATETIME DEFAULT CURRENT_TIMESTAMP, updated_on DATETIME DEFAULT CURRENT_TIMESTAMP )"
            );
        }
        catch
        {
            db_connection.Dispose();
            throw;
        }
    }

    protected string TABLE_NAME { get; }

    public void Dispose() => db_connection.Dispose();

    /// <summary>Runs a statement whose parameters are named @0, @1 and so on.</summary>
    protected void Execute(string sql, params object?[] values)
    {
        using var command = getDbCommand(sql, values);
        command.ExecuteNonQuery();
    }

    /// <summary>The rows of a query, with every column as text.</summary>
    protected List<string[]> Query(string sql, params object?[] values)
    {
        using var command = getDbCommand(sql, values);
        using var reader = command.ExecuteReader();
        List<string[]> rows = [];
        while (reader.Read())
            rows.Add([
                .. Enumerable.Range(0, reader.FieldCount).Select(i => reader.IsDBNull(i) ? "" : reader.GetString(i)),
            ]);
        return rows;
    }

    protected void InTransaction(Action work)
    {
        using var transaction = db_connection.BeginTransaction();
        work();
        transaction.Commit();
    }

    private SqliteCommand getDbCommand(string sql, object?[] values)
    {
        var command = db_connection.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
            DatabaseHelper.AddParameter(command, $"@{i}", values[i]);
        return command;
    }

    private static bool IsValidTableName(string tableName) => PlainName().IsMatch(tableName);

    [GeneratedRegex(@"\A[a-zA-Z0-9_]{1,100}\z")]
    private static partial Regex PlainName();
}
