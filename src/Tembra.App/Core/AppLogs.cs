namespace Tembra.App.Core;

/// <summary>Lines for the console. Only <see cref="Settings"/> writes the log file.</summary>
public static class AppLogs
{
    public static void Debug(string? text) => Log.Info(Redaction.Apply(text));

    public static void Warning(string? text) => Log.Warning(Redaction.Apply(text));

    public static void Error(string? text) => Log.Error(Redaction.Apply(text));

    public static void DebugWithTimestamp(string? text) => Debug(Stamped(text));

    public static void WarningWithTimestamp(string? text) => Warning(Stamped(text));

    public static void ErrorWithTimestamp(string? text) => Error(Stamped(text));

    private static string Stamped(string? text) => $"{Clock.Now} || || {text}";
}
