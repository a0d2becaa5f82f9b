using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game507;

/// <summary>Yellow, purple and pink frames, with an answer that rocks as a hint.</summary>
public sealed class Override_GP_Game_507_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => GrowingRules;
}
