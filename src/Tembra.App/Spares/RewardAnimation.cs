namespace Tembra.App.Spares;

/// <summary>Moves its object along two curves over time, one across and one downwards.</summary>
public sealed class RewardAnimation : Component
{
    public required Curve xAnimationCurve;
    public required Curve yAnimationCurve;

    /// <summary>The seconds after which the curves repeat; at 0 they hold their last value.</summary>
    public required float period;

    public float xOffset;
    public float yOffset;
    public bool animate;

    private double startTime;
    private Vector2 refPos;

    public void StartAnimation() => (refPos, startTime, animate) = (Owner.LocalPosition, Clock.Time, true);

    protected override void OnStart() => Owner.Scale = Vector2.One;

    protected override void OnFixedUpdate()
    {
        if (!animate)
            return;
        double now = Clock.Time;
        Owner.LocalPosition =
            refPos
            + new Vector2(
                At(xAnimationCurve, now - xOffset) - At(xAnimationCurve, xOffset),
                At(yAnimationCurve, yOffset) - At(yAnimationCurve, now - yOffset)
            );
    }

    private float At(Curve curve, double time)
    {
        time -= startTime;
        return curve[(float)(period > 0 ? time - period * Math.Floor(time / period) : time)];
    }
}
