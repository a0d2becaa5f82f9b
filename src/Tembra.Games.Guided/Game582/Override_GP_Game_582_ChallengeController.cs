/*
 * Plays by the hand-led rules just as the base class has them.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game582;

public sealed class Override_GP_Game_582_ChallengeController : HandLedController;
