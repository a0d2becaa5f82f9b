using System.Reflection;
using System.Text.RegularExpressions;

namespace Tembra.App.Device.DataBank;

/// <summary>A table that holds the one latest capture of some facts. Each of its entity's fields is a column.</summary>
public abstract class FactTable<TEntity>(string path, string name, string syncedValue = "1")
    : SqliteHelper(path, name, "id TEXT PRIMARY KEY, " + string.Join(", ", Facts.Select(fact => fact + " TEXT")))
    where TEntity : class, new()
{
    /// <summary>The columns that every table has. The database itself fills the last two.</summary>
    private static readonly string[] Common = ["id", "sync_done", "created_on", "updated_on"];

    private static readonly Dictionary<string, FieldInfo> Fields = typeof(TEntity)
        .GetFields()
        .OrderBy(field => field.MetadataToken)
        .ToDictionary(FactColumns.NameOf);

    private static IEnumerable<string> Facts => Fields.Keys.Except(Common);

    /// <summary>Replaces the row of the entity's id in one step, so that the table is never left empty.</summary>
    public void addData(TEntity entity)
    {
        List<string> columns = ["id", .. Facts, "sync_done"];
        Execute(
            $"INSERT OR REPLACE INTO {TABLE_NAME} ({string.Join(", ", columns)}) VALUES ({string.Join(", ", columns.Index().Select(column => $"@{column.Index}"))})",
            [.. columns.Select(column => Fields[column].GetValue(entity))]
        );
    }

    public TEntity? getTheLatestEntry()
    {
        if (
            Query($"SELECT {string.Join(", ", Fields.Keys)} FROM {TABLE_NAME} ORDER BY id DESC LIMIT 1")
            is not [var row]
        )
            return null;

        var entity = new TEntity();
        foreach (var (field, value) in Fields.Values.Zip(row))
            field.SetValue(entity, value);
        return entity;
    }

    public void updateAllSyncStatusToDone(string now) =>
        Execute($"UPDATE {TABLE_NAME} SET sync_done = @0, updated_on = @1", syncedValue, now);
}

public sealed class DeviceInfoTable(string path) : FactTable<DeviceInfoEntity>(path, "device_information");

public sealed class DeviceNetworkTable(string path) : FactTable<DeviceNetworkEntity>(path, "device_network");

public sealed class DeviceSystemInfoTable(string path) : FactTable<DeviceSystemInfoEntity>(path, "device_system");

public sealed class DeviceTelcoTable(string path) : FactTable<DeviceTelcoEntity>(path, "device_telco");

/// <summary>Its sent rows are marked with a blank after the 1; readers only ask whether the flag is "0".</summary>
public sealed class DeviceUserTable(string path) : FactTable<DeviceUserEntity>(path, "device_user", syncedValue: "1 ");

internal static partial class FactColumns
{
    /// <summary>Most fields are named as their columns are. The others are written like "_deviceId".</summary>
    public static string NameOf(FieldInfo field) =>
        field.Name switch
        {
            nameof(DeviceInfoEntity._dateCreated) => "created_on",
            nameof(DeviceInfoEntity._dateUpdated) => "updated_on",
            ['_', .. var name] => Capital().Replace(name, letter => "_" + letter.Value.ToLowerInvariant()),
            var name => name,
        };

    [GeneratedRegex("[A-Z]")]
    private static partial Regex Capital();
}
