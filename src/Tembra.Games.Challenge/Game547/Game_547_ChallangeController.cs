using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game547;

/// <summary>
/// The right option goes in a poof. A tap stills whatever wiggles, and a wrong one then wiggles itself.
/// </summary>
public sealed class Game_547_ChallangeController : PoofPairController
{
    /// <summary>A letter that was not found is seen in its place, and named.</summary>
    public override PlayRules PlayRules { get; } = PoofPairRules;

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option);
}
