using Tembra.App.Device.DataBank;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>Captures the device's facts afresh, shows them and sends them on. It can also clear the cache.</summary>
public sealed class DeviceInfoView : DeviceView
{
    private const string Measuring = "Calculating...";

    private readonly DeviceReport report = new();
    private readonly FactCard device = new("Device", "Manufacturer", "Model", "Device name", "Serial number", "System");
    private readonly FactCard user = new("User", "Name", "Email", "Phone", "Tembra user");
    private readonly FactCard telephony = new(
        "Telephony",
        "Technology",
        "Phone number",
        "IMEI",
        "SIM serial",
        "Carrier"
    );
    private readonly FactCard network = new(
        "Network",
        "Connection",
        "Network name",
        "MAC address",
        "Subnet",
        "Internal IP",
        "External IP",
        "Upload speed",
        "Download speed"
    );
    private readonly FactCard system = new(
        "System",
        "Processor",
        "Instruction set",
        "Cores",
        "Graphics",
        "Screen size",
        "Resolution",
        "Memory",
        "Free memory",
        "Storage",
        "Free storage",
        "Front camera",
        "Back camera",
        "Battery",
        "Power",
        "Up time"
    );

    private readonly CacheClearing cache = new(
        nameof(DeviceInfoView),
        action =>
            CacheCounter.Step(
                nameof(DeviceInfoView),
                ref DataController.dataController.NO_OF_TIMES_CACHE_CLEARED_DEVICEINFO,
                action
            )
    );

    public DeviceInfoView()
        : base("Device Information", "What Tembra knows about this device.")
    {
        Header.Add(cache);
        var columns = new Grid
        {
            Columns = 3,
            Gap = Space.Medium,
            Children = [Pile(device, user), Pile(system), Pile(network, telephony)],
        };
        Add(
            new Scroller
            {
                Name = "Facts",
                Grow = 1,
                Children = [columns],
            }
        );
    }

    protected override void OnStart() => Routine.Start(Capture);

    private static Column Pile(params Element[] cards) => new() { Gap = Space.Medium, Children = cards };

    /// <summary>It belongs to no view, so what was captured is sent even when the grown-up has left.</summary>
    private async Task Capture()
    {
        await report.CaptureLocalFacts();
        var facts = await report.Read();
        if (this.IsAlive())
        {
            SetDeviceInfoTable(facts.device_information ?? new());
            SetDeviceUserInfoTable(facts.device_user ?? new());
            SetDeviceTelcoInfoTable(facts.device_telco ?? new());
            SetDeviceSystemInfoTable(facts.device_system ?? new());
            SetDeviceNetworkInfoTable(facts.device_network ?? new(), measured: false);
        }

        await report.CaptureNetwork();
        await OncallBackRecievedCalculateNetSpeed();
    }

    private async Task OncallBackRecievedCalculateNetSpeed()
    {
        var facts = await report.Read();
        if (this.IsAlive())
            SetDeviceNetworkInfoTable(facts.device_network ?? new(), measured: true);

        Settings.DebugLog("DeviceInfoView || SendDeviceInfo", Settings.DEBUG_INFO3);
        await report.SendDeviceInfo();
    }

    private void SetDeviceInfoTable(DeviceInfoEntity it) =>
        device.Show(it.manufacturer, it.part_number, it.device_name, it.serial_number, it.os_version);

    private void SetDeviceUserInfoTable(DeviceUserEntity who) =>
        user.Show(who.name, who.email, who.phone_number, who.tembra_user_email);

    private void SetDeviceTelcoInfoTable(DeviceTelcoEntity phone) =>
        telephony.Show(phone.technology, phone.phone_number, phone.imei, phone.sim_serial, phone.carrier);

    private void SetDeviceSystemInfoTable(DeviceSystemInfoEntity parts) =>
        system.Show(
            parts.processor,
            parts.instruction_set,
            parts.core_count,
            parts.gpu,
            parts.screen_size,
            parts.screen_resolution,
            parts.ram_total,
            parts.ram_free,
            parts.storage_total,
            parts.storage_free,
            parts.camera_front,
            parts.camera_back,
            parts.battery,
            parts.device_status,
            parts.up_time
        );

    private void SetDeviceNetworkInfoTable(DeviceNetworkEntity net, bool measured) =>
        network.Show(
            net.connection_type,
            net.ssid,
            net.mac,
            net.subnet,
            net.internal_ip,
            net.external_ip,
            measured ? net.netspeed_up : Measuring,
            measured ? net.netspeed_down : Measuring
        );
}
