using System.Collections.Concurrent;
using System.Data.Common;
using Tembra.App.Content;
using Tembra.App.Core;
using Tembra.Hosting;
using Tembra.Server;

namespace Tembra.Desktop;

/// <summary>
/// The backend of a run: the one that "--server" names, or else the local one, started while the window opens.
/// </summary>
internal sealed class BackendLink : IDisposable
{
    private readonly BackendAccess? remote;
    private readonly Task<(LocalBackend Backend, BackendAccess Access)>? local;
    private readonly Func<CancellationToken> beginToLeave;

    /// <param name="beginToLeave">
    /// Called at the end. Its token asks to leave to the next run what would take long.
    /// </param>
    public BackendLink(string? server, string dataFolder, HostSettings settings, Func<CancellationToken> beginToLeave)
    {
        this.beginToLeave = beginToLeave;
        _ = Task.Run(TembraApp.Prepare);
        if (server is not null)
        {
            remote = new BackendAccess(server, settings.apiKey);
            return;
        }
        _ = Task.Run(LocalBackend.WarmUp);
        local = LocalSchool.Start(() => LocalSchool.Options(dataFolder, settings) with { OnNotice = News.Enqueue });
    }

    /// <summary>Over once the backend can be reached, or has failed to start.</summary>
    public Task Ready => local ?? Task.CompletedTask;

    /// <summary>
    /// What the user should know, as when the records had to be restored, to be told one after the other.
    /// </summary>
    public ConcurrentQueue<string> News { get; } = new();

    /// <summary>Once it is ready: how to reach it.</summary>
    public BackendAccess Open()
    {
        try
        {
            return remote ?? local!.GetAwaiter().GetResult().Access;
        }
        catch (Exception problem) when (problem is DbException or IOException or UnauthorizedAccessException)
        {
            throw new StartupException(
                Room.IsDiskFull
                    ? "The disk is full. Please make some room on this computer, and start Tembra again."
                    : $"The local backend could not be started: {problem.Message}"
            );
        }
    }

    public void Dispose()
    {
        if (local is { IsCompletedSuccessfully: true })
            Task.Run(() => local.Result.Backend.End(beginToLeave())).Wait();
    }
}
