using System.Globalization;
using System.Text.RegularExpressions;

namespace Tembra.App.Core;

/// <summary>Small operations on dates, files, versions and names that most of the application shares.</summary>
public static partial class CommonUtils
{
    /// <summary>How the backend writes a date and time.</summary>
    public const string DateTimeFormat = "yyyy-MM-dd HH:mm:ss";

    private const int VersionPartDigits = 3;

    private static readonly EnumerationOptions AllFiles = new() { AttributesToSkip = 0, IgnoreInaccessible = false };

    /// <summary>The backend's clock in whole seconds. Despite the name, that is US Eastern time.</summary>
    public static DateTime GetCurrentTimeInUTC(double timeZoneDifference = 0) =>
        WholeSeconds(EasternTime.From(Clock.UtcNow, timeZoneDifference));

    /// <summary>Reads a backend date; any other text is the earliest date there is.</summary>
    public static DateTime GetDateTimeLocalZone(string? text) =>
        DateTime.TryParseExact(text, DateTimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment)
            ? moment
            : DateTime.MinValue;

    /// <summary>The moment as the backend writes it, whatever the device's culture.</summary>
    public static string ToBackendText(this DateTime moment) =>
        moment.ToString(DateTimeFormat, CultureInfo.InvariantCulture);

    public static DateTime WholeSeconds(DateTime moment) => new(moment.Ticks - moment.Ticks % TimeSpan.TicksPerSecond);

    /// <summary>In whole years. A birthday on 29 February falls on the 28th in other years.</summary>
    public static int GetAgeFromToday(DateTime birthDate)
    {
        var age = Clock.Now.Year - birthDate.Year;
        return birthDate.AddYears(age) > Clock.Now ? age - 1 : age;
    }

    /// <summary>The place in the grade list that suits a child's age.</summary>
    public static int GetGradeValueIndexFromApi(DateTime birthDate)
    {
        const int youngest = 2,
            oldest = 5,
            olderChildren = 7;
        var age = GetAgeFromToday(birthDate);
        return age > oldest ? olderChildren : Math.Max(age - youngest, 0);
    }

    /// <param name="positions">Which parts of the text are the year, the month and the day.</param>
    public static bool ValidateBirthDate(string text, char separator, IReadOnlyList<int> positions)
    {
        var parts = text.Split(separator);
        int Part(int index) => int.TryParse(parts.ElementAtOrDefault(positions[index]), out var number) ? number : 0;

        var date = GetDateTimeLocalZone($"{Part(0):D4}-{Part(1):D2}-{Part(2):D2} 00:00:00");
        if (date == DateTime.MinValue || date >= Clock.Now)
            return false;

        Settings.DebugLog("Selected birth_date is valid");
        return true;
    }

    public static bool Exists(string? path) => File.Exists(path);

    public static byte[] ReadAllBytes(string path) => File.ReadAllBytes(path);

    public static string ReadAllText(string path) => File.ReadAllText(path);

    /// <summary>The file's text; empty when there is no such file.</summary>
    public static string ReadFile(string path) => File.Exists(path) ? File.ReadAllText(path) : "";

    public static void WriteAllBytes(string path, byte[] bytes) => AtomicFile.Write(path, bytes);

    public static void WriteAllText(string path, string text) => AtomicFile.WriteText(path, text);

    public static void DeleteFile(string path)
    {
        try
        {
            AtomicFile.Delete(path);
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            AppLogs.DebugWithTimestamp(error.ToString());
        }
    }

    /// <summary>
    /// The full paths of a folder's files in name order; none when it cannot be read. The pattern is taken at its word:
    /// by default "a.*" would also find "a".
    /// </summary>
    public static string[] GetFiles(string? folder, string? pattern = null)
    {
        if (string.IsNullOrEmpty(folder))
            return [];

        try
        {
            return
            [
                .. Directory
                    .GetFiles(folder, string.IsNullOrEmpty(pattern) ? "*" : pattern, AllFiles)
                    .Order(StringComparer.Ordinal),
            ];
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog("|| Exception handled" + error);
            return [];
        }
    }

    public static void DeleteFilesLike(string? folder, string? pattern)
    {
        if (!string.IsNullOrEmpty(pattern))
            Array.ForEach(GetFiles(folder, pattern), DeleteFile);
    }

    /// <summary>
    /// What follows the last "/" of a path or address; empty when <see cref="SafeFileName"/> refuses it.
    /// </summary>
    public static string getOnlyFileName(string? address) => SafeFileName.Of(address) ?? "";

    /// <summary>
    /// The maker's serial where the system tells it, else the model and the installation's identifier.
    /// </summary>
    public static string GetDeviceSerialNumber()
    {
        const string makerPrefix = "Kelbo ";
        var device = DeviceFacts.Current;
        var known =
            device.AndroidSdkLevel is >= 9 and <= 28
            && device.HardwareSerial.Length > 0
            && !device.HardwareSerial.Contains("unknown", StringComparison.OrdinalIgnoreCase);

        if (known)
            Settings.DebugLog(
                $"******* GetDeviceSerialNumber Native SDK {(device.AndroidSdkLevel < 26 ? "< 26" : ">= 26 & < 29")} = {device.HardwareSerial}"
            );
        var serial = (known ? device.HardwareSerial : $"{device.Model}:{DeviceFacts.UniqueId}").Trim();
        if (serial.StartsWith(makerPrefix, StringComparison.Ordinal))
            serial = serial[makerPrefix.Length..];
        Settings.DebugLog("** CommonUtils GetDeviceSerialNumber final result = " + serial);
        return serial;
    }

    /// <summary>
    /// A version as a number that can be compared: 1.2.3 is 1002003. It is 0 when the text is no version.
    /// </summary>
    public static int getCombinedVersionNumber(string? version)
    {
        var parts = (version ?? "").Split(',')[0].Split('.');
        var digits = string.Concat(parts.Select(part => part.PadLeft(VersionPartDigits, '0')));
        if (!parts.Contains("") && int.TryParse(digits, out var number))
            return number;

        var message = $" getCombinedVersionNumber Ex || '{version}' is not a version";
        Settings.DebugLog(message, isError: true);
        return 0;
    }

    /// <summary>Hands a downloaded package to the system installer; false when that did not start.</summary>
    public static bool installApp24(string packagePath)
    {
        Settings.DebugLog("installApp24:0");
        try
        {
            var installer = Host.Current.Find<IInstaller>() ?? throw new NotSupportedException("No package installer.");
            Settings.DebugLog("installApp24:1");
            installer.Install(packagePath);
            return true;
        }
        catch (Exception error)
        {
            Settings.DebugLog($"installApp24 ex: {error}", Settings.DEBUG_ERROR);
            return false;
        }
    }

    public static string ConvertToPercentageText(float fraction) => $"{fraction * 100:F2} %";

    /// <summary>Orders class names so that "2B Morning" comes before "10A".</summary>
    public static int Compare(string? x, string? y)
    {
        var text = StringComparer.OrdinalIgnoreCase;
        var (left, right) = (NumberedName().Match(x ?? ""), NumberedName().Match(y ?? ""));
        if (!left.Success || !right.Success)
            return text.Compare(x, y);

        var byNumber = BigInteger.Parse(left.Groups[1].Value).CompareTo(BigInteger.Parse(right.Groups[1].Value));
        var byLetter = text.Compare(left.Groups[2].Value, right.Groups[2].Value);
        return byNumber != 0 ? byNumber
            : byLetter != 0 ? byLetter
            : text.Compare(left.Groups[3].Value, right.Groups[3].Value);
    }

    /// <summary>
    /// The record in a packaged JSON resource, named without its extension; null when missing or empty.
    /// </summary>
    public static T? ReadFromJSON<T>(string resourcePath)
        where T : class
    {
        var text = Assets.ReadText(resourcePath + ".json")?.Trim();
        return text is null or "" or "{}" ? null : Json.Parse<T>(text);
    }

    [GeneratedRegex(@"^([0-9]+)([A-Z]?)(\s.*)?$")]
    private static partial Regex NumberedName();
}
