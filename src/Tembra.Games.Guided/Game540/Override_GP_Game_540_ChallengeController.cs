using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game540;

/// <summary>Small and big options that fade in slowly.</summary>
public sealed class Override_GP_Game_540_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } = GrowingRules with { RevealTime = 0.75 };
}
