namespace Tembra.Games.Challenge.Shared;

/// <summary>
/// A right option is spent, and the child goes straight on to the next: only the last one has feedback. Each option has
/// a marker beside it.
/// </summary>
public abstract class FindingController : ChallengeTapController
{
    protected const double MarkerFadeTime = 0.5;

    protected static readonly PlayRules FindingRules = PlayRules.RewardAndSound with
    {
        WrongWiggle = WiggleMoment.BeforeJump,
        SkipFadeTime = MarkerFadeTime,
    };

    public override PlayRules PlayRules => FindingRules;

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override async Task FollowUp(Answer answer)
    {
        await WaitForSecondAsync(FeedbackDelay);
        if (answer.IsCorrect && !HasAllCorrectAnswers)
        {
            ResetVerablesAfterDragDrop();
            return;
        }
        timeLineControllerInstance.Pause();
        OnFeedback();
        await (GivesUp ? GiveUp() : PlayFeedback(answer));
    }

    /// <summary>The timeline is about to answer a tap.</summary>
    protected virtual void OnFeedback() { }

    protected override void FadeOptionsForSkip()
    {
        base.FadeOptionsForSkip();
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeEach(Options.Select(option => option.Marker), 0, MarkerFadeTime);
    }
}
