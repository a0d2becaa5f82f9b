using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// Finds in a damaged database what has been added since its last copy. Only what lies in the damaged parts is lost, and
/// not what is reached through them.
/// </summary>
internal static class Salvage
{
    /// <summary>
    /// The results, what they refer to, and who is signed in. What others refer to comes first. So the users come twice: a
    /// class refers to its teacher, and a child to the class.
    /// </summary>
    private static readonly string[] Tables =
    [
        "schools",
        "users",
        "classrooms",
        "users",
        "pictures",
        "tokens",
        "sessions",
    ];

    /// <summary>Adds each row that the restored database lacks. Those that it has stay as they are.</summary>
    /// <param name="copy">What the database was restored from: it has the same rows on the same pages.</param>
    public static void AddNewRows(DamagedPages damaged, string copy, SqliteFile restored)
    {
        var changed = ChangedPages(damaged, copy);
        var rows = new LooseRows(damaged);
        restored.InTransaction(() =>
        {
            foreach (var table in Tables)
            {
                var columns = restored.Query($"SELECT name, type FROM pragma_table_info({table})");
                var types = columns.ConvertAll(column => column.Text("type"));
                var names = columns.ConvertAll(column => column.Text("name"));
                Add(changed.SelectMany(page => rows.On(page, types)), table, names, restored.Connection);
            }

            // A new adult's password stays behind. This lets them ask for another.
            restored.Execute(
                $"""
                INSERT INTO credentials (user_id, password_hash)
                SELECT id, '' FROM users WHERE email <> '' AND id NOT IN (SELECT user_id FROM credentials)
                """
            );
        });
    }

    private static void Add(IEnumerable<object?[]> rows, string table, List<string> columns, SqliteConnection restored)
    {
        using var adding = restored.CreateCommand();
        foreach (var row in rows)
        {
            if (adding.Parameters.Count != row.Length)
                Prepare(adding, table, columns[..row.Length]);
            for (var column = 0; column < row.Length; column++)
                adding.Parameters[column].Value = row[column] ?? DBNull.Value;
            try
            {
                adding.ExecuteNonQuery();
            }
            catch (SqliteException error) when (error.SqliteErrorCode == Database.Constraint)
            {
                // It refers to something that is gone.
            }
        }
    }

    /// <summary>A column that is newer than the row gets its default.</summary>
    private static void Prepare(SqliteCommand adding, string table, List<string> columns)
    {
        var places = columns.Select((_, place) => $"$p{place}").ToList();
        adding.CommandText =
            $"INSERT OR IGNORE INTO {table} ({string.Join(", ", columns)}) VALUES ({string.Join(", ", places)})";
        adding.Parameters.Clear();
        foreach (var place in places)
            adding.Parameters.AddWithValue(place, null);
    }

    private static List<int> ChangedPages(DamagedPages damaged, string copy)
    {
        using var file = File.OpenHandle(copy);
        var (page, old) = (new byte[DamagedPages.Size], new byte[DamagedPages.Size]);
        List<int> changed = [];
        foreach (var number in damaged.Numbers)
            if (
                damaged.TryRead(number, page)
                && LooseRows.AreOn(page)
                && (RandomAccess.Read(file, old, (number - 1L) * page.Length) < page.Length || !page.SequenceEqual(old))
            )
                changed.Add(number);
        return changed;
    }
}
