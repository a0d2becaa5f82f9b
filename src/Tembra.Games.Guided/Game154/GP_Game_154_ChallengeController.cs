namespace Tembra.Games.Guided.Game154;

/// <summary>The card game just as it comes.</summary>
public sealed class GP_Game_154_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { ShowsOnlyChallengeChild = true };
}
