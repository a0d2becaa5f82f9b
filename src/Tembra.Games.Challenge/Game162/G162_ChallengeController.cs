namespace Tembra.Games.Challenge.Game162;

/// <summary>A drag game whose third challenge ends in a show.</summary>
public sealed class G162_ChallengeController : ChallengeController
{
    public const int SpecialChallenge = 3;

    // The options whose pictures and sections serve any first and any last drop in a check-up's special challenge.
    private const int FirstOfPair = 0;
    private const int LastOfPair = 2;
    private const double Hold = 0.5;
    private const float SlidingTime = 0.4f;

    private bool isOpportunityHasSpecialAnimation => ChallengeId == SpecialChallenge;
    private bool IsSpecialCheckUp => isOpportunityHasSpecialAnimation && Rules.IsCheckUp;
    private OptionDataContainer StandIn => Options[HasAllCorrectAnswers ? LastOfPair : FirstOfPair];

    public void FadeWrongOptions() => FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);

    public override void CorrectAnswerFinished() => FinishFeedback(base.CorrectAnswerFinished);

    public override void EECorrectAnswerFinished() => FinishFeedback(base.EECorrectAnswerFinished);

    /// <summary>In a check-up a wrong drop, too, is one of those that the challenge needs.</summary>
    protected override void ReactToWrongAnswer()
    {
        if (!Rules.IsCheckUp || ++correctAnsGivenForCurrentChallenge >= Rules.totalCorrectOptionsInEachChallenge)
            base.ReactToWrongAnswer();
        if (Rules.IsCheckUp && challengeCompleted)
            FadeOtherOptions(ansId);
    }

    /// <summary>The shelf takes a toy anywhere, and each slides to a place of its own, as small as it will be there.</summary>
    protected override void PlaceOption(Answer answer)
    {
        if (answer.Target?.spriteObject?.Picture().Bounds is not { } place)
        {
            base.PlaceOption(answer);
            return;
        }
        var (toy, mover) = (answer.Object.Picture(), answer.Object.Require<TransformAnimation>());
        mover.speed = Vector2.Distance(toy.Bounds.Center, place.Center) / SlidingTime;
        answer.Object.ScaleTo(answer.Object.Scale.X * place.Height / toy.Bounds.Height, SlidingTime);
        mover.MoveTo(place.Center, withScaling: false, _ => Land(answer));
    }

    protected override void FillTarget(Answer answer) =>
        (IsSpecialCheckUp ? StandIn.targetObjData[0] : answer.Target)?.spriteObject?.Active = true;

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, Hold);

    protected override double FeedbackTime(Answer answer) =>
        (IsSpecialCheckUp ? StandIn : answer.Option).interactionOptionData.interactionTimeOnTimeline;

    /// <summary>What has been tidied away stays on the shelf.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            option.targetObjData[0].spriteObject?.Active = true;
    }

    private void FinishFeedback(Action asUsual)
    {
        if (!isOpportunityHasSpecialAnimation)
        {
            asUsual();
            return;
        }
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        if (HasAllCorrectAnswers)
            Run(async () =>
            {
                await WindDownChallenge();
                PlaySpecialAnimation();
            });
    }
}
