using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game614;

/// <summary>Coloured frames, all of which are revealed together.</summary>
public sealed class Override_GP_Game_614_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override int? RevealStopsAt => null;
}
