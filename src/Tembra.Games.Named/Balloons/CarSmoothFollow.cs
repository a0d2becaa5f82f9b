namespace Tembra.Games.Named.Balloons;

/// <summary>The camera of the road: it keeps over the host's car, or glides sideways to a resting point.</summary>
public sealed class CarSmoothFollow : Component
{
    /// <summary>The distance from which the camera sees as much as in any other game.</summary>
    private const float UsualDistance = 20;
    private const float GlideRate = 1.5f;
    private const float ShortestSnap = 0.0001f;

    public required SceneObject target;
    public SceneObject? targetPosObject;
    public bool readyToFollow;
    public bool readyToTakePos;
    public float distance = UsualDistance;

    /// <summary>Above the target.</summary>
    public float height = 5;
    public float heightDamping = 2;

    /// <summary>The seconds over which a change of distance is smoothed.</summary>
    public float distanceSnapTime;

    private float usedDistance;
    private float zVelocity;

    protected override void OnLateUpdate()
    {
        if (readyToFollow)
        {
            float wantedHeight = target.Position.Y + height;
            Owner.Position = new Vector2(target.Position.X, Approach(Owner.Position.Y, wantedHeight, heightDamping));
            SmoothDistance();
            Owner.Require<Camera>().HalfHeight = Screen.Bounds.Max.Y * usedDistance / UsualDistance;
        }
        if (readyToTakePos && targetPosObject is { } rest)
            Owner.Position = Owner.Position with { X = Approach(Owner.Position.X, rest.Position.X, GlideRate) };
    }

    private static float Approach(float from, float to, float rate) =>
        float.Lerp(from, to, Math.Min(1, rate * Clock.Delta));

    /// <summary>A critically damped spring, which never passes its goal.</summary>
    private void SmoothDistance()
    {
        float stiffness = 2 / Math.Max(distanceSnapTime, ShortestSnap);
        float decay = MathF.Exp(-stiffness * Clock.Delta);
        float gap = usedDistance - distance;
        float drift = (zVelocity + stiffness * gap) * Clock.Delta;
        float left = (gap + drift) * decay;
        (usedDistance, zVelocity) =
            left * gap > 0 ? (distance + left, (zVelocity - stiffness * drift) * decay) : (distance, 0);
    }
}
