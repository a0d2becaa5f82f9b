namespace Tembra.Games.Mechanics;

/// <summary>
/// For a moment, what a child has just done stays done, so that a hasty second touch does not undo it.
/// </summary>
public struct Settling
{
    private const double Moment = 0.8;

    private double? since;

    public readonly bool IsOver => !(Clock.Time - since < Moment);

    public void Begin() => since = Clock.Time;
}
