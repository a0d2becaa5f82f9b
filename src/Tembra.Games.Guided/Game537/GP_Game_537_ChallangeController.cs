namespace Tembra.Games.Guided.Game537;

/// <summary>The hint rocks briskly, and a right option grows.</summary>
public sealed class GP_Game_537_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SteadyHint with { HintTime = 0.6, GrowTime = 0.2 };
}
