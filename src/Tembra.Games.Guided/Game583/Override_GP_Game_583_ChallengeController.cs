using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game583;

/// <summary>Coloured frames with a brisk hint, and a right answer that grows.</summary>
public sealed class Override_GP_Game_583_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } =
        HandLedRules with
        {
            GrowTime = 0.2,
            HintTime = 0.65,
            StopsWiggles = StopsWiggles.All,
        };
}
