using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game570;

/// <summary>The demonstration presses the second card, and every request for a hint is followed.</summary>
public sealed class Override_GP_Game_570_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = QuietRules with { DemoOption = 1 };

    protected override bool PassesOverFirstHint => false;
}
