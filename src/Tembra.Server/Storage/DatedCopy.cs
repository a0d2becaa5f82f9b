/*
 * Keeps a copy's day and number in its file name alone, so listing the folder is enough to tell
 * which copy is the latest.
 */
using System.Globalization;

namespace Tembra.Server.Storage;

/// <summary>A copy of the database, as "tembra-2026-05-04-17.sqlite".</summary>
/// <param name="Number">
/// Tells which copy was taken last: the computer's clock may be wrong. Early copies have none.
/// </param>
internal sealed record DatedCopy(string Path, DateOnly Day, int Number)
{
    private const string Prefix = "tembra-";
    private const string Extension = ".sqlite";
    private const string DayFormat = "yyyy-MM-dd";

    /// <summary>
    /// The number decides before the day, so a copy taken after the clock was set back still comes
    /// first; those without a number count as 0 and come last, by day.
    /// </summary>
    public static IEnumerable<DatedCopy> LatestFirst(string folder) =>
        Directory.Exists(folder)
            ? Directory
                .GetFiles(folder, Prefix + "*" + Extension)
                .Select(Parse)
                .OfType<DatedCopy>()
                .OrderByDescending(copy => copy.Number)
                .ThenByDescending(copy => copy.Day)
            : [];

    /// <summary>The copy that is to be taken now.</summary>
    public static DatedCopy Next(string folder, DateOnly day)
    {
        // One above the highest number in the folder: 18 after 17, and 1 when there is no copy.
        var number = 1 + (LatestFirst(folder).FirstOrDefault()?.Number ?? 0);
        var name = $"{Prefix}{day.ToString(DayFormat, CultureInfo.InvariantCulture)}-{number}{Extension}";
        return new(System.IO.Path.Combine(folder, name), day, number);
    }

    /// <summary>
    /// Gives null for a name that does not fit, which LatestFirst drops through OfType.
    /// </summary>
    private static DatedCopy? Parse(string path)
    {
        var name = System.IO.Path.GetFileNameWithoutExtension(path)[Prefix.Length..];
        // Stays 0 when the name ends with the day; "2026-05-04-17" gives 17.
        var number = 0;
        return
            name.Length >= DayFormat.Length
            && DateOnly.TryParseExact(
                name[..DayFormat.Length],
                DayFormat,
                CultureInfo.InvariantCulture,
                DateTimeStyles.None,
                out var day
            )
            && (name.Length == DayFormat.Length || int.TryParse(name[(DayFormat.Length + 1)..], out number))
            ? new(path, day, number)
            : null;
    }
}
