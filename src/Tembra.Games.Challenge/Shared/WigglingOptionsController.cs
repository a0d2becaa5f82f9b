namespace Tembra.Games.Challenge.Shared;

/// <summary>The timeline wiggles things while it asks, and any answer stands them upright. A skip only fades the options.</summary>
public abstract class WigglingOptionsController : ChallengeTapController
{
    private const double FadeTime = 0.4;

    protected static readonly PlayRules WigglingOptionsRules = PlayRules.RewardHold with
    {
        SkipFadeTime = FadeTime,
        ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
    };

    public override PlayRules PlayRules => WigglingOptionsRules;

    public void FadeOutCorrectAns() => FadeOptions(option => option.IsCorrect, FadeTime, 0);

    public void WiggleOptionObj(SceneObject objToWiggle) => WiggleOption(objToWiggle);

    protected override void OnAnswer(Answer answer) => ResetRotationBeforeAnswerCheck();

    private void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();
}
