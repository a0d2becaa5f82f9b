using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// What can be asked of a SQLite file. Every value in a statement's braces is bound as a parameter, never pasted in.
/// </summary>
public abstract class Database
{
    private protected Database() { }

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
    internal virtual void InTransaction(Action work) =>
        Use(_ =>
        {
            work();
            return true;
        });

    /// <summary>The one way to the open file.</summary>
    private protected abstract T Use<T>(Func<SqliteConnection, T> work);

    private T Run<T>(FormattableString sql, Func<SqliteCommand, T> execute) =>
        Use(connection =>
        {
            using var command = connection.CreateCommand();
            var names = new object[sql.ArgumentCount];
            for (var i = 0; i < names.Length; i++)
                names[i] = command.Parameters.AddWithValue($"$p{i}", sql.GetArgument(i) ?? DBNull.Value).ParameterName;
            command.CommandText = string.Format(CultureInfo.InvariantCulture, sql.Format, names);
            return execute(command);
        });
}
