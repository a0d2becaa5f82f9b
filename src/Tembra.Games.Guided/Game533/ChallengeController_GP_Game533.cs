namespace Tembra.Games.Guided.Game533;

/// <summary>
/// The child answers from the first challenge on. A right answer grows, and in challenge 2 it rocks as a hint.
/// </summary>
public sealed class ChallengeController_GP_Game533 : ChallengeController
{
    /// <summary>What an option lies on: a part of its parent.</summary>
    public const string Plate = "Plate";

    private const int HintedChallenge = 2;

    private const double GrowTime = 0.35;
    private const double ShrinkTime = 0.1;
    private const float Growth = 1.1f;
    private const float GlowGrowth = 1.26f;
    private const float Dimmed = 0.5f;
    private const float Pale = 0.3f;

    /// <summary>What rocks as the hint.</summary>
    public required SceneObject correctAnswer;
    public required RewardController rewardController;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.Passed,
            StopsWiggles = StopsWiggles.All,
        };

    public override void QuestionFinished()
    {
        if (ChallengeId == HintedChallenge)
            WiggleAnswer();
        base.QuestionFinished();
    }

    public void WiggleAnswer() => Wiggles.Rock(correctAnswer, Wiggler.ShakeTime);

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in challenge > 1 ? Options : [])
            option.interactionObject.ScaleTo(1, ShrinkTime);
    }

    protected override void OnCorrect(Answer answer)
    {
        rewardController.PlayRewardsWithAsync(answer.Object.Position);
        answer.Object.ScaleTo(Growth, GrowTime);
        if (ChallengeId == 1)
            answer.Object.Parent!.Part(Plate).ScaleTo(GlowGrowth, GrowTime);
        else
            FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);
    }

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);

    protected override void OnLost(int challenge) => Wiggles.StopAll();

    protected override void ClearMistakes() => FadeMistakes(Pale);

    /// <summary>The cookies stay for the next round.</summary>
    protected override void ClearOptions() => FadeMistakes(1);

    private void FadeMistakes(float alpha) => FadeOptions(option => !option.IsCorrect, FadeSpeed, alpha);
}
