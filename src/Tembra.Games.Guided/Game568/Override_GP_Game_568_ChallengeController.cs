namespace Tembra.Games.Guided.Game568;

/// <summary>The demonstration answers the first option.</summary>
public sealed class Override_GP_Game_568_ChallengeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.DemoBySignal;
}
