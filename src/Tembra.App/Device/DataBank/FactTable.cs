using System.Reflection;

namespace Tembra.App.Device.DataBank;

/// <summary>A table that holds the one latest capture of some facts. Its entity's fields are its columns, in order.</summary>
/// <param name="facts">The columns between the id and the sync flag.</param>
public abstract class FactTable<TEntity>(string path, string name, string[] facts, string syncedValue = "1")
    : SqliteHelper(path, name, "id TEXT PRIMARY KEY, " + string.Join(", ", facts.Select(fact => fact + " TEXT")))
    where TEntity : class, new()
{
    private static readonly FieldInfo[] Fields = [.. typeof(TEntity).GetFields().OrderBy(field => field.MetadataToken)];

    /// <summary>Replaces the row of the entity's id in one step, so that the table is never left empty.</summary>
    public void addData(TEntity entity)
    {
        string[] columns = ["id", .. facts, "sync_done"];
        Execute(
            $"INSERT OR REPLACE INTO {TABLE_NAME} ({string.Join(", ", columns)}) VALUES ({string.Join(", ", columns.Index().Select(column => $"@{column.Index}"))})",
            [.. Fields.Take(columns.Length).Select(field => field.GetValue(entity))]
        );
    }

    public TEntity? getTheLatestEntry()
    {
        if (Query($"SELECT * FROM {TABLE_NAME} ORDER BY 1 DESC LIMIT 1") is not [var row])
            return null;

        var entity = new TEntity();
        foreach (var (field, value) in Fields.Zip(row))
            field.SetValue(entity, value);
        return entity;
    }

    public void updateAllSyncStatusToDone(string now) =>
        Execute($"UPDATE {TABLE_NAME} SET sync_done = @0, updated_on = @1", syncedValue, now);
}

public sealed class DeviceInfoTable(string path)
    : FactTable<DeviceInfoEntity>(
        path,
        "device_information",
        ["manufacturer", "part_number", "serial_number", "device_name", "os_version", "kelbo_asset_id", "device_uid"]
    );

public sealed class DeviceNetworkTable(string path)
    : FactTable<DeviceNetworkEntity>(
        path,
        "device_network",
        [
            "device_id",
            "connection_type",
            "ssid",
            "mac",
            "internal_ip",
            "external_ip",
            "subnet",
            "netspeed_up",
            "netspeed_down",
        ]
    );

public sealed class DeviceSystemInfoTable(string path)
    : FactTable<DeviceSystemInfoEntity>(
        path,
        "device_system",
        [
            "device_id",
            "processor",
            "instruction_set",
            "core_count",
            "gpu",
            "screen_size",
            "screen_resolution",
            "ram_total",
            "ram_free",
            "storage_total",
            "storage_free",
            "camera_front",
            "camera_back",
            "battery",
            "device_status",
            "up_time",
        ]
    );

public sealed class DeviceTelcoTable(string path)
    : FactTable<DeviceTelcoEntity>(
        path,
        "device_telco",
        ["device_id", "technology", "phone_number", "imei", "carrier", "sim_serial"]
    );

/// <summary>Its sent rows are marked with a blank after the 1; readers only ask whether the flag is "0".</summary>
public sealed class DeviceUserTable(string path)
    : FactTable<DeviceUserEntity>(
        path,
        "device_user",
        ["device_id", "tembra_user_email", "tembra_user_id", "name", "email", "phone_number"],
        syncedValue: "1 "
    );
