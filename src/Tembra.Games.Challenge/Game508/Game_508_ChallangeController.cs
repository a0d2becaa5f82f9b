using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game508;

/// <summary>Two options, of which the right one goes in a poof.</summary>
public sealed class Game_508_ChallangeController : PoofPairController
{
    public override PlayRules PlayRules { get; } = PoofPairRules with { ThirdWrongAnswer = null };
}
