/*
 * Adapts the rules of the guided jump game, with mouths switched by signal and a skip fade of 0.5,
 * and drops the prompt after mistakes in challenge 3 alone.
 */
namespace Tembra.Games.Guided.Game210;

/// <summary>The third challenge has no reminder after a mistake.</summary>
public sealed class GP_Game_210_ChallengeController : GuidedController
{
    private const int ChallengeWithoutPrompt = 3;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.BySignal,
            SkipFadeTime = 0.5,
        };

    public override bool PromptsAfterMistakesIn(int challenge) => challenge != ChallengeWithoutPrompt;
}
