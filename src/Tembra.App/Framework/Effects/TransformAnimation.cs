namespace Tembra.App.Framework.Effects;

/// <summary>Flies its object to a point at a steady speed, shrinking and turning it on the way if asked.</summary>
public sealed class TransformAnimation : Component
{
    private const float ArrivalDistance = 0.02f;

    /// <summary>Units a second.</summary>
    public float speed = 25;

    /// <summary>Divides the speed of a flight with scaling.</summary>
    public float multiplier = 1;

    /// <summary>A flight with scaling shrinks the object to this part of its size; 1 shrinks it to nothing.</summary>
    public int scaleDownObjectDivider = 1;

    /// <summary>The object turns towards <see cref="angleToRotate"/> in flight and lands upright.</summary>
    public bool shouldResetAngleToZero = true;

    public int angleToRotate;

    /// <summary>A flight is under way.</summary>
    public bool startAnim;

    private bool moveWithScaling;
    private Action<SceneObject>? onComplete;
    private double startTime;
    private Vector2 startPosition;
    private Vector2 targetPos;
    private Vector2 actualScale;
    private float actualRotation;

    /// <summary>Flies an object by its mover; one without a mover is there at once.</summary>
    public static void Fly(SceneObject target, Vector2 to, bool withScaling, Action<SceneObject> arrived)
    {
        if (target.Get<TransformAnimation>() is { } mover && target.IsActive)
        {
            mover.MoveTo(to, withScaling, arrived);
            return;
        }
        target.Position = to;
        arrived(target);
    }

    public bool IsFlyingTo(Vector2 point) => IsLive && startAnim && targetPos == point;

    public void MoveTo(Vector2 target, bool withScaling, Action<SceneObject>? arrived = null)
    {
        moveWithScaling = withScaling;
        MoveTo(target, arrived);
    }

    public void MoveTo(Vector2 target, Action<SceneObject>? arrived = null)
    {
        onComplete = arrived;
        SetMoveParameters(target);

        // What was only touched need not keep the other hand waiting.
        if (!moveWithScaling && Vector2.Distance(startPosition, target) < ArrivalDistance)
            Arrive();
    }

    public void SetMoveParameters(Vector2 target)
    {
        targetPos = target;
        (startPosition, actualScale, actualRotation) = (Owner.Position, Owner.Scale, Owner.Rotation);
        StartAnim();
    }

    /// <summary>Flies the last flight again from its start.</summary>
    public void StartAnim()
    {
        startTime = Clock.Time;
        startAnim = true;
    }

    protected override void OnFixedUpdate()
    {
        if (!startAnim)
            return;
        float journeyLength = Vector2.Distance(startPosition, targetPos);
        double flown = Clock.FixedDelta + (moveWithScaling ? speed / multiplier : speed) * (Clock.Time - startTime);
        float part = flown < journeyLength ? (float)Math.Max(0, flown / journeyLength) : 1;

        Owner.Position = Vector2.Lerp(startPosition, targetPos, part);
        if (moveWithScaling)
        {
            var landingScale = scaleDownObjectDivider > 1 ? actualScale / scaleDownObjectDivider : Vector2.Zero;
            Owner.Scale = Vector2.Lerp(actualScale, landingScale, part);
        }
        if (shouldResetAngleToZero)
            Owner.Rotation = float.Lerp(actualRotation, angleToRotate, part);
        if ((1 - part) * journeyLength < ArrivalDistance)
            Arrive();
    }

    private void Arrive()
    {
        Owner.Position = targetPos;
        if (shouldResetAngleToZero)
            Owner.Rotation = 0;
        startAnim = moveWithScaling = false;
        var arrived = onComplete;
        onComplete = null;
        arrived?.Invoke(Owner);
    }
}
