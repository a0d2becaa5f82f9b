namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing can be carried while the host speaks. Yet a child who pulls the right thing to its place by then has given it,
/// and it goes there by itself as soon as he has finished.
/// </summary>
internal sealed class EarlyCarry(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question pulls at things for fun before it.</summary>
    private const double LastWords = 6;

    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The finger came down while nothing could be carried.</summary>
    private bool isEarly;

    /// <summary>The place that was reached, and when.</summary>
    private (HitArea Place, double Time)? reached;

    /// <summary>Where several things are to be carried, their order may matter.</summary>
    private Move? Wanted => round is { Turns: [{ Right: { Onto: not null, Brush: null } move }] } ? move : null;

    protected override void OnUpdate()
    {
        if (stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is var current && current != round)
            (round, isAsked, isEarly, reached) = (current, false, false, null);
        if (Pointer.WentDown)
            (isEarly, reached) = (!StaticGameValues.CanClickGameOptions, null);
        if (Pointer.WentUp && isEarly && !StaticGameValues.CanClickGameOptions)
            Remember();
        if (!stage.Course.AwaitsAnswer)
            return;
        if (reached is { } goal && (isAsked || Clock.Time - goal.Time <= LastWords))
            PulledStory.Fetch(Wanted!.Thing, goal.Place);
        (isAsked, reached) = (true, null);
    }

    private void Remember()
    {
        if (
            Wanted is { Thing: var thing, Onto: var onto }
            && Pointer.LastTarget?.IsWithin(thing) == true
            && onto!.Get<HitArea>() is { } place
            && place.Contains(Pointer.Position)
        )
            reached = (place, Clock.Time);
    }
}
