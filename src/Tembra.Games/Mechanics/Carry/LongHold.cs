namespace Tembra.Games.Mechanics;

/// <summary>
/// A child may bring a thing to its place, keep her finger there, and wait for something to happen. So after a while she has
/// let it go. Anywhere else she is asked again, for no idle clock runs while she holds something.
/// </summary>
internal sealed class LongHold(Stage stage) : Component
{
    /// <summary>In seconds. She may still want to move it.</summary>
    private const double LongestHold = 5;

    /// <summary>In seconds. She may think about it, too, and in a check-up she may do so anywhere.</summary>
    private const double LongestThought = 15;

    /// <summary>In units. Within it, a finger that rests is never quite still.</summary>
    private const float Still = 0.2f;

    /// <summary>Where the finger rests, and since when.</summary>
    private (Vector2 Place, double Since) rest;

    private bool IsCheckUp => stage.Rules.IsCheckUp;

    protected override void OnUpdate()
    {
        if (!Pointer.IsDown || Vector2.Distance(Pointer.Position, rest.Place) > Still)
            rest = (Pointer.Position, Clock.Time);
        var time = Clock.Time - rest.Since;
        if (
            time > (IsCheckUp ? LongestThought : LongestHold)
            && stage.CurrentRound is { } round
            && (IsInPlace(round) || IsOnAnswer(round))
        )
            GameLoop.Current.Input.PointerUp(Pointer.StagePosition, Pointer.Finger);
        else if (time > LongestThought && Pointer.IsCarrying && stage.Course.HasLongBeenSilent)
        {
            rest.Since = Clock.Time;
            stage.Course.AskAgain();
        }
    }

    /// <summary>A check-up treats all places alike.</summary>
    private bool IsInPlace(StagedRound round) =>
        Pointer.Target is { IsInHand: true } held
        && (
            round.Turns.Exists(turn =>
                turn.Right.Thing == held && turn.When?.Invoke() != false && turn.Right.EndsAt(Pointer.Position)
            )
            || round.Options.Find(option => option.Object == held) is { Record: var option }
                && option
                    .targetObjData.Where((_, place) => IsCheckUp || option.GetObjDropResult(place))
                    .Any(place => place.targetObject?.Get<HitArea>()?.Contains(Pointer.Position) == true)
        );

    /// <summary>She has come there from something that the story shows, or from another answer.</summary>
    private bool IsOnAnswer(StagedRound round) =>
        !IsCheckUp
        && round.IsChosenByTaps
        && Pointer.ObjectAt(Pointer.StagePosition) is { } thing
        && round.Options.Find(option => thing.IsWithin(option.Object)) is { } answer
        && answer.Object.Get<InteractionManager>() is { AwaitsTap: true }
        && PulledAnswer.IsDue(answer, round);
}
