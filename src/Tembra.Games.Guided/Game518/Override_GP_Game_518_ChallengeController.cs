/*
 * Rocks the first option as a hint, once after the question and again after the prompt.
 */
namespace Tembra.Games.Guided.Game518;

public sealed class Override_GP_Game_518_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Rocking with
        {
            HintedOption = 0,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterPrompt,
        };
}
