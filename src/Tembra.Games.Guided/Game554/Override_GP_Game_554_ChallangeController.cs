namespace Tembra.Games.Guided.Game554;

/// <summary>The demonstration answers the first option.</summary>
public sealed class Override_GP_Game_554_ChallangeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.DemoBySignal;
}
