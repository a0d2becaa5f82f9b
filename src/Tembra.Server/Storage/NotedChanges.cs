namespace Tembra.Server.Storage;

/// <summary>
/// Has SQLite note each change of a row, whatever statement makes it, as SQL that makes it again. Only the columns that
/// change are noted: the others may have been damaged unseen, and a copy still has them as they were.
/// </summary>
internal static class NotedChanges
{
    public static void Begin(SqliteFile file)
    {
        // Names and photos have no business in the system's folder for temporary files.
        file.Execute($"PRAGMA temp_store = MEMORY");
        BeginCount(file);
        file.Execute($"CREATE TEMP TABLE changes (sql TEXT)");
        var columns = file.Query(
            $"""
            SELECT tables.name AS owner, columns.name
            FROM pragma_table_list AS tables JOIN pragma_table_info(tables.name) AS columns
            WHERE tables.schema = 'main' AND tables.type = 'table' AND NOT wr AND tables.name NOT LIKE 'sqlite_%'
            """
        );
        var triggers = columns.GroupBy(column => column.Text("owner"), column => Name(column.Text("name")));
        file.RunScript(string.Concat(triggers.Select(table => TriggersOn(Name(table.Key), ["rowid", .. table]))));
    }

    /// <summary>Ends the notes of a transaction.</summary>
    /// <returns>The next line of the journal, and its number; null when nothing has been changed.</returns>
    public static (int Number, string Sql)? Take(SqliteFile file)
    {
        // A row that has been given the values that it had leaves an empty note.
        if (!file.Exists($"SELECT 1 FROM changes WHERE sql IS NOT NULL"))
            return null;
        var number = file.Number($"UPDATE journal SET line = line + 1 RETURNING line");
        var changes = file.Query($"SELECT sql FROM changes WHERE sql IS NOT NULL ORDER BY rowid");
        file.Execute($"DELETE FROM changes");
        return (number, string.Join("; ", changes.Select(change => change.Text("sql"))));
    }

    /// <summary>Has the file hold the number of its last line, which each line sets.</summary>
    /// <returns>That number; 0 if an earlier version of Tembra has made the file.</returns>
    public static int BeginCount(SqliteFile file)
    {
        file.Execute($"CREATE TABLE IF NOT EXISTS journal (line INTEGER NOT NULL)");
        // In an earlier version's file this counts as a change, so it is copied at once.
        file.Execute($"INSERT INTO journal SELECT 0 WHERE NOT EXISTS (SELECT 1 FROM journal)");
        return file.Number($"SELECT line FROM journal");
    }

    private static string TriggersOn(string table, IReadOnlyList<string> columns)
    {
        var values = columns.Select(column => $"unistr_quote(new.{column})");
        var changes = columns.Select(column =>
            $"iif(new.{column} IS old.{column} COLLATE BINARY, NULL, {Text(column + " = ")} || unistr_quote(new.{column}))"
        );
        var insert = Text($"INSERT OR REPLACE INTO {table} ({string.Join(", ", columns)}) VALUES (");
        var update = Text($"UPDATE OR IGNORE {table} SET ");
        var row = $"{Text(" WHERE rowid = ")} || old.rowid";
        return Trigger("INSERT", $"{insert} || {List(values)} || ')'")
            + Trigger("UPDATE", $"{update} || nullif({List(changes)}, '') || {row}")
            + Trigger("DELETE", $"{Text($"DELETE FROM {table}")} || {row}");

        static string List(IEnumerable<string> values) => $"concat_ws(', ', {string.Join(", ", values)})";

        string Trigger(string change, string note) =>
            $"""
                CREATE TEMP TRIGGER {Name(change + table)} AFTER {change} ON {table} BEGIN
                    INSERT INTO changes VALUES ({note});
                END;

                """;
    }

    private static string Name(string name) => $"\"{name.Replace("\"", "\"\"")}\"";

    private static string Text(string text) => $"'{text.Replace("'", "''")}'";
}
