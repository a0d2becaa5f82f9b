using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game574;

/// <summary>
/// Frames that change with the challenge. Every mistake counts once, and the right option keeps its size.
/// </summary>
public sealed class Override_GP_Game_574_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } = HandLedRules with { StopsWiggles = StopsWiggles.All };
}
