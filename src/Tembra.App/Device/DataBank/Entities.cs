namespace Tembra.App.Device.DataBank;

// One row of each table, which is also its JSON in an upload.
// The sync flag is "0" until the backend has confirmed the row.

public sealed class DeviceInfoEntity
{
    public string _id = "1";
    public string manufacturer = "";
    public string part_number = "";
    public string serial_number = "";
    public string device_name = "";
    public string os_version = "";
    public string kelbo_asset_id = "";
    public string device_uid = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}

public sealed class DeviceNetworkEntity
{
    public string _id = "1";
    public string _deviceId = "1";
    public string connection_type = "";
    public string ssid = "";
    public string mac = "";
    public string internal_ip = "";
    public string external_ip = "";
    public string subnet = "";
    public string netspeed_up = "";
    public string netspeed_down = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}

public sealed class DeviceSystemInfoEntity
{
    public string _id = "1";
    public string _deviceId = "1";
    public string processor = "";
    public string instruction_set = "";
    public string core_count = "";
    public string gpu = "";
    public string screen_size = "";
    public string screen_resolution = "";
    public string ram_total = "";
    public string ram_free = "";
    public string storage_total = "";
    public string storage_free = "";
    public string camera_front = "";
    public string camera_back = "";
    public string battery = "";
    public string device_status = "";
    public string up_time = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}

public sealed class DeviceTelcoEntity
{
    public string _id = "1";
    public string _deviceId = "1";
    public string technology = "";
    public string phone_number = "";
    public string imei = "";
    public string carrier = "";
    public string sim_serial = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}

public sealed class DeviceUserEntity
{
    public string _id = "1";
    public string _deviceId = "1";
    public string tembra_user_email = "";
    public string _tembraUserId = "";
    public string name = "";
    public string email = "";
    public string phone_number = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}

public sealed class DeviceLogsEntity
{
    public int event_id = DeviceLogsTable.SeedId;
    public string device_uid = "";
    public string date = "";
    public string time = "";
    public string type = "";
    public string event_desc = "";
    public string _syncDone = "0";
    public string _dateCreated = "";
    public string _dateUpdated = "";
}
