namespace Tembra.Games.Guided.Game067;

/// <summary>A card game in which a card shows only the current challenge's child.</summary>
public sealed class GP_Game_067_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { ShowsOnlyChallengeChild = true };
}
