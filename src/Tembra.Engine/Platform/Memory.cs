namespace Tembra.Engine.Platform;

/// <summary>Keeps the process small.</summary>
public static class Memory
{
    private const long WorthReturning = 4 << 20;

    /// <summary>For a moment at which somebody waits a little longer for it.</summary>
    public const long WorthWaitingFor = 24 << 20;

    private static long heldWhenTidy;

    public static event Action? Tidied;

    /// <summary>
    /// Hands unused memory back to the system once enough has gathered. That takes a few frames' time.
    /// </summary>
    public static void Tidy(long enough = WorthReturning)
    {
        if (Math.Max(GC.GetGCMemoryInfo().TotalCommittedBytes, GC.GetTotalMemory(false)) - heldWhenTidy < enough)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        heldWhenTidy = GC.GetGCMemoryInfo().TotalCommittedBytes;
        Tidied?.Invoke();
    }
}
