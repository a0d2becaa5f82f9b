namespace Tembra.Games.Guided.Game555;

/// <summary>The hint rocks slowly, and a right option keeps its size.</summary>
public sealed class Override_GP_Game_555_ChallangeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.SteadyHint;
}
