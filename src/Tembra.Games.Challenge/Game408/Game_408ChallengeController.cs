namespace Tembra.Games.Challenge.Game408;

/// <summary>
/// Options lie around a picture that changes with every challenge. The third wrong tap moves on without a word.
/// </summary>
public sealed class Game_408ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            WiggleTime = 1,
            FeedbackWaits = true,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };
}
