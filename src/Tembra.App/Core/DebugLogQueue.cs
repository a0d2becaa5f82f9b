/*
 * Callers queue entries without waiting for a disk write, and a background thread drains them once
 * enough have gathered. Restart, Flush, FinishForUpload and Dispose share one lock, which guards
 * the files and keeps entries in order. Before the first Restart and after Dispose there are no
 * files, so drained entries are discarded.
 */
using System.Collections.Concurrent;

namespace Tembra.App.Core;

internal readonly record struct DebugLogEntry(bool Enabled, object? Message, bool IsError, int Level, DateTime Time);

/// <summary>
/// Holds log entries until enough wait to be worth a worker. At most one worker drains them at a time.
/// </summary>
internal sealed class DebugLogQueue : LoopService
{
    /// <summary>
    /// The count must exceed this: the eleventh waiting entry starts a worker, while ten wait for a
    /// later Add or a Flush.
    /// </summary>
    private const int concurrentQueueMaxLength = 10;
    private const int MostTroubles = 1000;

    private readonly ConcurrentQueue<DebugLogEntry> concurrentQueue_Log = new();
    private readonly ConcurrentDictionary<string, bool> troubles = new();
    private readonly Lock writing = new();
    private DebugLogFiles? files;
    private bool debugInProcess;

    public DebugLogQueue() => Log.Trouble += Note;

    public void Restart(string dataFolder)
    {
        lock (writing)
        {
            files = new DebugLogFiles(dataFolder);
            files.RenameFilesInLogsDirectory();
            troubles.Clear();
        }
    }

    public void Add(DebugLogEntry entry)
    {
        concurrentQueue_Log.Enqueue(entry);
        // Exchange returns the former value, so of several threads arriving together only the one
        // that turned false into true starts a worker.
        if (concurrentQueue_Log.Count > concurrentQueueMaxLength && !Interlocked.Exchange(ref debugInProcess, true))
            new Thread(PrintLogThread) { IsBackground = true, Name = "Debug log" }.Start();
    }

    public void Flush()
    {
        lock (writing)
        {
            while (concurrentQueue_Log.TryDequeue(out var entry))
                AddToList(entry);
        }
    }

    public void FinishForUpload()
    {
        lock (writing)
        {
            // The lock can be taken again by the thread that holds it. Holding it across both
            // steps lets no other drain write in between.
            Flush();
            files?.FinishForUpload();
        }
    }

    public override void Dispose()
    {
        Log.Trouble -= Note;
        lock (writing)
        {
            Flush();
            files = null;
        }
    }

    /// <summary>What goes wrong in every frame is written once.</summary>
    private void Note(LogEntry trouble)
    {
        // A text already noted fails TryAdd. After 1000 different texts nothing new is noted until
        // Restart clears the set.
        if (troubles.Count < MostTroubles && troubles.TryAdd(trouble.Text, true))
            Settings.DebugLog(trouble.Text, isError: trouble.Level == LogLevel.Error);
    }

    private void PrintLogThread()
    {
        Flush();
        // Cleared only after the drain, so no second worker starts while this one writes.
        Volatile.Write(ref debugInProcess, false);
    }

    private void AddToList(DebugLogEntry entry)
    {
        // Caught for each entry, so a failed write does not stop Flush from draining the rest.
        try
        {
            if (entry.Enabled)
                files?.Write(entry);
        }
        catch (Exception error)
        {
            AppLogs.Debug("|| Exception || " + error);
            AppLogs.Debug("|| DebugLog Exception || " + (entry.Message as string));
        }
    }
}
