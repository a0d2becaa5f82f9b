namespace Tembra.Games.Mechanics;

/// <summary>
/// While one hand carries something, the other can take nothing. Yet a child may keep a finger on what she has brought to its
/// place, and go on with the other hand. Then the first thing has been let go there.
/// </summary>
internal sealed class SecondHand(Stage stage) : Component
{
    /// <summary>In stage pixels. What comes down nearer may be a finger that has only skipped.</summary>
    private const float Apart = 100;

    /// <summary>In seconds. What has not stopped for so long may only pass the place.</summary>
    private const double Stop = 0.2;

    private int fingers;

    protected override void OnUpdate()
    {
        var touches = Pointer.Touches;
        var hasComeDown = touches.Count > fingers;
        fingers = touches.Count;
        if (
            !hasComeDown
            || !Pointer.IsCarrying
            || touches is not [var first, .., var second]
            || Vector2.Distance(first.StagePosition, second.StagePosition) < Apart
            || first.Rest < Stop
            || !IsInPlace(first)
            || stage.CurrentRound?.Options.Exists(option => IsUnder(second, option.Object)) != true
        )
            return;
        var input = GameLoop.Current.Input;
        input.PointerUp(first.StagePosition, first.Finger);
        input.PointerTakenBack(second.Finger);
        input.PointerDown(second.StagePosition, second.Finger);
    }

    /// <summary>What is handed in later is not judged, and so may lie in any place.</summary>
    private bool IsInPlace(Touch touch) =>
        Camera.StageToWorld(touch.StagePosition) is var point
        && stage.CurrentRound is { } round
        && round.Turns.Exists(turn =>
            turn.Right is { Way: not null, Thing.IsInHand: true } move
            && (
                move.EndsAt(point)
                || (round.GreenButton is not null && PlacesFor(move.Thing, round).Any(place => place.Contains(point)))
            )
        );

    private static IEnumerable<HitArea> PlacesFor(SceneObject thing, StagedRound round) =>
        round
            .Options.Where(option => option.Object == thing)
            .SelectMany(option => option.Record.targetObjData)
            .Select(place => place.targetObject?.Get<HitArea>())
            .OfType<HitArea>();

    private static bool IsUnder(Touch touch, SceneObject thing) =>
        Pointer.ObjectAt(touch.StagePosition)?.IsWithin(thing) == true;
}
