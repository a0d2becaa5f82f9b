namespace Tembra.Games.Sets.Fingers;

/// <summary>
/// The open or the closed picture of one finger. A tap on a closed one opens it, and on an open one may close it. So does
/// a push up or down.
/// </summary>
public abstract class FingerHandler : Tappable
{
    /// <summary>In units. Who moves less has only touched it.</summary>
    public const float Push = 0.4f;

    private Vector2 start;

    protected FingerHandler() => Sound = null;

    public override bool IsOpen => thismanager.shouldTakeInput;

    private static FingerController thismanager => World.Find<FingerController>()!;

    protected override void OnPress() => start = Pointer.Position;

    /// <summary>She keeps her finger on it, and goes on with the other hand.</summary>
    protected override void OnDrag()
    {
        if (IsOpen && Pointer.WentDown && Pointer.LastTarget != Owner)
            thismanager.PushFinger(Owner, isUp: true);
    }

    protected override void OnRelease()
    {
        if (!IsOpen || !Owner.IsActive || Pointer.IsTap)
            return;
        var (way, angle) = (Pointer.Position - start, float.DegreesToRadians(Owner.Rotation));
        // A thumb may be pushed up, or to the side to which it points.
        var (up, along) = (way.Y, Vector2.Dot(way, new(-MathF.Sin(angle), MathF.Cos(angle))));
        if (Math.Max(up, along) > Push)
            thismanager.PushFinger(Owner, isUp: true);
        else if (Math.Min(up, along) < -Push)
            thismanager.PushFinger(Owner, isUp: false);
    }

    protected override void Act() => thismanager.PlayFingerSoundEffects(Owner);
}
