namespace Tembra.Games.Challenge.Game540;

/// <summary>The timeline wiggles things while it asks. A right answer's feedback plays at once.</summary>
public sealed class Game_540_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Rewarded with
        {
            StopsWiggles = StopsWiggles.All,
            SkipFadeTime = 0.4,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    public void FadeOutCorrectAns() => FadeOutCorrectAnswer();

    public void WiggleOptionObj(SceneObject objToWiggle) => WiggleOption(objToWiggle);
}
