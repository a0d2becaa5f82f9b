using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>
/// One row of a query by column name. It serialises as a JSON object, with BOOLEAN columns as true or false.
/// </summary>
public sealed class Row : Dictionary<string, object?>
{
    private Row(int size)
        : base(size) { }

    public int Int(string column) => Convert.ToInt32(this[column]);

    public bool Flag(string column) => Convert.ToBoolean(this[column]);

    public string Text(string column) => this[column] as string ?? "";

    /// <summary>Every row that is left.</summary>
    internal static List<Row> ReadAll(SqliteDataReader reader)
    {
        var rows = new List<Row>();
        (string Name, bool IsFlag)[]? columns = null;
        while (reader.Read())
        {
            columns ??= Columns(reader);
            var row = new Row(columns.Length);
            for (var place = 0; place < columns.Length; place++)
                row[columns[place].Name] = reader.GetValue(place) switch
                {
                    DBNull => null,
                    long number when columns[place].IsFlag => number != 0,
                    var value => value,
                };
            rows.Add(row);
        }
        return rows;
    }

    private static (string Name, bool IsFlag)[] Columns(SqliteDataReader reader) =>
        [
            .. Enumerable
                .Range(0, reader.FieldCount)
                .Select(place => (reader.GetName(place), reader.GetDataTypeName(place) == "BOOLEAN")),
        ];
}
