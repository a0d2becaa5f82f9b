using Tembra.App.Device.DataBank;

namespace Tembra.App.Device.Capture;

/// <summary>The mobile network's facts, on a device that has any.</summary>
public sealed class DeviceTelcoService() : FactService<DeviceTelcoEntity>(path => new DeviceTelcoTable(path))
{
    public async Task CaptureAndSaveTelcoInfo()
    {
        var phone = await Ask(hardware => hardware.ReadTelephony());
        var onLocalNetwork =
            DeviceFacts.Current.IsAndroid
            && await Ask(hardware => hardware.ReadNetwork().Kind is NetworkKind.Wired or NetworkKind.WiFi);
        await SaveToDB(
            new DeviceTelcoEntity
            {
                technology = onLocalNetwork ? "WIFI" : phone.Technology,
                phone_number = phone.PhoneNumber,
                imei = phone.Imei,
                carrier = phone.Carrier,
                sim_serial = phone.SimSerial,
            }
        );
    }

    public Task<DeviceTelcoEntity?> GetDeviceTelcoInfoFromDB() => Latest();
}
