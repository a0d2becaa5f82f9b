namespace Tembra.App.Framework.Panels;

/// <summary>
/// Keeps the card that opens a check-up until a grown-up has had time to read it, or until it is tapped away.
/// </summary>
public sealed class CardReading : Component
{
    /// <summary>For 45 words, beside what the host says meanwhile.</summary>
    private const double ReadingTime = 12;

    /// <summary>Only the first check-up of a row stops for it.</summary>
    public void Begin()
    {
        if (!PlayContext.FollowsCheckUp && World.Find<TimeLineManager>() is { } timeline)
            StartRoutine(() => Read(timeline));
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
