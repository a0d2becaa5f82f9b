namespace Tembra.App.Spares;

/// <summary>Moves its object to a place, closing an ever larger share of what is left each frame.</summary>
public sealed class LerpMove : Component
{
    private const float NearEnough = 1f / Screen.PixelsPerUnit;

    /// <summary>In stage pixels a second.</summary>
    public float speed = 600;

    private Vector2 targetPos;
    private float journeyLength;
    private double startTime;
    private bool startAnim;
    private Action? onComplete;

    /// <param name="target">A local position.</param>
    public void MoveTo(Vector2 target, Action? done = null)
    {
        (targetPos, onComplete) = (target, done);
        StartAnim();
    }

    /// <summary>Sets off again towards the last target.</summary>
    public void StartAnim()
    {
        journeyLength = Vector2.Distance(Owner.LocalPosition, targetPos) * Screen.PixelsPerUnit;
        (startTime, startAnim) = (Clock.Time, true);
    }

    protected override void OnUpdate()
    {
        if (!startAnim)
            return;

        var share = journeyLength > 0 ? Math.Min((Clock.Time - startTime) * speed / journeyLength, 1) : 1;
        Owner.LocalPosition = Vector2.Lerp(Owner.LocalPosition, targetPos, (float)share);
        if (Vector2.Distance(Owner.LocalPosition, targetPos) >= NearEnough)
            return;

        var done = onComplete;
        (startAnim, onComplete) = (false, null);
        done?.Invoke();
    }
}
