namespace Tembra.Games.Mechanics;

/// <summary>
/// Once all is right, and only has to be handed in, a finger that goes from one thing to the next reads it aloud. To exchange
/// them could only spoil it, so what has come along goes back.
/// </summary>
internal sealed class FinishedWork(Stage stage) : Component
{
    /// <summary>In units from its middle. So far a finger is on a thing, and not yet on its neighbour.</summary>
    private const float Near = 0.5f;

    /// <summary>From where to where things are carried, rightly or not, if all was right as the finger came down.</summary>
    private List<(Vector2 Grip, Vector2 Place)> ways = [];

    /// <summary>Unless this is a way that the game knows.</summary>
    private bool HasReadOn =>
        ways.Exists(way => IsNear(way.Place, Pointer.PressedAt) && !IsNear(way.Place, Pointer.Position))
        && ways.Exists(way => IsNear(way.Place, Pointer.Position))
        && !ways.Exists(way => IsNear(way.Grip, Pointer.PressedAt) && IsNear(way.Place, Pointer.Position));

    /// <summary>It has come from where the work lies.</summary>
    private bool HasReachedButton =>
        ways is not []
        && stage.CurrentRound is { GreenButton.Thing: var button } round
        && button.GetInChildren<HitArea>()?.Contains(Pointer.Position) == true
        && round.Turns.Exists(turn => turn.Right.Onto?.Get<HitArea>()?.Contains(Pointer.PressedAt) == true);

    protected override void OnEnable() => Pointer.Changing += Look;

    protected override void OnDisable() => Pointer.Changing -= Look;

    protected override void OnUpdate()
    {
        if (Pointer.Target is not { IsInHand: true })
            return;
        var (input, finger, hasReachedButton) = (GameLoop.Current.Input, Pointer.Finger, HasReachedButton);
        if (hasReachedButton || HasReadOn)
            input.PointerTakenBack(finger);
        if (hasReachedButton)
            input.PointerDown(Pointer.StagePosition, finger);
    }

    private void Look()
    {
        if (Pointer.Target is null)
            ways =
                stage.CurrentRound is { } round && stage.GameOrNull?.IsWorkDone == true
                    ?
                    [
                        .. from turn in round.Turns
                        from move in (Move?[])[turn.Right, turn.Wrong]
                        where move is { Way: not null, Brush: null }
                        select (move.Grip, move.Way!()[^1]),
                    ]
                    : [];
    }

    private static bool IsNear(Vector2 place, Vector2 point) => Vector2.Distance(place, point) < Near;
}
