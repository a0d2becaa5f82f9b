namespace Tembra.Games.Challenge.Game539;

/// <summary>The timeline wiggles things while it asks. A right answer's feedback waits for its reward.</summary>
public sealed class Game_539_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            StopsWiggles = StopsWiggles.All,
            SkipFadeTime = 0.4,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    public void FadeOutCorrectAns() => FadeOutCorrectAnswer();

    public void WiggleOptionObj(SceneObject objToWiggle) => WiggleOption(objToWiggle);
}
