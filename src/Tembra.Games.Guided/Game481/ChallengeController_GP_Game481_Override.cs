namespace Tembra.Games.Guided.Game481;

/// <summary>The pictures of one challenge, and the one that shows its answer in place.</summary>
public sealed record GP_Game481ChallengeData(IReadOnlyList<SceneObject> challengeOptions, SceneObject correctAnswer);

/// <summary>The child answers from the first challenge on. The right option rocks as a hint, and flies to its place.</summary>
public sealed class ChallengeController_GP_Game481_Override : ChallengeController
{
    private const int UnhintedChallenge = 3;
    private const double FadeTime = 0.35;
    private const double OneRock = 0.2;
    private const double FlightDelay = 0.6;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<GP_Game481ChallengeData> gameChallengedata;
    public required RewardController rewardController;
    public float targetScale = 1.2f;
    public float timeToLerp = 0.3f;

    private int digitCount;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
        };

    private GP_Game481ChallengeData Display => gameChallengedata[ChallengeId - 1];

    public void Enlarge(SceneObject thing) => thing.ScaleTo(thing.Scale * targetScale, timeToLerp);

    /// <summary>Rocks the next of the challenge's pictures, passing over the first.</summary>
    public void WiggleChallengeOption() => RockOnce(Display.challengeOptions.ElementAtOrDefault(++digitCount));

    public void ResetCoroutine() => digitCount = 0;

    public override void QuestionFinished()
    {
        foreach (var option in Options.Where(option => option.IsCorrect && ChallengeId != UnhintedChallenge))
            Wiggles.Rock(option.interactionObject, Wiggler.ShakeTime);
        base.QuestionFinished();
    }

    public override void CorrectAnswerFinished() => ClearDisplayThen(base.CorrectAnswerFinished);

    /// <summary>A skipped challenge counts as passed.</summary>
    public override void SkipAnimFinished()
    {
        if (QuestionId > 0)
            uniGameControllerInstance.successfullCompleteChallenges++;
        timeLineControllerInstance.Pause();
        ClearDisplayThen(base.SkipAnimFinished);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ResetCoroutine();
        Wiggles.StopAll();
        foreach (var picture in Display.challengeOptions)
            Fade(picture, 1, FadeTime);
    }

    protected override void OnCorrect(Answer answer)
    {
        if (ChallengeId == 1)
            correctAnsGivenForCurrentChallenge++;
        rewardController.PlayRewardsWithAsync(answer.Object.Position);
        SetCorrectAnswer(answer.Object, Display.correctAnswer);
    }

    protected override void OnWrong(Answer answer) => RockOnce(answer.Object);

    private void SetCorrectAnswer(SceneObject option, SceneObject place)
    {
        Wiggles.Stop(option);
        option.ScaleTo(targetScale, timeToLerp);
        After(
            FlightDelay,
            () => option.Get<TransformAnimation>()?.MoveTo(place.Position, withScaling: true, _ => place.Active = true)
        );
    }

    private void RockOnce(SceneObject? thing) => Wiggles.Shake(thing, OneRock, cycles: 1);

    private void ClearDisplayThen(Action goOn)
    {
        foreach (var picture in Display.challengeOptions.Append(Display.correctAnswer))
            Fade(picture, 0, FadeTime);
        After(FadeTime, goOn);
    }
}
