namespace Tembra.Games.Challenge.Game436;

/// <summary>A right answer sparkles. A skipped challenge only fades away, and the avatar stays as it is.</summary>
public sealed class Game_436_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeInAnswerOptions() => FadeInAllOptionSprites();
}
