using System.Runtime.CompilerServices;

namespace Tembra.Server.Storage;

/// <summary>The rows that have been written and are not in the journal yet, whatever statement has written them.</summary>
internal sealed class WrittenRows
{
    private readonly HashSet<(string Table, long Id)> rows = [];

    public void NoteThoseOf(SqliteFile file) =>
        SQLitePCL.raw.sqlite3_update_hook(
            file.Connection.Handle,
            (_, _, _, table, id) => rows.Add((table.utf8_to_string(), id)),
            null
        );

    /// <summary>What makes the same rows of another database what they are in this one. It has no line breaks.</summary>
    public string ToSql(SqliteFile file) => string.Join("; ", rows.Select(row => ToSql(file, row.Table, row.Id)));

    public void Clear() => rows.Clear();

    private static string ToSql(SqliteFile file, string table, long id)
    {
        var names = file.Query($"SELECT name FROM pragma_table_info({table})").Select(column => column.Text("name"));
        string[] columns = ["rowid", .. names];
        var values = string.Join(", ", columns.Select(column => $"unistr_quote({column})"));
        var row = file.First(
            FormattableStringFactory.Create(
                $"SELECT concat_ws(', ', {values}) AS content FROM {table} WHERE rowid = {id}"
            )
        );
        return row is null
            ? $"DELETE FROM {table} WHERE rowid = {id}"
            : $"INSERT OR REPLACE INTO {table} ({string.Join(", ", columns)}) VALUES ({row.Text("content")})";
    }
}
