namespace Tembra.Games.Challenge.Game425;

/// <summary>
/// Who touches a shape and then a place on the door, or the other way round, or pulls from that place to the shape, has put it
/// there.
/// </summary>
internal sealed class TouchedPlace(Game_425ChallangeController game) : Component
{
    /// <summary>Seconds from one touch to the other.</summary>
    private const double Pairing = 8;

    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    private (Vector2 Point, double Time)? last;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp)
            return;
        var (from, to) = (Pointer.PressedAt, Pointer.Position);
        var isTouch = Vector2.Distance(from, to) < Still;
        if (isTouch && Clock.Time - last?.Time < Pairing)
            from = last!.Value.Point;
        // What she has carried is where she wants it.
        var isPut = (isTouch || Pointer.LastTarget is null) && (game.Put(from, to) || game.Put(to, from));
        last = isTouch && !isPut ? (to, Clock.Time) : null;
    }
}
