namespace Tembra.App.Core;

/// <summary>US Eastern wall-clock time, which the backend's records carry.</summary>
public static class EasternTime
{
    private const int FirstSummerDay = 69;
    private const int LastSummerDay = 307;
    private const int SummerOffset = -4;
    private const int WinterOffset = -5;

    private static readonly TimeZoneInfo? Zone = Find("Eastern Standard Time") ?? Find("America/New_York");

    /// <param name="knownOffset">Hours from UTC, for a device that knows no Eastern zone; 0 when unknown.</param>
    public static DateTime From(DateTime utc, double knownOffset) =>
        Zone is null
            ? Estimate(utc, knownOffset)
            : TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Zone);

    public static DateTime Estimate(DateTime utc, double knownOffset)
    {
        var seasonal = utc.DayOfYear is >= FirstSummerDay and <= LastSummerDay ? SummerOffset : WinterOffset;
        return utc.AddHours(knownOffset != 0 ? knownOffset : seasonal);
    }

    private static TimeZoneInfo? Find(string id) =>
        TimeZoneInfo.TryFindSystemTimeZoneById(id, out var zone) ? zone : null;
}
