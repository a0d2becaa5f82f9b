namespace Tembra.Games.Mechanics;

/// <summary>
/// A child may press her answer and keep the finger there until something happens, so after a while it has been lifted for
/// the game, and at once if her other hand taps it. A wrong one may only be what she thinks about. A check-up, which treats
/// all alike, first asks again. Where her other hand taps another answer, the finger has only lain there.
/// </summary>
internal sealed class RestingFinger(Stage stage) : Component
{
    /// <summary>In seconds. The touch of a palm is taken back sooner, and the host asks again only later.</summary>
    private const double LongestTap = 5;

    /// <summary>In units. A finger that moves on has not come to rest.</summary>
    private const float Still = 0.2f;

    /// <summary>In seconds. Where several are wanted, both hands may touch them almost at once.</summary>
    private const double Overlap = 0.4;

    /// <summary>In seconds. What has lain there so long as a round opens, or as she uses her other hand, answers nothing.</summary>
    private const double Long = 1;

    /// <summary>In stage pixels. No hand that touches something is quite still.</summary>
    private const float Slip = 16;

    private StagedRound? pressedIn;
    private StagedRound? round;

    /// <summary>When each finger came down.</summary>
    private readonly Dictionary<long, double> downAt = [];

    /// <summary>The fingers that lay there as the last one came down.</summary>
    private long[] resting = [];

    /// <summary>When another finger gave an answer. What has not been lifted soon after that has only lain there, too.</summary>
    private double? answeredAt;

    /// <summary>Where the finger rests, and since when.</summary>
    private (Vector2 Place, double Since) rest;

    private StagedRound? Round => stage.CurrentRound;

    protected override void OnUpdate()
    {
        Follow();
        if (Round is not null && Round != round && !Pointer.IsCarrying)
            foreach (var touch in Pointer.Touches.Where(HasLainLong))
                GameLoop.Current.Input.PointerRested(touch.Finger);
        round = Round;
        if (Pointer.WentDown)
            pressedIn = Round;
        if (Pointer.WentDown || Vector2.Distance(Pointer.Position, rest.Place) > Still)
            rest = (Pointer.Position, Clock.Time);
        // She may still think until the host has asked to the end.
        if (stage.Rules.IsCheckUp && !stage.Course.AwaitsAnswer)
            rest.Since = Clock.Time;
        if (
            Clock.Time - rest.Since > LongestTap
            && (
                AnswerOn(Pointer.Target) is { } held
                    ? (stage.Rules.IsCheckUp ? Round!.IsAskedAgain : PulledAnswer.IsDue(held, Round!))
                    : IsRightInLoop(Pointer.Target)
            )
        )
            GameLoop.Current.Input.PointerUp(Pointer.StagePosition, Pointer.Finger);
        // What one finger has pressed answers no other.
        else if (
            Pointer.WentDown
            && Pointer.Target is null
            && AnswerOn(Pointer.LastTarget) is { } tapped
            && (stage.Rules.IsCheckUp || PulledAnswer.IsDue(tapped, Round!))
            && Pointer.Touches.FirstOrDefault(IsIdleOnIt) is { } idle
        )
            GameLoop.Current.Input.PointerUp(idle.StagePosition, idle.Finger);

        // Who goes on with her other hand may not have lifted the first finger before the next comes down.
        if (Pointer.WentDown && Round?.TakesOneAnswer == false && AnswerOn(Pointer.LastTarget) is not null)
            foreach (
                var touch in Pointer.Touches.Where(touch =>
                    touch.Finger != Pointer.Finger && IsOnRightOne(touch) && !IsOnItsWay(touch)
                )
            )
                GameLoop.Current.Input.PointerUp(touch.StagePosition, touch.Finger);

        if (Pointer.WentDown)
            resting = [.. Pointer.Touches.Where(HasLain).Select(touch => touch.Finger)];
        if (Pointer.WentUp && (AnswerOn(Pointer.LastTarget) is not null || IsTouchedInCheckUp))
            Array.ForEach(resting, GameLoop.Current.Input.PointerTakenBack);
        if (Pointer.WentUp && Round?.IsAnsweredByTaps == true && Round.Options.Exists(IsLastTarget))
            answeredAt = Clock.Time;
        // So has what lay there long before, even if she has only pointed at something in the story, or carried a thing.
        if (
            Pointer.WentUp
            && Round?.IsChosenByTaps == true
            && (
                stage.Rules.IsCheckUp
                    ? Round.Options.Exists(IsLastTarget)
                    : Pointer.LastTarget is not null || stage.StoryAt(Pointer.Position).Any()
            )
        )
            foreach (var touch in Pointer.Touches.Where(HasLainLong).Where(IsOnWrongOne))
                GameLoop.Current.Input.PointerTakenBack(touch.Finger);
        // Who keeps one finger on the answer does not mean what another touches meanwhile.
        if (Round?.TakesOneAnswer == true && Pointer.Touches.Any(IsOnRightOne))
            foreach (var touch in Pointer.Touches.Where(IsOnWrongOne))
                GameLoop.Current.Input.PointerTakenBack(touch.Finger);
        if (Clock.Time - answeredAt > Overlap)
        {
            foreach (var touch in Pointer.Touches.Where(touch => IsOlder(touch) && IsOnWrongOne(touch)))
                GameLoop.Current.Input.PointerTakenBack(touch.Finger);
            answeredAt = null;
        }
    }

    /// <summary>It may be touched while the host still asks, or be marked.</summary>
    private bool IsTouchedInCheckUp =>
        stage.Rules.IsCheckUp
        && Round is { } round
        && (round.IsChosenByTaps || round.TogglesMarks)
        && round.Options.Exists(option => option.Object == Pointer.LastTarget);

    private void Follow()
    {
        if (Pointer.WentDown)
            downAt[Pointer.Finger] = Clock.Time;
        foreach (var touch in Pointer.Touches)
            downAt.TryAdd(touch.Finger, Clock.Time);
        foreach (var lifted in downAt.Keys.Except(Pointer.Touches.Select(touch => touch.Finger)).ToList())
            downAt.Remove(lifted);
    }

    private static bool IsLastTarget(StagedOption option) => option.Object == Pointer.LastTarget;

    /// <summary>Who pulls both answers somewhere has yet to let go.</summary>
    private static bool IsOnItsWay(Touch touch) => Vector2.Distance(touch.StagePosition, touch.PressedAt) > Slip;

    private static bool HasLainLong(Touch touch) => touch.Rest > Long;

    private bool IsOlder(Touch touch) => downAt[touch.Finger] < answeredAt;

    /// <summary>A check-up treats all alike.</summary>
    private bool IsOnWrongOne(Touch touch) =>
        Pointer.ObjectAt(touch.StagePosition) is { } thing
        && Round!.Options.Exists(option =>
            (stage.Rules.IsCheckUp || !Round.Expects(option)) && thing.IsWithin(option.Object)
        );

    private bool HasLain(Touch touch) =>
        touch.Finger != Pointer.Finger
        && Pointer.ObjectAt(touch.StagePosition) is not null
        && !IsOnRightOne(touch)
        && (Round?.Options.Count(option => option.IsRight) is not > 1 || Clock.Time - downAt[touch.Finger] > Overlap);

    /// <summary>That counts as soon as it is lifted. A check-up treats all alike.</summary>
    private bool IsOnRightOne(Touch touch) =>
        !stage.Rules.IsCheckUp
        && AnswerOn(Pointer.ObjectAt(touch.StagePosition)) is { } answer
        && PulledAnswer.IsDue(answer, Round!);

    private static bool IsIdleOnIt(Touch touch) =>
        touch.Finger != Pointer.Finger && Pointer.ObjectAt(touch.StagePosition) == Pointer.LastTarget;

    /// <summary>
    /// A game that runs its own loop has things of its own to tap. What is right only later on is wrong until then.
    /// </summary>
    private bool IsRightInLoop(SceneObject? thing) =>
        stage is { RunsOwnLoop: true, Course.AwaitsAnswer: true }
        && Round is { } round
        && round == pressedIn
        && round.Turns.Exists(turn => turn.Right.Thing == thing)
        && round.Turns.TrueForAll(turn => turn.Wrong?.Thing != thing);

    /// <summary>One that a tap gives.</summary>
    private StagedOption? AnswerOn(SceneObject? thing) =>
        Round is { } round
        && round == pressedIn
        && round.Turns.TrueForAll(turn => turn is { HandIn: null, IsToggle: false })
        && round.Options.Find(option => option.Object == (thing?.Get<Presenter>()?.Answer ?? thing)) is { } answer
        && answer.Object.Get<InteractionManager>() is { AwaitsTap: true }
            ? answer
            : null;
}
