namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>The bright line around a drawing area, which grows brighter and fainter to show where to draw.</summary>
internal sealed class PulsingRim(ChallengeController game, SpriteRenderer rim)
{
    private const double PulseDelay = 0.75;

    private readonly Pulsation pulse = new();
    private Routine? pulsing;

    /// <summary>Starts the pulse, or ends it.</summary>
    public void Toggle()
    {
        var isPulsating = pulsing is { IsRunning: true };
        pulsing?.Stop();
        rim.FadeTo(isPulsating ? 0 : 1, DrawingChallengeController.SlowFadeTime);
        if (!isPulsating)
            pulsing = game.StartRoutine(Pulse);
    }

    private async Task Pulse()
    {
        await game.Delay(PulseDelay);
        for (; ; await Wait.NextFrame)
            rim.Alpha = Math.Min(1, pulse.Step());
    }
}
