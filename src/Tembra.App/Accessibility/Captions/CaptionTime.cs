/*
 * Converts between seconds, whole hundredths and the text form of a caption's times.
 */
using System.Globalization;

namespace Tembra.App.Accessibility.Captions;

/// <summary>Times as caption files spell them: <c>00:00:01.2300000</c>.</summary>
internal static class CaptionTime
{
    private const string Format = "c";
    private const int MillisecondsPerHundredth = 10;

    /// <summary>
    /// Negative input counts as 0, which keeps the cast to ulong in range; 1.234 gives 123.
    /// </summary>
    public static ulong Hundredths(double seconds) => (ulong)Math.Round(Math.Max(seconds, 0) * 100);

    public static string Write(ulong hundredths) =>
        TimeSpan.FromMilliseconds((long)hundredths * MillisecondsPerHundredth).ToString(Format);

    /// <summary>
    /// Null reads as empty text, which throws a FormatException.
    /// </summary>
    public static TimeSpan Read(string? text) =>
        TimeSpan.ParseExact(text.AsSpan(), Format, CultureInfo.InvariantCulture);
}
