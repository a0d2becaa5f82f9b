using Tembra.App.Device.DataBank;

namespace Tembra.App.Device.Capture;

/// <summary>The hardware and its state. What the device does not tell stays empty.</summary>
public sealed class DeviceSystemInfoService()
    : FactService<DeviceSystemInfoEntity>(path => new DeviceSystemInfoTable(path))
{
    private const long BytesPerMegabyte = 1024 * 1024;
    private const double PixelsPerMegapixel = 1_000_000;

    public async Task CaptureAndSaveSystemInfo() =>
        await SaveToDB(Describe(await Ask(hardware => hardware.ReadSystem())));

    public Task<DeviceSystemInfoEntity?> GetDeviceSystemInfoFromDB() => Latest();

    private static DeviceSystemInfoEntity Describe(SystemFacts system)
    {
        var diagonal = new Vector2(system.ScreenWidth, system.ScreenHeight).Length();
        return new DeviceSystemInfoEntity
        {
            processor = system.Processor,
            instruction_set = system.Architecture,
            core_count = Known(system.Cores, cores => $"{cores}"),
            gpu = system.Graphics,
            screen_size = system.DotsPerInch > 0 ? Measures.Rounded(diagonal / system.DotsPerInch, 1, " inch") : "",
            screen_resolution = Known(system.ScreenWidth, width => $"{width} X {system.ScreenHeight}"),
            ram_total = Known(system.MemoryBytes, MemorySize),
            ram_free = Known(system.FreeMemoryBytes, MemorySize),
            storage_total = Known(system.StorageBytes, Measures.BytesToString),
            storage_free = Known(system.FreeStorageBytes, Measures.BytesToString),
            camera_front = Known(system.FrontCameraPixels, Megapixels),
            camera_back = Known(system.BackCameraPixels, Megapixels),
            battery = Known(system.BatteryPercent, percent => $"{percent}%"),
            device_status = system.IsPluggedIn switch
            {
                true => "Charging",
                false => "Not Charging",
                null => "",
            },
            up_time = Measures.UpTime(system.UpTime),
        };
    }

    private static string Known(long value, Func<long, string> describe) => value > 0 ? describe(value) : "";

    private static string MemorySize(long bytes) =>
        OperatingSystem.IsWindows() ? Measures.BytesToString(bytes) : $"{bytes / BytesPerMegabyte} MB";

    private static string Megapixels(long pixels) => Measures.Rounded(pixels / PixelsPerMegapixel, 2, " MegaPixel");
}
