using Tembra.App.Device.DataBank;

namespace Tembra.App.Device.Capture;

/// <summary>Which device this is: maker, model, name, serial number and system.</summary>
public sealed class DeviceInfoService() : FactService<DeviceInfoEntity>(path => new DeviceInfoTable(path))
{
    private const string OwnTabletSerials = "740K31";

    public async Task CaptureAndSaveDeviceInfo()
    {
        var device = DeviceFacts.Current;
        var maker = await Ask(hardware => hardware.Manufacturer);
        var serial = device.IsAndroid ? CommonUtils.GetDeviceSerialNumber() : device.HardwareSerial;
        if (serial.Contains("unknown", StringComparison.OrdinalIgnoreCase))
            serial = "";

        var entity = new DeviceInfoEntity
        {
            manufacturer = serial.StartsWith(OwnTabletSerials, StringComparison.Ordinal) ? "Kelbo" : maker,
            part_number = device.Model,
            serial_number = serial,
            device_name = device.Name,
            os_version = SystemOf(device),
        };
        await SaveToDB(WithCurrentIds(entity));
    }

    public async Task<DeviceInfoEntity?> GetDeviceInfoFromDB() =>
        await Latest() is { } stored ? WithCurrentIds(stored) : null;

    private static string SystemOf(DeviceFacts device) =>
        device.IsAndroid ? device.OperatingSystem.Split('/')[0]
        : OperatingSystem.IsWindows()
            ? $"{device.OperatingSystem.Split('(')[0].Trim()} - {Environment.OSVersion.Version.Build}"
        : device.OperatingSystem;

    private static DeviceInfoEntity WithCurrentIds(DeviceInfoEntity entity)
    {
        entity.kelbo_asset_id = CommonUtils.GetDeviceSerialNumber();
        entity.device_uid = DeviceFacts.UniqueId;
        return entity;
    }
}
