using Tembra.Engine.Net;

namespace Tembra.App.Content.Delivery;

/// <summary>What has become of a bundle that was asked for.</summary>
internal enum Delivered
{
    Stored,

    /// <summary>It is missing, damaged or could not be kept, which says nothing of the others.</summary>
    Unusable,

    /// <summary>The server did not answer, so others need not be asked for.</summary>
    Unanswered,
}

/// <summary>Fetches bundles into the cache. Callers that want the same bundle share one download.</summary>
internal sealed class BundleDownloads(BundleCache cache)
{
    private const string HashHeader = "X-Content-SHA256";

    private readonly Dictionary<string, Download> running = [];

    /// <param name="progress">Told each frame what fraction has arrived.</param>
    /// <returns>Stored when the bundle is now in the cache, whole and with the hash that came with it.</returns>
    public async Task<Delivered> Fetch(BundleInfo bundle, Action<float>? progress)
    {
        if (!running.TryGetValue(bundle.version, out var download))
        {
            download = running[bundle.version] = new Download();
            download.Outcome = Detached.Run(() => Run(bundle, download));
        }

        while (progress is not null && !download.Outcome.IsCompleted)
        {
            progress(download.Fraction);
            await Wait.NextFrame;
        }
        return await download.Outcome;
    }

    private async Task<Delivered> Run(BundleInfo bundle, Download download)
    {
        try
        {
            var reply = await Http.Send(
                WebCall.Download($"{FetchablesManager.remoteLoadPath}/{bundle.name}/{bundle.version}.bundle") with
                {
                    SaveTo = cache.IncomingPath(bundle),
                    TimeoutSeconds = Constants.reqTimeOut_fileOps,
                    Progress = progress =>
                        download.Fraction = Math.Min(1, (float)progress.Bytes / Math.Max(1, bundle.size)),
                }
            );
            var hash = reply.Headers.GetValueOrDefault(HashHeader, "");
            return reply.Status == 0 ? Delivered.Unanswered
                : reply.Succeeded && await Background.Run(() => cache.Accept(bundle, hash)) ? Delivered.Stored
                : Delivered.Unusable;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.DebugLog($"Could not store the bundle {bundle.name}: {error.Message}", Settings.DEBUG_ERROR);
            return Delivered.Unusable;
        }
        finally
        {
            running.Remove(bundle.version);
        }
    }

    private sealed class Download
    {
        public Task<Delivered> Outcome = Task.FromResult(Delivered.Unanswered);
        public float Fraction;
    }
}
