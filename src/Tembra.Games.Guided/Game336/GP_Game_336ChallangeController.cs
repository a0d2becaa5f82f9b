namespace Tembra.Games.Guided.Game336;

/// <summary>The right number flies to its place in a row, and its feedback waits until it is there.</summary>
public sealed class GP_Game_336ChallangeController : GuidedController
{
    private const double NumberFadeInTime = 0.35;

    public required SceneObject pinkTray;
    public required SceneObject[] opp1Objects;
    public required SceneObject[] opp2Objects;
    public required SceneObject[] opp3Objects;

    /// <summary>Where in its holder every option starts a challenge.</summary>
    public Vector2 position;

    public override PlayRules PlayRules { get; } = PlayRules.SlowSkip with { Cheer = Cheer.Sound };

    public override void FadeInAllOptions()
    {
        if (ChallengeId == 1)
            Fade(pinkTray, 1, SkipFadeTime);
        base.FadeInAllOptions();
    }

    public void FadeInNumbers() => FadeNumbers(1, NumberFadeInTime);

    protected override void OnFeedbackOver(int challenge)
    {
        FadeOutNumbers();
        Fade(OptionObject(ansId), 0, SkipFadeTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.LocalPosition = position;
    }

    protected override Task FollowUp(Answer answer) => IsRunningOn ? PlayFeedback(answer) : base.FollowUp(answer);

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            return base.PlayFeedback(answer);
        MoveNumber(answer);
        return Task.CompletedTask;
    }

    protected override void OnAnswerSeen(int challenge) => FadeOutNumbers();

    private void MoveNumber(Answer answer)
    {
        timeLineControllerInstance.Pause();
        var place = answer.Option.targetObjData[0].targetObject!;
        TransformAnimation.Fly(
            answer.Object,
            place.Position,
            withScaling: false,
            number =>
            {
                place.Active = false;
                SparkleAt(number.Position);
                if (IsRunningOn)
                    timeLineControllerInstance.Play();
                else
                    JumpToSpecificTime(FeedbackTime(answer));
            }
        );
    }

    private void FadeOutNumbers() => FadeNumbers(0, SkipFadeTime);

    private void FadeNumbers(float alpha, double seconds)
    {
        SceneObject[][] byChallenge = [opp1Objects, opp2Objects, opp3Objects];
        foreach (var number in byChallenge.ElementAtOrDefault(ChallengeId - 1) ?? [])
            Fade(number, alpha, seconds);
    }
}
