using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game545;

/// <summary>Yellow, purple and pink frames, and big options that a signal of their own reveals.</summary>
public sealed class Override_GP_Game_545_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } = GrowingRules with { StopsWiggles = StopsWiggles.Hint };
}
