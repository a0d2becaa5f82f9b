namespace Tembra.Games.Guided.Game615;

/// <summary>A signal demonstrates the second option.</summary>
public sealed class Override_GP_Game_615_ChallenegeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.DemoBySignal with { DemoOption = 1 };
}
