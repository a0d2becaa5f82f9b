/*
 * Gives the frog controller a return time of half a second.
 */
using Tembra.Games.Challenge.Sets.Ripples;

namespace Tembra.Games.Challenge.Game355;

public sealed class Game_355_ChallengeControllerOverride : FrogController
{
    protected override double ReturnTime => 0.5;
}
