namespace Tembra.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

public readonly record struct LogEntry(LogLevel Level, string Text);

/// <summary>What happens, for whoever watches the console or reads a log later. Safe to call from any thread.</summary>
public static class Log
{
    /// <summary>Told of every warning and error besides the console, on the thread on which it arises.</summary>
    public static event Action<LogEntry>? Trouble;

    /// <summary>The console. Unless a host replaces it, warnings and errors go to standard error.</summary>
    public static Action<LogEntry> Sink { get; set; } = WriteProblems;

    public static void Info(string text) => Sink(new LogEntry(LogLevel.Info, text));

    public static void Warning(string text) => Report(new LogEntry(LogLevel.Warning, text));

    public static void Error(string text) => Report(new LogEntry(LogLevel.Error, text));

    public static void Exception(Exception exception) => Error(exception.ToString());

    /// <summary>
    /// Runs foreign code so that its failure is logged and the frame goes on, as do the event's other listeners.
    /// </summary>
    public static void Guard(Action? action)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(action))
            Guard(static run => run(), listener);
    }

    /// <inheritdoc cref="Guard(Action)"/>
    public static void Guard<T>(Action<T>? action, T argument)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(action))
        {
            try
            {
                listener(argument);
            }
            catch (Exception exception)
            {
                Exception(exception);
            }
        }
    }

    public static void Write(LogEntry entry) => Console.Error.WriteLine($"{entry.Level}: {entry.Text}");

    private static void Report(LogEntry entry)
    {
        Sink(entry);
        Trouble?.Invoke(entry);
    }

    private static void WriteProblems(LogEntry entry)
    {
        if (entry.Level != LogLevel.Info)
            Write(entry);
    }
}
