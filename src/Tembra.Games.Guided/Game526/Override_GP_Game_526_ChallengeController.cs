/*
 * Copies the framed-hint rules with this game's own timings and demonstrated option, and leaves
 * the shared preset as it is.
 */
namespace Tembra.Games.Guided.Game526;

public sealed class Override_GP_Game_526_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 0,
            FeedbackDelay = 0.2,
            SkipFadeTime = 0.35,
            GrowTime = 0,
            PointingTime = 0.4,
        };
}
