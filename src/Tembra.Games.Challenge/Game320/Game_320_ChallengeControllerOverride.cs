/*
 * Plays as FrogController does, but with a return time of zero.
 */
using Tembra.Games.Challenge.Sets.Ripples;

namespace Tembra.Games.Challenge.Game320;

public sealed class Game_320_ChallengeControllerOverride : FrogController
{
    protected override double ReturnTime => 0;
}
