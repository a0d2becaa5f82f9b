/*
 * Answers from the registry on Windows and from the kernel's files under /proc and /sys on Linux,
 * reading them again at each call. Registered gives null, and Lines an empty array, when a source
 * is missing, which lets the chains of fallbacks move on to the next one. ReadSystem lays its own
 * figures over those that Peripherals supplies.
 */
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Tembra.Hosting;

/// <summary>What this computer really has. A computer has no telephony.</summary>
/// <param name="dataFolder">Storage is that of the drive which holds it.</param>
public sealed class ComputerHardware(string dataFolder) : IHardware
{
    private const long BytesPerKilobyte = 1024;
    private const string HardwareKey = @"HARDWARE\DESCRIPTION\System\";
    private const string WindowsKey = @"SOFTWARE\Microsoft\Windows NT\CurrentVersion";

    /// <summary>What only the window's side can see: display, graphics and battery.</summary>
    public Func<SystemFacts> Peripherals { get; init; } = () => new();

    public string Manufacturer =>
        Registered(HardwareKey + "BIOS", "SystemManufacturer")
        ?? Lines("/sys/class/dmi/id/sys_vendor").FirstOrDefault("");

    /// <summary>This computer's model and name, unless the settings name others.</summary>
    public static DeviceFacts Identity(HostSettings settings)
    {
        var usual = new DeviceFacts();
        // Stays null when neither source has a model, unlike Manufacturer, which ends in an empty
        // text; only null lets the usual model through below.
        var model =
            Registered(HardwareKey + "BIOS", "SystemProductName")
            ?? Lines("/sys/class/dmi/id/product_name").FirstOrDefault();
        return usual with
        {
            Model = settings.deviceModel is "" ? model ?? usual.Model : settings.deviceModel,
            Name = settings.deviceName is "" ? usual.Name : settings.deviceName,
            OperatingSystem = NameOfWindows() ?? usual.OperatingSystem,
        };
    }

    public SystemFacts ReadSystem()
    {
        // On Windows the folder's path must begin with a drive letter, since DriveInfo takes the
        // drive from its root and refuses a network share.
        var drive = new DriveInfo(dataFolder);
        // Either figure may be null, and each is then replaced on its own by the runtime's figure
        // below.
        var (memory, freeMemory) = OperatingSystem.IsWindows()
            ? WindowsMemory.Read()
            : (Memory("MemTotal"), Memory("MemAvailable"));
        return Peripherals() with
        {
            Processor =
                Registered(HardwareKey + @"CentralProcessor\0", "ProcessorNameString")
                ?? Entry("/proc/cpuinfo", "model name"),
            Architecture = RuntimeInformation.ProcessArchitecture.ToString(),
            Cores = Environment.ProcessorCount,
            MemoryBytes = memory ?? GC.GetGCMemoryInfo().TotalAvailableMemoryBytes,
            FreeMemoryBytes = freeMemory ?? FreeMemoryAtLastCollection(),
            StorageBytes = drive.TotalSize,
            FreeStorageBytes = drive.AvailableFreeSpace,
            UpTime = TimeSpan.FromMilliseconds(Environment.TickCount64),
        };
    }

    /// <summary>Describes the connection that leads outwards, or else any that is up.</summary>
    public NetworkFacts ReadNetwork()
    {
        // Yields one row per IPv4 address, so an adapter without one drops out. False sorts before
        // true: a virtual adapter with 0 gateways (true) comes after a wireless one with 1
        // (false), whichever was listed first.
        var connections =
            from adapter in NetworkInterface.GetAllNetworkInterfaces()
            where
                adapter
                    is {
                        // Loopback is up even on a computer that is offline, and would otherwise
                        // be reported as its connection.
                        OperationalStatus: OperationalStatus.Up,
                        NetworkInterfaceType: not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel)
                    }
            let properties = adapter.GetIPProperties()
            from address in properties.UnicastAddresses
            where address.Address.AddressFamily == AddressFamily.InterNetwork
            orderby properties.GatewayAddresses.Count == 0
            select new NetworkFacts(
                IsWireless(adapter) ? NetworkKind.WiFi : NetworkKind.Wired,
                HardwareAddress: adapter.GetPhysicalAddress().ToString(),
                Address: address.Address.ToString(),
                Mask: address.IPv4Mask.ToString()
            );
        return connections.FirstOrDefault(new NetworkFacts(NetworkKind.None));
    }

    public TelephonyFacts ReadTelephony() => new();

    public AccountFacts ReadAccount() => new(Environment.UserName);

    /// <summary>Linux calls every such adapter an Ethernet one, and tells them apart only here.</summary>
    private static bool IsWireless(NetworkInterface adapter) =>
        adapter.NetworkInterfaceType == NetworkInterfaceType.Wireless80211
        || Directory.Exists($"/sys/class/net/{adapter.Name}/phy80211");

    /// <summary>
    /// The runtime notes the memory load when it collects, so this is as old as the last
    /// collection. Without a noted load the answer is 0, as the subtraction would call all memory
    /// free.
    /// </summary>
    private static long FreeMemoryAtLastCollection() =>
        GC.GetGCMemoryInfo() is { MemoryLoadBytes: > 0 } memory
            ? memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes
            : 0;

    /// <summary>
    /// The kernel writes a line such as "MemTotal: 16384 kB". Entry cuts it to "16384 kB", the
    /// split leaves "16384", and the result is 16,777,216 bytes. A missing line gives an empty
    /// text, which does not parse, and so null.
    /// </summary>
    private static long? Memory(string name) =>
        long.TryParse(Entry("/proc/meminfo", name).Split(' ')[0], out var kilobytes)
            ? kilobytes * BytesPerKilobyte
            : null;

    /// <summary>Such as "Windows 11 Pro". Windows 11 has itself registered as the version before.</summary>
    private static string? NameOfWindows()
    {
        var name = Registered(WindowsKey, "ProductName");
        // Windows 11 begins at build 22000: "Windows 10 Pro" becomes "Windows 11 Pro" on build
        // 22631 and stays as it is on 19045. A name without "Windows 10" in it passes unchanged.
        return OperatingSystem.IsWindowsVersionAtLeast(10, 0, 22000) ? name?.Replace("Windows 10", "Windows 11") : name;
    }

    /// <summary>
    /// The registry exists only on Windows and throws elsewhere, hence the test first. A missing
    /// key, a missing value and one that is not text all give null.
    /// </summary>
    private static string? Registered(string key, string name) =>
        OperatingSystem.IsWindows() ? Registry.GetValue($@"HKEY_LOCAL_MACHINE\{key}", name, null) as string : null;

    /// <summary>The value of a "name: value" line of one of the kernel's files.</summary>
    private static string Entry(string path, string name) =>
        Lines(path).FirstOrDefault(line => line.StartsWith(name, StringComparison.Ordinal))?.Split(':', 2)[^1].Trim()
        ?? "";

    private static string[] Lines(string path)
    {
        try
        {
            // The paths asked for do not exist on Windows, so absence is an ordinary case, settled
            // without an exception. The catch is for a file that exists but cannot be read;
            // failures that are not the disk's still reach the caller.
            return File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            return [];
        }
    }
}
