using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game262;

/// <summary>The card game, with a wiggle for a wrong answer.</summary>
public sealed class GP_Game_262_ChallengeController : GP_Game_029ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.SpokenCards with { WrongWiggle = WiggleMoment.AfterJump };
}
