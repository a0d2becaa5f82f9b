using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game593;

/// <summary>A right answer has a sound of its own, and every request for a hint is followed.</summary>
public sealed class Override_GP_Game_593_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = QuietRules with { Cheer = Cheer.Sound | Cheer.Reward };

    protected override bool PassesOverFirstHint => false;
}
