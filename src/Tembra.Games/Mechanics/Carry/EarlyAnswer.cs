namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing is judged while the host tells what was wrong. Yet a child who corrects herself just then has given her
/// answer, and it counts as soon as he has finished.
/// </summary>
internal sealed class EarlyAnswer(Stage stage) : Component
{
    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The finger came down while nothing was judged. Otherwise the game has judged the tap itself.</summary>
    private bool isEarly;

    /// <summary>What the child has tapped last.</summary>
    private InteractionManager? tapped;

    protected override void OnUpdate()
    {
        var current = stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);
        if (current != round)
            (round, isAsked, isEarly, tapped) = (current, false, false, null);
        isAsked |= stage.Course.AwaitsAnswer;
        if (Pointer.WentDown)
            isEarly = isAsked && !StaticGameValues.CanClickGameOptions;
        if (Pointer.WentUp)
            tapped = isEarly && !StaticGameValues.CanClickGameOptions ? TappedAnswer() : null;
        if (tapped is not { AwaitsTap: true } answer)
            return;
        tapped = null;
        answer.Tap();
    }

    /// <summary>
    /// What has been made is judged only once it is handed in, and of what is answered in an order, only one thing is next.
    /// </summary>
    private InteractionManager? TappedAnswer() =>
        round is { Lesson.IsInOrder: false }
        && round.Options.Exists(option => !option.IsRight)
        && round.Turns.TrueForAll(turn => turn is { Right.Way: null, HandIn: null, IsToggle: false })
            ? round
                .Options.Find(option =>
                    option.IsRight && option.Object.Get<HitArea>()?.Contains(Pointer.Position) == true
                )
                ?.Object.Get<InteractionManager>()
            : null;
}
