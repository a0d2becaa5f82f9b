using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game517;

/// <summary>
/// A right card chimes and grows at once, and every request for a hint is followed, with a quick rocking.
/// </summary>
public sealed class GP_Game_517_Challenge_Controller : GivenController
{
    public override PlayRules PlayRules { get; } =
        QuietRules with
        {
            Cheer = Cheer.Sound | Cheer.Grow | Cheer.Reward,
            HintTime = 0.4,
            PressesInDemonstration = false,
        };

    protected override bool PassesOverFirstHint => false;
}
