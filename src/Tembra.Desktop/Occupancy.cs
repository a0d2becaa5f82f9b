using System.Diagnostics;

namespace Tembra.Desktop;

/// <summary>
/// Two runs on one data folder would write over each other, so each has it to itself. One whose window has closed may
/// still be saving. Whoever starts then asks it to leave the rest for later.
/// </summary>
internal sealed class Occupancy : IDisposable
{
    /// <summary>A run whose window has just been closed may still be putting its things away.</summary>
    private static readonly TimeSpan TimeToClose = TimeSpan.FromSeconds(3);

    /// <summary>Even when asked, a slow disk takes a while to end what it has begun.</summary>
    private static readonly TimeSpan TimeToSave = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan PauseBetweenTries = TimeSpan.FromSeconds(0.1);

    private readonly FileStream held;

    /// <summary>Is there while a run without a window saves. Whoever wants to be next deletes it.</summary>
    private readonly string saving;
    private readonly CancellationTokenSource hurry = new();
    private Timer? lookout;

    private Occupancy(FileStream held, string saving)
    {
        (this.held, this.saving) = (held, saving);
        File.Delete(saving);
    }

    /// <summary>The system frees the folder even after a crash.</summary>
    /// <exception cref="StartupException">Another run has the folder.</exception>
    /// <param name="link">What Tembra is started with. The run that is there already does not hear of it.</param>
    public static Occupancy Of(string dataFolder, string? link)
    {
        var path = Path.Combine(dataFolder, "tembra.lock");
        var saving = Path.Combine(dataFolder, "tembra.saving");
        var (started, hasAsked) = (Stopwatch.GetTimestamp(), false);
        while (true)
        {
            try
            {
                return new(new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), saving);
            }
            catch (IOException) when (File.Exists(path))
            {
                hasAsked |= File.Exists(saving);
                File.Delete(saving);
                if (Stopwatch.GetElapsedTime(started) > (hasAsked ? TimeToSave : TimeToClose))
                    throw new StartupException(
                        hasAsked
                            ? "Tembra is still saving what was done last. Please start it again in a moment."
                            : "Tembra is already running."
                                + (link is null ? "" : " Please close it, and then open the link again.")
                    );
            }
            Thread.Sleep(PauseBetweenTries);
        }
    }

    /// <summary>For when the window is gone.</summary>
    /// <returns>Is cancelled once somebody wants to start.</returns>
    public CancellationToken BeginToLeave()
    {
        try
        {
            File.Create(saving).Dispose();
            lookout = new Timer(_ => LookOut(), null, PauseBetweenTries, PauseBetweenTries);
        }
        catch (Exception problem) when (AtomicFile.IsDiskFailure(problem))
        {
            // On a full disk there is nothing to save that would take long.
        }
        return hurry.Token;
    }

    public void Dispose()
    {
        lookout?.Dispose();
        File.Delete(saving);
        held.Dispose();
    }

    private void LookOut()
    {
        if (!File.Exists(saving))
            hurry.Cancel();
    }
}
