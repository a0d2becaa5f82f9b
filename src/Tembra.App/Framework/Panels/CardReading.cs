namespace Tembra.App.Framework.Panels;

/// <summary>
/// Keeps the card that opens a check-up until a grown-up has had time to read it, or until it is tapped away.
/// </summary>
public sealed class CardReading : Component
{
    /// <summary>For 45 words, beside what the host says meanwhile.</summary>
    private const double ReadingTime = 12;

    private static bool hasBeenShown;

    /// <summary>Only the first check-up since Tembra was started stops for it, or every child would have to wait.</summary>
    public void Begin()
    {
        if (!hasBeenShown && World.Find<TimeLineManager>() is { } timeline)
            StartRoutine(() => Read(timeline));
        hasBeenShown = true;
    }

    private static async Task Read(TimeLineManager timeline)
    {
        // Whoever reads has not gone away.
        var watch = World.Find<GameInactivityController>();
        watch?.ShouldTimerWork(false);
        timeline.Pause();
        var end = Clock.Time + ReadingTime;
        await Wait.Until(() => Clock.Time > end || Keyboard.AnyWentDown);
        timeline.Resume();
        watch?.ShouldTimerWork(true);
    }
}
