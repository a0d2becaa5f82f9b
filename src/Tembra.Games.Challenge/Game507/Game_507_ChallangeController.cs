using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game507;

/// <summary>A wiggle runs on to its end, even through the next answer.</summary>
public sealed class Game_507_ChallangeController : PoofPairController
{
    public override PlayRules PlayRules { get; } = PoofPairRules with { StopsWiggles = StopsWiggles.None };
}
