using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game542;

/// <summary>Two options, of which the right one goes in a poof.</summary>
public sealed class Game_542_ChallangeController : PoofPairController
{
    public override PlayRules PlayRules { get; } = PoofPairRules with { ThirdWrongAnswer = null };
}
