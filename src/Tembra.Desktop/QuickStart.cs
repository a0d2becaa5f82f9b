using System.Runtime;

namespace Tembra.Desktop;

/// <summary>Keeps the runtime's own work out of the way of the first screen.</summary>
internal static class QuickStart
{
    /// <summary>Twice what is allocated on the way to the landing page, and how much of it in large blocks.</summary>
    private const long StartUpBytes = 200 << 20;
    private const long LargeBlockBytes = 60 << 20;

    /// <summary>
    /// Has the runtime note the code that this start needs, and make ready on a spare core what the last one did.
    /// A note that is missing or of another build is passed over.
    /// </summary>
    public static void ReplayCode(string dataFolder, string kindOfStart)
    {
        var note = $"start-{kindOfStart}.profile";
        ProfileOptimization.SetProfileRoot(dataFolder);
        ProfileOptimization.StartProfile(note);

        // It has been read, and is written anew later. Damage that the runtime misses can so spoil one start at most.
        try
        {
            File.Delete(Path.Combine(dataFolder, note));
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Log.Info($"Could not delete {note}: {error.Message}");
        }
    }

    /// <summary>Most of what start-up makes lives on, so collecting would only stop its threads. This lapses by itself.</summary>
    public static void HoldOffCollections() => GC.TryStartNoGCRegion(StartUpBytes, LargeBlockBytes);
}
