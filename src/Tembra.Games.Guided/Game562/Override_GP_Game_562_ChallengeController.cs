using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game562;

public sealed class GP_Game_562_BackGroundSprite : BackGroundSprite;

/// <summary>Only the first request for a hint in the child's first challenge is passed over.</summary>
public sealed class Override_GP_Game_562_ChallengeController : GivenObjectController<GP_Game_562_BackGroundSprite>
{
    protected override bool PassesOverFirstHint => ChallengeId == HintedChallenge;
}
