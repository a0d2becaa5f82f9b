namespace Tembra.Games.Guided.Game187;

/// <summary>The card game just as it comes.</summary>
public sealed class GP_Game_187_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { ShowsOnlyChallengeChild = true };
}
