using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game586;

/// <summary>
/// The demonstration answers the third option, and the game's first request for a hint is passed over.
/// </summary>
public sealed class Override_GP_Game_586_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = QuietRules with { DemoOption = 2 };
}
