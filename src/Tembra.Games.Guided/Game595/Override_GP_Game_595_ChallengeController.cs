/*
 * Plays by the hand-led rules, changed only in that StopsWiggles is All.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game595;

public sealed class Override_GP_Game_595_ChallengeController : HandLedController
{
    public override PlayRules PlayRules { get; } = HandLedRules with { StopsWiggles = StopsWiggles.All };
}
