/*
 * Keeps each logged entry for reading, and queues errors a second time until ThrowIfUnexpected
 * takes them out and matches them against the expected texts. TestHost runs that check after each
 * frame, so a text must be expected before the check that follows its error.
 */
using System.Collections.Concurrent;

namespace Tembra.Headless;

/// <summary>Keeps what was logged during a test, and turns the errors that nobody expected into a failure.</summary>
public sealed class LogRecorder
{
    private readonly ConcurrentQueue<LogEntry> entries = new();
    private readonly ConcurrentQueue<LogEntry> unjudged = new();
    private readonly List<string> expected = [];

    public IReadOnlyCollection<LogEntry> Entries => entries;

    public IEnumerable<string> Errors => TextsAt(LogLevel.Error);
    public IEnumerable<string> Warnings => TextsAt(LogLevel.Warning);

    internal void Add(LogEntry entry)
    {
        entries.Enqueue(entry);
        if (entry.Level == LogLevel.Error)
            unjudged.Enqueue(entry);
    }

    internal void Expect(string containing) => expected.Add(containing);

    internal void ThrowIfUnexpected()
    {
        while (unjudged.TryDequeue(out var error))
        {
            if (expected.Exists(error.Text.Contains))
                continue;
            // Errors queued behind this one are dropped, or the check in TestHost.Dispose would
            // throw for them again.
            unjudged.Clear();
            throw new InvalidOperationException($"An error was logged: {error.Text}");
        }
    }

    private IEnumerable<string> TextsAt(LogLevel level) =>
        entries.Where(entry => entry.Level == level).Select(entry => entry.Text);
}
