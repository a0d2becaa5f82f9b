namespace Tembra.Games.Guided.Game024;

/// <summary>A card game that demonstrates its first card.</summary>
public sealed class GP_Game_024_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { DemoOption = 0 };
}
