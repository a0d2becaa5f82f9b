using System.Collections.Concurrent;

namespace Tembra.App.Core;

internal readonly record struct DebugLogEntry(bool Enabled, object? Message, bool IsError, int Level, DateTime Time);

/// <summary>Holds log entries until enough wait to be worth a worker. At most one worker drains them at a time.</summary>
internal sealed class DebugLogQueue : LoopService
{
    private const int concurrentQueueMaxLength = 10;

    private readonly ConcurrentQueue<DebugLogEntry> concurrentQueue_Log = new();
    private readonly Lock writing = new();
    private DebugLogFiles? files;
    private bool debugInProcess;

    public void Restart(string dataFolder)
    {
        lock (writing)
        {
            files = new DebugLogFiles(dataFolder);
            files.RenameFilesInLogsDirectory();
        }
    }

    public void Add(DebugLogEntry entry)
    {
        concurrentQueue_Log.Enqueue(entry);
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
            Flush();
            files?.FinishForUpload();
        }
    }

    public override void Dispose()
    {
        lock (writing)
        {
            Flush();
            files = null;
        }
    }

    private void PrintLogThread()
    {
        Flush();
        Volatile.Write(ref debugInProcess, false);
    }

    private void AddToList(DebugLogEntry entry)
    {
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
