namespace Tembra.Games.Guided.Game627;

/// <summary>The demonstration takes the second option, and in challenge 2 the first one rocks.</summary>
public sealed class Override_GP_Game_627_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.DemoBySignal with { DemoOption = 1 };
}
