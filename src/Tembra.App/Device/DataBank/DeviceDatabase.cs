using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Tembra.App.Device.DataBank;

/// <summary>Works on the device database off the main thread, one job at a time and in the order asked.</summary>
public sealed class DeviceDatabase : LoopService
{
    private const string database_name = "tembra_db";
    private const int Corrupt = 11;
    private const int NotADatabase = 26;

    private readonly ConcurrentQueue<Task> jobs = [];
    private readonly Lock working = new();

    public static string Path => System.IO.Path.Combine(Host.Current.DataFolder, database_name);

    /// <summary>
    /// Gives the job the database's path. Its result is null when the database failed, which is logged.
    /// </summary>
    public static async Task<T?> Read<T>(string faultPrefix, Func<string, T?> job)
        where T : class
    {
        var path = Path;
        var task = new Task<T?>(() => RunOrStartAfresh(path, job));
        GameLoop.Current.Service<DeviceDatabase>().Enqueue(task);
        try
        {
            return await Background.Track(task);
        }
        catch (Exception error) when (error is SqliteException || AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog(faultPrefix + error);
            return null;
        }
    }

    public static Task Change(string faultPrefix, Action<string> job) =>
        Read(
            faultPrefix,
            path =>
            {
                job(path);
                return path;
            }
        );

    /// <summary>
    /// What is still waiting, such as the event of the application's exit, is written before it ends.
    /// </summary>
    public override void Dispose() => Drain();

    private void Enqueue(Task job)
    {
        jobs.Enqueue(job);
        ThreadPool.QueueUserWorkItem(_ => Drain());
    }

    private void Drain()
    {
        lock (working)
        {
            while (jobs.TryDequeue(out var job))
                job.RunSynchronously(TaskScheduler.Default);
        }
    }

    /// <summary>A damaged file holds nothing that can be read again, so it makes way for a new one.</summary>
    private static T RunOrStartAfresh<T>(string path, Func<string, T> job)
    {
        try
        {
            return job(path);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NotADatabase)
        {
            File.Delete(path);
            return job(path);
        }
    }
}
