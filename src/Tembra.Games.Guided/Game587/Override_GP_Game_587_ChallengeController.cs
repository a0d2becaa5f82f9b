/*
 * Takes the FramedHint rules and overrides four values, with the pointing lasting as long as the
 * wiggler's shake.
 */
namespace Tembra.Games.Guided.Game587;

public sealed class Override_GP_Game_587_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            PointingTime = Wiggler.ShakeTime,
            HintTime = 0.65,
        };
}
