using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game547;

/// <summary>The frames are yellow, then purple, then pink, and the right option grows.</summary>
public sealed class Override_GP_Game_547_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => GrowingRules;
}
