/*
 * Takes the FramedHint rules and overrides three values, leaving the others as they are.
 */
namespace Tembra.Games.Guided.Game579;

public sealed class Override_GP_Game_579_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            HintTime = 0.65,
        };
}
