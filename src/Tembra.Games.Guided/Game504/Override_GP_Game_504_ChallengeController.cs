using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game504;

/// <summary>Yellow, purple and pink frames, with no rocking hint.</summary>
public sealed class Override_GP_Game_504_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => GrowingRules;
}
