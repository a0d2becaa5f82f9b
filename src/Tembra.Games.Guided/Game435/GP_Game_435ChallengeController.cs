using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game435;

/// <summary>The card game, with a wiggle for the first two wrong cards of a challenge.</summary>
public sealed class GP_Game_435ChallengeController : GP_Game_029ChallengeController
{
    public override PlayRules PlayRules => WigglingTwice;
}
