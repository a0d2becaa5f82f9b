using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game593;

/// <summary>A right answer has a sound of its own, and every request for a hint is followed.</summary>
public sealed class Override_GP_Game_593_ChallengeController : GivenObjectController<GP_Game_593_BackGroundSprite>
{
    protected override bool PassesOverFirstHint => false;
    public override PlayRules PlayRules { get; } = PlayRules.GivenHint with { Cheer = Cheer.Sound | Cheer.Reward };
}

public sealed class GP_Game_593_BackGroundSprite : BackGroundSprite;
