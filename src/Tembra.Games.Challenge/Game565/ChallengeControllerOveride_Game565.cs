namespace Tembra.Games.Challenge.Game565;

/// <summary>Once a tap is counted, its option grows with a reward or wiggles.</summary>
public sealed class ChallengeControllerOveride_Game565 : ChallengeTapController
{
    private const double GrowTime = 0.25;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            SkipFadeTime = 0.35,
            ThirdWrongAnswer = null,
        };

    protected override void OnFeedbackOver(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer) => Resize(answer.Object, Grown, GrowTime);
}
