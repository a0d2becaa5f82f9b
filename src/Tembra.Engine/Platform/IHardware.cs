namespace Tembra.Engine.Platform;

/// <summary>
/// Tells what the device is made of and connected to. It is asked off the main thread, and leaves empty or 0
/// whatever the device does not have or does not tell.
/// </summary>
public interface IHardware
{
    string Manufacturer { get; }

    SystemFacts ReadSystem();

    NetworkFacts ReadNetwork();

    TelephonyFacts ReadTelephony();

    /// <summary>The account under which the device is used.</summary>
    AccountFacts ReadAccount();
}

public sealed record SystemFacts
{
    public string Processor { get; init; } = "";
    public string Architecture { get; init; } = "";
    public int Cores { get; init; }
    public string Graphics { get; init; } = "";
    public int ScreenWidth { get; init; }
    public int ScreenHeight { get; init; }
    public float DotsPerInch { get; init; }
    public long MemoryBytes { get; init; }
    public long FreeMemoryBytes { get; init; }
    public long StorageBytes { get; init; }
    public long FreeStorageBytes { get; init; }
    public long FrontCameraPixels { get; init; }
    public long BackCameraPixels { get; init; }
    public int BatteryPercent { get; init; }

    /// <summary>Null without a battery.</summary>
    public bool? IsPluggedIn { get; init; }
    public TimeSpan UpTime { get; init; }
}

public enum NetworkKind
{
    None,
    Wired,
    WiFi,
    Carrier,
}

public sealed record NetworkFacts(
    NetworkKind Kind,
    string Name = "",
    string HardwareAddress = "",
    string Address = "",
    string Mask = ""
);

public sealed record TelephonyFacts(
    string Technology = "",
    string Carrier = "",
    string PhoneNumber = "",
    string Imei = "",
    string SimSerial = ""
);

public sealed record AccountFacts(string Name, string Email = "", string Phone = "");
