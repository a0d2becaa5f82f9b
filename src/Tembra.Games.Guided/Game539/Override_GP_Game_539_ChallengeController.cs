using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game539;

/// <summary>Options on backgrounds, with no hint but what the timeline gives.</summary>
public sealed class Override_GP_Game_539_ChallengeController : GivenController
{
    public override PlayRules PlayRules => OneByOneRules;

    protected override bool PassesOverFirstHint => false;
}
