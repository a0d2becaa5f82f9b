namespace Tembra.Games.Mechanics;

/// <summary>
/// Before and after the questions a tap opens a book, or lights a lamp. Who does so while the host still asks for it need
/// not do it again.
/// </summary>
internal sealed class EarlyTouch(Stage stage) : Component
{
    /// <summary>In seconds. He may also show how it is done before he waits for it.</summary>
    private const double Longest = 10;

    private (Turn Turn, double Time)? early;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && stage.Key.Intro.Concat(stage.Key.Ending).FirstOrDefault(IsTooEarly) is { } touched)
            early = (touched, Clock.Time);
        if (early is not { Turn: var turn, Time: var time } || turn.When!() is false)
            return;
        early = null;
        if (Clock.Time - time < Longest)
            PulledAnswer.Take(turn.Right.Thing);
    }

    private static bool IsTooEarly(Turn turn) =>
        turn is { Right: { Way: null, Brush: null, Thing: { IsActive: true } thing }, When: { } opens }
        && thing.Get<HitArea>()?.Contains(Pointer.Position) == true
        && !opens();
}
