/*
 * Adjusts the framed play rules for the senses game; with AvatarCheers off, the avatar's
 * celebration comes from the signal that Game538Scene puts before the ending.
 */
namespace Tembra.Games.Guided.Game538;

/// <summary>The avatar only turns to a right answer.</summary>
public sealed class Override_GP_Game_538_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Framed with
        {
            Cheer = Cheer.Reward,
            AvatarCheers = false,
            GrowTime = 0.15,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            RefreshesOptionsAfterCorrect = false,
            SkipFadeTime = null,
            WiggleTime = 0.3,
        };
}
