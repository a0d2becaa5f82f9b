using System.Globalization;

namespace Tembra.App.Device.Capture;

/// <summary>Sizes, speeds and times as the device screens show them and the backend stores them.</summary>
public static class Measures
{
    private static readonly string[] SizeUnits = ["B", "Kb", "Mb", "Gb", "Tb", "Pb", "Eb"];
    private static readonly string[] SpeedUnits = ["bps", "Kbps", "Mbps", "Gbps", "Tbps", "Pbps", "Ebps"];

    /// <summary>Such as "53.1 Gb"; megabytes are whole.</summary>
    public static string BytesToString(long bytes) =>
        bytes == 0 ? "0 B" : Scaled(bytes, 1024, SizeUnits, wholeUnit: "Mb");

    /// <summary>
    /// Such as "1.5 Mbps"; kilobits are whole. It is empty for less than a bit a second, or for no time at all.
    /// </summary>
    public static string BytesToBitPerSecondString(long bytes, double seconds)
    {
        var bitsPerSecond = Math.Truncate(Math.Abs(bytes) * 8.0 / seconds);
        return bytes == 0 ? "0 Kbps"
            : bitsPerSecond >= 1 && double.IsFinite(bitsPerSecond)
                ? Scaled(bitsPerSecond, 1000, SpeedUnits, wholeUnit: "Kbps")
            : "";
    }

    public static string UpTime(TimeSpan time) => $"{time.Days}d {time.Hours}h {time.Minutes}m {time.Seconds}s ";

    public static string Rounded(double value, int decimals, string unit) =>
        Math.Round(value, decimals).ToString(CultureInfo.InvariantCulture) + unit;

    private static string Scaled(double value, int step, string[] units, string wholeUnit)
    {
        var unit = 0;
        for (; Math.Abs(value) >= step && unit < units.Length - 1; unit++)
            value /= step;

        value = Math.Round(value, 1);
        return Rounded(units[unit] == wholeUnit ? Math.Truncate(value) : value, 1, " " + units[unit]);
    }
}
