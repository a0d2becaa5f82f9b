/*
 * Keeps the hand-led rules but for StopsWiggles, set once for each instance.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game575;

public sealed class Override_GP_Game_575_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } = HandLedRules with { StopsWiggles = StopsWiggles.All };
}
