namespace Tembra.App.Core;

/// <summary>The debug log. A call only queues its message, on any thread; a worker writes them in batches.</summary>
public static class Settings
{
    public const int DEBUG_ERROR = 1;
    public const int DEBUG_WARNING = 2;
    public const int DEBUG_DEBUG = 3;
    public const int DEBUG_INFO1 = 4;
    public const int DEBUG_INFO2 = 5;
    public const int DEBUG_INFO3 = 6;
    public const int DEBUG_SPECIAL = 7;

    private static DebugLogQueue? queue;

    public static bool EnableDebug { get; set; }

    /// <summary>The level that the signed-in user asks for. Writing does not filter by it.</summary>
    public static int DebugLevel { get; set; }

    /// <summary>The data folder, with a final separator.</summary>
    public static string LocalDataPath => Constants.appDataPath;

    /// <summary>Where finished logs wait to be uploaded or rotated away.</summary>
    public static string DebugLogsPath => LocalDataPath + DebugLogFiles.FolderName + "/";

    /// <summary>
    /// Notes something for whoever reads the log later. <see cref="AppLogs"/> speaks to the console instead.
    /// </summary>
    /// <param name="isError">
    /// Marks the line as an error. <see cref="DEBUG_ERROR"/> does so only in logs for upload.
    /// </param>
    public static void DebugLog(object? message, int level = DEBUG_INFO1, bool isError = false) =>
        DebugLog(EnableDebug, message, isError, level);

    public static void DebugLog(bool debugEnabled, object? message, bool isError, int level) =>
        queue?.Add(new DebugLogEntry(debugEnabled, message, isError, level, Clock.Now));

    public static void LogAnswer(string prefix, ApiResult answer) => DebugLog(prefix + Json.Serialize(answer));

    /// <summary>Logs a fault that the caller survives, in the file and on the console.</summary>
    public static void LogException(string prefix, Exception error, int level = DEBUG_ERROR, bool isError = false)
    {
        DebugLog(prefix + error, level, isError);
        Log.Sink(new LogEntry(LogLevel.Error, error.ToString()));
    }

    /// <summary>Writes what is waiting, on the calling thread.</summary>
    public static void Flush() => queue?.Flush();

    /// <summary>Puts all that this run has logged so far among the finished logs, on the calling thread.</summary>
    public static void FinishForUpload() => queue?.FinishForUpload();

    /// <summary>Switches the log on, after rotating the files of earlier runs.</summary>
    internal static void StartLogging()
    {
        EnableDebug = true;
        DebugLevel = DEBUG_INFO3;
        queue = GameLoop.Current.Service<DebugLogQueue>();
        queue.Restart(LocalDataPath);
    }
}
