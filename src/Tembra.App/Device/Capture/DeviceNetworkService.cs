using System.Net;
using System.Text.RegularExpressions;
using Tembra.App.Device.DataBank;
using Tembra.Engine.Net;

namespace Tembra.App.Device.Capture;

/// <summary>How the device is connected, and how fast.</summary>
public sealed partial class DeviceNetworkService()
    : FactService<DeviceNetworkEntity>(path => new DeviceNetworkTable(path))
{
    /// <summary>Ends with the row written, also when the speed test gets no answer.</summary>
    public async Task CaptureAndSaveNeworkInfo()
    {
        var network = await Ask(hardware => hardware.ReadNetwork());
        var entity = new DeviceNetworkEntity();
        if (network.Kind != NetworkKind.None)
        {
            entity.connection_type =
                network.Kind == NetworkKind.Wired && !DeviceFacts.Current.IsAndroid ? "Wired" : "Wireless";
            if (network.Kind != NetworkKind.Carrier)
            {
                entity.ssid = network.Name;
                entity.mac = TwelveHexDigits().IsMatch(network.HardwareAddress)
                    ? string.Join('-', network.HardwareAddress.Chunk(2).Select(pair => new string(pair)))
                    : network.HardwareAddress;
                entity.internal_ip = network.Address;
                entity.subnet = network.Mask is "" ? ReturnSubnetmask(network.Address) : network.Mask;
                entity.external_ip = await ExternalAddress();
            }

            (entity.netspeed_up, entity.netspeed_down) = await SpeedTest.Run();
        }

        await SaveToDB(entity);
    }

    public Task<DeviceNetworkEntity?> GetDeviceNetworkInfoFromDB() => Latest();

    /// <summary>The mask of the address's class, for a device that does not tell its own.</summary>
    private static string ReturnSubnetmask(string address) =>
        !IPAddress.TryParse(address, out var parsed)
            ? ""
            : parsed.GetAddressBytes()[0] switch
            {
                < 128 => "255.0.0.0",
                < 192 => "255.255.0.0",
                < 224 => "255.255.255.0",
                _ => "0.0.0.0",
            };

    private static async Task<string> ExternalAddress()
    {
        var echo = await Http.Send(
            WebCall.Download(Constants.ip_config_web_url) with
            {
                TimeoutSeconds = Constants.reqTimeOut_webOps,
            }
        );
        return IPAddress.TryParse(echo.Text.Trim(), out var address) ? address.ToString() : "";
    }

    [GeneratedRegex("^[A-Fa-f0-9]{12}$")]
    private static partial Regex TwelveHexDigits();
}
