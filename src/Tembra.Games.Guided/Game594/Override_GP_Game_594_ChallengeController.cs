namespace Tembra.Games.Guided.Game594;

/// <summary>Framed options, of which the first rocks in challenge 2 until it is chosen.</summary>
public sealed class Override_GP_Game_594_ChallengeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.SteadyHint;
}
