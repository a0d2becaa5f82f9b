using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game506;

/// <summary>Options on backgrounds, of which the second rocks as a hint in challenge 2.</summary>
public sealed class Override_GP_Game_506_ChallengeController : GivenController
{
    public override PlayRules PlayRules => HintedRules;
}
