namespace Tembra.Games.Challenge.Game563;

/// <summary>The options open while the host speaks on. The right one grows until its feedback is over.</summary>
public sealed class Override_Game_563_ChallengeController : ChallengeTapController
{
    private const float Enlarged = 1.15f;
    private const double GrowTime = 0.4;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };

    public override void QuestionFinished() => AcceptOptionInput();

    public void ResetOptionScale() => ResizeOptions(1, seconds: 0);

    protected override void OnFeedbackOver(int challenge) => ResetOptionScale();

    protected override void OnCorrect(Answer answer) => StartRoutine(() => EnlargeImageAnim(answer.Object, Enlarged));

    private static Task EnlargeImageAnim(SceneObject objectToScale, float targetScale) =>
        Growth.ScaleObject(objectToScale, GrowTime, targetScale);
}
