/*
 * Sends each line through one private writer, which redacts the text before the sink receives it;
 * the timestamped variants add their prefix first, so that is redacted too.
 */
namespace Tembra.App.Core;

/// <summary>Lines for the console alone. <see cref="Settings"/> writes the log file.</summary>
public static class AppLogs
{
    public static void Debug(string? text) => Write(LogLevel.Info, text);

    public static void Warning(string? text) => Write(LogLevel.Warning, text);

    public static void Error(string? text) => Write(LogLevel.Error, text);

    public static void DebugWithTimestamp(string? text) => Debug(Stamped(text));

    public static void WarningWithTimestamp(string? text) => Warning(Stamped(text));

    private static void Write(LogLevel level, string? text) => Log.Sink(new LogEntry(level, Redaction.Apply(text)));

    /// <summary>
    /// Null text leaves just the time and the separators.
    /// </summary>
    private static string Stamped(string? text) => $"{Clock.Now} || || {text}";
}
