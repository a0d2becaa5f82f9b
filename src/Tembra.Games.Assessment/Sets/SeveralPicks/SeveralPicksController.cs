namespace Tembra.Games.Assessment.Sets.SeveralPicks;

/// <summary>
/// A check-up in which the child picks as many options as there are right ones, whether right or wrong.
/// </summary>
public abstract class SeveralPicksController : CheckUpController
{
    protected static readonly PlayRules SeveralPicksRules = PlayRules.Plain with { EveryAnswerCounts = true };

    public override PlayRules PlayRules => SeveralPicksRules;

    /// <summary>Only the last pick ends the opportunity, so the child is reminded of the others.</summary>
    protected override void ReactToWrongAnswer()
    {
        base.ReactToWrongAnswer();
        challengeCompleted = correctAnsGivenForCurrentChallenge + 1 >= Rules.totalCorrectOptionsInEachChallenge;
    }

    /// <summary>Marks the option as picked, so that it cannot be picked again, and stands still.</summary>
    protected void KeepPick(Answer answer)
    {
        answer.Option.tappedOnce = true;
        answer.Object.Get<Collider>()?.Enabled = false;
        ShowMark(answer.Option);
        timeLineControllerInstance.Pause();
    }
}
