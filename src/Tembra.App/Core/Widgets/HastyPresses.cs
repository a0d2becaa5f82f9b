namespace Tembra.App.Core.Widgets;

/// <summary>
/// Small children press twice where once is meant. Where a second press does more than the first, of several quick ones
/// only the first counts.
/// </summary>
public sealed class HastyPresses
{
    private const double Apart = 0.5;

    private double last = double.NegativeInfinity;

    /// <summary>Takes note of a press, and says whether it counts.</summary>
    public bool Count()
    {
        // A press may have waited for a slow frame, as the first one often causes.
        var counts = Clock.RealTime - Clock.RealDelta - last >= Apart;
        last = Clock.RealTime;
        return counts;
    }
}
