using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game547;

/// <summary>
/// The right option goes in a poof. A tap stills whatever wiggles, and a wrong one then wiggles itself.
/// </summary>
public sealed class Game_547_ChallangeController : PoofPairController
{
    protected override SceneObject? WiggleTarget(int option) => OptionObject(option);
}
