namespace Tembra.Games.Challenge.Shared;

/// <summary>The timeline wiggles things while it asks, and any answer stands them upright. A skip only fades the options.</summary>
public abstract class WigglingOptionsController : RewardHoldController
{
    private const double FadeTime = 0.4;

    protected override double SkipFadeTime => FadeTime;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.SkippedUnderChallenge;

    public void FadeOutCorrectAns() => FadeOptions(option => option.IsCorrect, FadeTime, 0);

    public void WiggleOptionObj(SceneObject objToWiggle) => WiggleOption(objToWiggle);

    protected override void OnAnswer(Answer answer) => ResetRotationBeforeAnswerCheck();

    private void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();
}
