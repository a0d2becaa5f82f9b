/*
 * Gives this game its own controller type, with HandLedController's behaviour unchanged.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game549;

public sealed class Override_GP_Game_549_ChallengeController : HandLedController;
