namespace Tembra.Games.Mechanics;

/// <summary>
/// Who touches a thing and then a place, or the other way round, or pulls from the place to the thing, has put it there. For a
/// game that lets a child carry things before it takes answers, or to places that are no objects. All others have this anyway.
/// </summary>
/// <param name="put">
/// Told the point of a thing and that of a place. Whether there are such, and the thing is now on its way.
/// </param>
public sealed class TouchedPairs(Func<Vector2, Vector2, bool> put) : Component
{
    /// <summary>Seconds from one touch to the other.</summary>
    private const double Pairing = 8;

    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    private (Vector2 Point, double Time)? last;

    /// <summary>Something has come along with the finger, and lies where she wants it.</summary>
    private bool hasCarried;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            hasCarried = false;
        hasCarried |= Pointer.Target?.IsInHand == true;
        if (!Pointer.WentUp)
            return;
        var (from, to) = (Pointer.PressedAt, Pointer.Position);
        var isTouch = Vector2.Distance(from, to) < Still;
        if (isTouch && Clock.Time - last?.Time < Pairing)
            from = last!.Value.Point;
        var isPut = (isTouch || !hasCarried) && (put(from, to) || put(to, from));
        last = isTouch && !isPut ? (to, Clock.Time) : null;
    }
}
