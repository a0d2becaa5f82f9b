namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing is judged while the host speaks. Yet a child who knows the answer before he has asked to the end, or corrects
/// herself while he tells what was wrong, has given it, and it counts as soon as he has finished.
/// </summary>
internal sealed class EarlyAnswer(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question touches things for fun before it.</summary>
    private const double LastWords = 4;

    private readonly List<(InteractionManager Answer, double Time)> tapped = [];
    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The finger came down while nothing was judged. Otherwise the game has judged the tap itself.</summary>
    private bool isEarly;

    protected override void OnUpdate()
    {
        if (stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is var current && current != round)
        {
            (round, isAsked, isEarly) = (current, false, false);
            tapped.Clear();
        }
        if (!isAsked && stage.Course.AwaitsAnswer)
        {
            isAsked = true;
            tapped.RemoveAll(tap => Clock.Time - tap.Time > LastWords);
        }
        if (Pointer.WentDown)
            isEarly = !StaticGameValues.CanClickGameOptions;
        if (Pointer.WentUp)
            Remember();
        if (!isAsked || tapped.FindIndex(tap => tap.Answer.AwaitsTap) is not (>= 0 and var next))
            return;
        var answer = tapped[next].Answer;
        tapped.RemoveAt(next);
        answer.Tap();
    }

    /// <summary>Whatever else the child taps last, she has thought again. A check-up does not know of right and wrong.</summary>
    private void Remember()
    {
        var answer = isEarly && !StaticGameValues.CanClickGameOptions ? TappedAnswer() : null;
        tapped.RemoveAll(tap => answer is null || tap.Answer == answer || stage.Rules.IsCheckUp);
        if (answer is not null)
            tapped.Add((answer, Clock.Time));
    }

    /// <summary>
    /// What has been made is judged only once it is handed in, and of what is answered in an order, only one thing is next.
    /// </summary>
    private InteractionManager? TappedAnswer() =>
        round is { Lesson.IsInOrder: false }
        && round.Options.Exists(option => !option.IsRight)
        && round.IsAnsweredByTaps
            ? round
                .Options.Find(option =>
                    (option.IsRight || stage.Rules.IsCheckUp)
                    && !round.HasJustNamed(option)
                    && option.Object.Get<HitArea>()?.Contains(Pointer.Position) == true
                )
                ?.Object.Get<InteractionManager>()
            : null;
}
