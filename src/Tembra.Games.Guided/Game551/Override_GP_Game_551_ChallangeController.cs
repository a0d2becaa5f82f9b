namespace Tembra.Games.Guided.Game551;

/// <summary>The demonstration answers the second option.</summary>
public sealed class Override_GP_Game_551_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.DemoBySignal with { DemoOption = 1 };
}
