using Microsoft.Data.Sqlite;

namespace Tembra.App.Device.DataBank;

internal static class DatabaseHelper
{
    /// <summary>Binds a value to a name that begins with "@". Null becomes the database's NULL.</summary>
    public static void AddParameter(SqliteCommand command, string name, object? value) =>
        command.Parameters.AddWithValue(name, value ?? DBNull.Value);
}
