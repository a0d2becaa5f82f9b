namespace Tembra.Games.Mechanics;

/// <summary>
/// A child may press her answer and keep the finger there until something happens, so after a while it has been lifted for
/// the game, and at once if her other hand taps it. A wrong one may only be what she thinks about. A check-up, which treats
/// all alike, first asks again.
/// </summary>
internal sealed class RestingFinger(Stage stage) : Component
{
    /// <summary>In seconds. The touch of a palm is taken back sooner, and the host asks again only later.</summary>
    private const double LongestTap = 5;

    /// <summary>In units. A finger that moves on has not come to rest.</summary>
    private const float Still = 0.2f;

    private StagedRound? pressedIn;

    /// <summary>Where the finger rests, and since when.</summary>
    private (Vector2 Place, double Since) rest;

    private StagedRound? Round => stage.CurrentRound;

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            pressedIn = Round;
        if (Pointer.WentDown || Vector2.Distance(Pointer.Position, rest.Place) > Still)
            rest = (Pointer.Position, Clock.Time);
        if (Clock.Time - rest.Since > LongestTap && Pointer.Target is { } held && IsGiven(held))
            GameLoop.Current.Input.PointerUp(Pointer.StagePosition, Pointer.Finger);
        // What one finger has pressed answers no other.
        else if (
            Pointer.WentDown
            && Pointer.Target is null
            && Pointer.LastTarget is { } tapped
            && Pointer.Touches.FirstOrDefault(IsOn(tapped)) is { } resting
            && IsGiven(tapped)
        )
            GameLoop.Current.Input.PointerUp(resting.StagePosition, resting.Finger);
    }

    private static Func<Touch, bool> IsOn(SceneObject thing) =>
        touch => touch.Finger != Pointer.Finger && Pointer.ObjectAt(touch.StagePosition) == thing;

    private bool IsGiven(SceneObject thing) =>
        Round is { } round
        && round == pressedIn
        && round.Turns.TrueForAll(turn => turn is { HandIn: null, IsToggle: false })
        && round.Options.Find(option => option.Object == (thing.Get<Presenter>()?.Answer ?? thing)) is { } answer
        && answer.Object.Get<InteractionManager>() is { AwaitsTap: true }
        && (stage.Rules.IsCheckUp ? round.IsAskedAgain : PulledAnswer.IsDue(answer, round));
}
