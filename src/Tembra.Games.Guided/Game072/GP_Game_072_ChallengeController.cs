namespace Tembra.Games.Guided.Game072;

/// <summary>A card game in which the voice changes over by signal.</summary>
public sealed class GP_Game_072_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { DemoOption = 1 };

    public void ChangeMouth() => SwitchToSecondMouthResolver();
}
