/*
 * Rocks option 1 as a hint, after the question and after a prompt; Game508Scene places the answer
 * by this same HintedOption.
 */
namespace Tembra.Games.Guided.Game508;

public sealed class Override_GP_Game_508_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Rocking with
        {
            HintedOption = 1,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterPrompt,
        };
}
