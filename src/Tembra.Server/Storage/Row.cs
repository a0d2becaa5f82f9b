using Microsoft.Data.Sqlite;

namespace Tembra.Server.Storage;

/// <summary>One row of a query by column name. It serialises as a JSON object, with BOOLEAN columns as true or false.</summary>
public sealed class Row : Dictionary<string, object?>
{
    internal Row(SqliteDataReader reader)
    {
        for (var i = 0; i < reader.FieldCount; i++)
        {
            this[reader.GetName(i)] =
                reader.IsDBNull(i) ? null
                : reader.GetDataTypeName(i) == "BOOLEAN" ? reader.GetBoolean(i)
                : reader.GetValue(i);
        }
    }

    public int Int(string column) => Convert.ToInt32(this[column]);

    public bool Flag(string column) => Convert.ToBoolean(this[column]);

    public string Text(string column) => this[column] as string ?? "";
}
