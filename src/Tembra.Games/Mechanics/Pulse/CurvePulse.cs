namespace Tembra.Games.Mechanics;

/// <summary>Makes an object throb along a curve for a while, or until an answer is given.</summary>
public abstract class CurvePulse : Component
{
    /// <summary>From rest at 0 to fully grown at 1. It is read forwards and backwards in turn.</summary>
    public Curve expandCurve = new((0, 0), (1, 1));
    public float expandAmount = 1.12f;
    public float expandSpeed = 2.5f;
    public float pulseDuration = 2.4f;

    protected SceneObject? pulseObject;
    protected Vector2 m_startSize;

    private Vector2 m_targetSize;
    private float m_scrollAmount;

    public void PlayPulseAnimation(SceneObject pulseObject)
    {
        // A pulse that is still running would lend its swollen size to the new one.
        TerminatePulse();
        this.pulseObject = pulseObject;
        InitPulseVariables();
        StartRoutine(RunPulseAnimation);
    }

    public void TerminatePulse()
    {
        StopAllRoutines();
        pulseObject?.Scale = m_startSize;
    }

    protected virtual Task ComeToRest() => Task.CompletedTask;

    protected Task Follow(Vector2 from, Vector2 to, double seconds) =>
        VisualEffetManager.Blend(
            pulseObject!,
            seconds,
            _ =>
                pulseObject!.Scale = Vector2.Lerp(
                    from,
                    to,
                    expandCurve.PingPong(m_scrollAmount += Clock.Delta * expandSpeed)
                )
        );

    private async Task RunPulseAnimation()
    {
        await Follow(m_startSize, m_targetSize, pulseDuration);
        await ComeToRest();
        pulseObject!.Scale = m_startSize;
    }

    private void InitPulseVariables() =>
        (m_startSize, m_targetSize) = (pulseObject!.Scale, pulseObject.Scale * expandAmount);
}
