using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game561;

/// <summary>Frames in yellow, purple and red. Signals bring in the big option and play the demonstration.</summary>
public sealed class Override_GP_Game_561_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } =
        GrowingRules with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Sound | Cheer.Reward,
            StopsWiggles = StopsWiggles.Hint,
        };
}
