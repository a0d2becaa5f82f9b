/*
 * Takes the PlayRules.SameCards rules and overrides just the wrong-card wiggle and which child is
 * shown.
 */
namespace Tembra.Games.Guided.Game439;

/// <inheritdoc/>
public sealed class GP_Game_439_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            WrongWiggle = WiggleMoment.AfterScore,
            ShowsOnlyChallengeChild = true,
        };
}
