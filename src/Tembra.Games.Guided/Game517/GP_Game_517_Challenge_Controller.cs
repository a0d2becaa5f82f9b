using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game517;

public sealed class BackGroundColor : BackGroundSprite;

/// <summary>A right card chimes and grows at once, and every request for a hint is followed, with a quick rocking.</summary>
public sealed class GP_Game_517_Challenge_Controller : GivenObjectController<BackGroundColor>
{
    public override PlayRules PlayRules { get; } =
        PlayRules.GivenHint with
        {
            Cheer = Cheer.Sound | Cheer.Grow | Cheer.Reward,
        };
    protected override double InfiniteWiggleSpeed => 0.4;
    protected override bool PassesOverFirstHint => false;
    protected override bool PressesInDemonstration => false;
}
