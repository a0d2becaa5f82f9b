namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing can be carried while the host speaks. Yet a child who pulls the right thing to its place by then has given it,
/// and it goes there by itself as soon as he has finished. So does what she hands to the host or the child.
/// </summary>
internal sealed class EarlyCarry(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question pulls at things for fun before it.</summary>
    private const double LastWords = 6;

    /// <summary>In seconds. By then, what has not been taken is on its way home.</summary>
    private const double TurningTime = 0.3;

    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The finger came down while nothing could be carried.</summary>
    private bool isEarly;

    /// <summary>The place that is meant, and since when.</summary>
    private (HitArea Place, double Time)? meant;

    /// <summary>Where the thing was a frame ago.</summary>
    private Vector2 last;

    /// <summary>Where several things are to be carried, their order may matter.</summary>
    private Move? Wanted => round is { Turns: [{ Right: { Onto: not null, Brush: null } move }] } ? move : null;

    protected override void OnUpdate()
    {
        if (stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is var current && current != round)
            (round, isAsked, isEarly, meant) = (current, false, false, null);
        if (Wanted is not { Thing: var thing } move)
            return;
        if (Pointer.WentDown)
            (isEarly, meant) = (!StaticGameValues.CanClickGameOptions, null);
        if (Pointer.WentUp && Pointer.LastTarget?.IsWithin(thing) == true && IsMeant(move))
            meant = (move.Onto!.Require<HitArea>(), Clock.Time);
        var isAtRest = last == thing.Position;
        last = thing.Position;
        if (!stage.Course.AwaitsAnswer)
            return;
        if (!isAsked && Clock.Time - meant?.Time > LastWords)
            meant = null;
        isAsked = true;
        if (meant is not { } goal || !isAtRest || Clock.Time - goal.Time < TurningTime)
            return;
        meant = null;
        PulledStory.Fetch(thing, goal.Place);
    }

    private bool IsMeant(Move move) =>
        StageCharacter.At(Pointer.Position) is not null
        || (
            isEarly
            && !StaticGameValues.CanClickGameOptions
            && move.Onto!.Get<HitArea>()?.Contains(Pointer.Position) == true
        );
}
