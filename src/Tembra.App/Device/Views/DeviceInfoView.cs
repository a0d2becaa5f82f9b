using Tembra.App.Device.DataBank;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>Captures the device's facts afresh, shows them and sends them on. It can also clear the cache.</summary>
public sealed class DeviceInfoView : DeviceView
{
    private const string Measuring = "Calculating...";

    private readonly DeviceReport report = new();
    private readonly FactCard<DeviceInfoEntity> device = new(
        "Device",
        ("Manufacturer", it => it.manufacturer),
        ("Model", it => it.part_number),
        ("Device name", it => it.device_name),
        ("Serial number", it => it.serial_number),
        ("System", it => it.os_version)
    );
    private readonly FactCard<DeviceUserEntity> user = new(
        "User",
        ("Name", who => who.name),
        ("Email", who => who.email),
        ("Phone", who => who.phone_number),
        ("Tembra user", who => who.tembra_user_email)
    );
    private readonly FactCard<DeviceTelcoEntity> telephony = new(
        "Telephony",
        ("Technology", phone => phone.technology),
        ("Phone number", phone => phone.phone_number),
        ("IMEI", phone => phone.imei),
        ("SIM serial", phone => phone.sim_serial),
        ("Carrier", phone => phone.carrier)
    );
    private readonly FactCard<DeviceNetworkEntity> network = new(
        "Network",
        ("Connection", net => net.connection_type),
        ("Network name", net => net.ssid),
        ("MAC address", net => net.mac),
        ("Subnet", net => net.subnet),
        ("Internal IP", net => net.internal_ip),
        ("External IP", net => net.external_ip),
        ("Upload speed", net => net.netspeed_up),
        ("Download speed", net => net.netspeed_down)
    );
    private readonly FactCard<DeviceSystemInfoEntity> system = new(
        "System",
        ("Processor", parts => parts.processor),
        ("Instruction set", parts => parts.instruction_set),
        ("Cores", parts => parts.core_count),
        ("Graphics", parts => parts.gpu),
        ("Screen size", parts => parts.screen_size),
        ("Resolution", parts => parts.screen_resolution),
        ("Memory", parts => parts.ram_total),
        ("Free memory", parts => parts.ram_free),
        ("Storage", parts => parts.storage_total),
        ("Free storage", parts => parts.storage_free),
        ("Front camera", parts => parts.camera_front),
        ("Back camera", parts => parts.camera_back),
        ("Battery", parts => parts.battery),
        ("Power", parts => parts.device_status),
        ("Up time", parts => parts.up_time)
    );

    private readonly CacheClearing cache = new(
        nameof(DeviceInfoView),
        action =>
            CacheCounter.Step(nameof(DeviceInfoView), ref dataController.NO_OF_TIMES_CACHE_CLEARED_DEVICEINFO, action)
    );

    public DeviceInfoView()
        : base("Device Information", "What Tembra knows about this device.")
    {
        Header.Add(cache);
        (Padding, Gap) = (Padding with { Left = Space.Medium, Right = Space.Medium }, Space.Small);
        Header.Padding = new(TeacherPage.Left - Space.Medium, 0, Space.Medium, 0);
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
            device.Show(facts.device_information ?? new());
            user.Show(facts.device_user ?? new());
            telephony.Show(facts.device_telco ?? new());
            system.Show(facts.device_system ?? new());

            var earlier = facts.device_network ?? new();
            earlier.netspeed_up = earlier.netspeed_down = Measuring;
            network.Show(earlier);
        }

        await report.CaptureNetwork();
        await OncallBackRecievedCalculateNetSpeed();
    }

    private async Task OncallBackRecievedCalculateNetSpeed()
    {
        var facts = await report.Read();
        if (this.IsAlive())
            network.Show(facts.device_network ?? new());

        Settings.DebugLog("DeviceInfoView || SendDeviceInfo");
        await report.SendDeviceInfo();
    }
}
