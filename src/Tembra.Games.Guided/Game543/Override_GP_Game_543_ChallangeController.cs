namespace Tembra.Games.Guided.Game543;

/// <summary>The demonstration answers the first option, and the hint rocks the second.</summary>
public sealed class Override_GP_Game_543_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SteadyHint with
        {
            DemoOption = 0,
            HintTime = 0.6,
            GrowTime = 0.2,
            HintedOption = 1,
        };
}
