namespace Tembra.Games.Guided.Game592;

/// <summary>A signal demonstrates the second option.</summary>
public sealed class Override_GP_Game_592_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.DemoBySignal with { DemoOption = 1 };
}
