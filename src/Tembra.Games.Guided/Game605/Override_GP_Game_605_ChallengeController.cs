using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game605;

/// <summary>The child counts stars, ice pops and carrots.</summary>
public sealed class Override_GP_Game_605_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } =
        HandLedRules with
        {
            HintTime = 0.6,
            StopsWiggles = StopsWiggles.All,
        };
}
