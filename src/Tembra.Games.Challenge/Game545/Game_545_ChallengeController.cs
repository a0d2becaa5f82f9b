/*
 * Sets the play rules for this game and holds back the wiggle as wrong answers near their limit.
 */
namespace Tembra.Games.Challenge.Game545;

/// <summary>Only the first two wrong taps wiggle.</summary>
public sealed class Game_545_ChallengeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            WiggleTime = 0.3,
            CorrectHold = PlayRules.UsualHold,
        };

    public override void WiggleOption(SceneObject objToWiggle)
    {
        // With a limit of 3, counts 0 and 1 still wiggle and 2 does not.
        if (wrongAnsGivenCount < WrongAnswerLimit - 1)
            base.WiggleOption(objToWiggle);
    }
}
