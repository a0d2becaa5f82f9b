namespace Tembra.Desktop;

/// <summary>Keeps the runtime's own work out of the way of the first screen.</summary>
internal static class QuickStart
{
    /// <summary>Twice what is allocated on the way to the landing page, and how much of it in large blocks.</summary>
    private const long StartUpBytes = 200 << 20;
    private const long LargeBlockBytes = 60 << 20;

    /// <summary>
    /// Most of what start-up makes lives on, so collecting would only stop its threads. This lapses by itself.
    /// </summary>
    public static void HoldOffCollections() => GC.TryStartNoGCRegion(StartUpBytes, LargeBlockBytes);
}
