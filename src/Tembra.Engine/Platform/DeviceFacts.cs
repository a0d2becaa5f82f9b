using System.Runtime.InteropServices;

namespace Tembra.Engine.Platform;

/// <summary>What the application may know of the device. A host provides its own to add what only it can see.</summary>
public sealed record DeviceFacts
{
    public const int NotAndroid = -1;

    private const string UniqueIdKey = "deviceUniqueIdentifier";

    private static readonly DeviceFacts ThisComputer = new();

    public static DeviceFacts Current => Host.Current.Find<DeviceFacts>() ?? ThisComputer;

    /// <summary>Names this installation, the same in every run.</summary>
    public static string UniqueId
    {
        get
        {
            if (!Preferences.HasKey(UniqueIdKey))
            {
                Preferences.SetString(UniqueIdKey, Guid.NewGuid().ToString("N"));
                Preferences.Save();
            }
            return Preferences.GetString(UniqueIdKey);
        }
    }

    public string Model { get; init; } = $"Computer ({RuntimeInformation.RuntimeIdentifier})";

    public string Name { get; init; } = Environment.MachineName;

    public string OperatingSystem { get; init; } = RuntimeInformation.OSDescription;

    /// <summary>The bare name of the kind of system, without its version.</summary>
    public string Platform =>
        IsAndroid ? "Android"
        : System.OperatingSystem.IsWindows() ? "Windows"
        : System.OperatingSystem.IsMacOS() ? "macOS"
        : "Linux";

    public int AndroidSdkLevel { get; init; } = NotAndroid;

    public bool IsAndroid => AndroidSdkLevel != NotAndroid;

    /// <summary>The maker's serial number, where the system tells it.</summary>
    public string HardwareSerial { get; init; } = "";

    public Func<bool> IsKeyboardAttached { get; init; } = () => true;

    /// <summary>Free bytes on the drive that holds a folder.</summary>
    public Func<string, long> FreeBytes { get; init; } = folder => new DriveInfo(folder).AvailableFreeSpace;
}
