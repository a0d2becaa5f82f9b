/*
 * Takes its behaviour from HandLedController and adds nothing of its own.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game614;

public sealed class Override_GP_Game_614_ChallengeController : HandLedController;
