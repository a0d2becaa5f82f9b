using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game537;

/// <summary>The hint rocks briskly, and a right option grows.</summary>
public sealed class GP_Game_537_ChallangeController : SteadyHintController
{
    protected override double HintWiggleTime => 0.6;
    protected override double? GrowTime => 0.2;
}
