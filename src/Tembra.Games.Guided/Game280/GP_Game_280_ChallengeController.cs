namespace Tembra.Games.Guided.Game280;

/// <summary>The card game in which every card shows this challenge's child alone.</summary>
public sealed class GP_Game_280_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { ShowsOnlyChallengeChild = true };
}
