namespace Tembra.Games.Mechanics;

/// <summary>Makes one thing at a time swell and shrink, and gives it its size back afterwards.</summary>
/// <param name="approachSpeed">Pulses a second.</param>
public sealed class Pulser(Component owner, float approachSpeed)
{
    private const float Swell = 0.1f;

    private Routine? pulseCoroutine;
    private SceneObject? pulseGameObject;
    private Vector2 originalScale;

    public void StartPulse(SceneObject pulseObject)
    {
        StopPulse();
        (pulseGameObject, originalScale) = (pulseObject, pulseObject.Scale);
        pulseCoroutine = owner.StartRoutine(() => Pulse(pulseObject));
    }

    /// <returns>What has pulsed until now, if anything.</returns>
    public SceneObject? StopPulse()
    {
        var stilled = pulseGameObject;
        pulseCoroutine?.Stop();
        if (stilled.IsAlive())
            stilled.Scale = originalScale;
        (pulseCoroutine, pulseGameObject) = (null, null);
        return stilled;
    }

    private async Task Pulse(SceneObject pulseObject)
    {
        for (var phase = 0f; ; phase = (phase + (float)Clock.Delta * approachSpeed) % 1)
        {
            pulseObject.Scale = originalScale * (1 + Swell * MathF.Sin(phase * MathF.PI));
            await Wait.NextFrame;
        }
    }
}
