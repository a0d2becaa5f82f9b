using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game553;

/// <summary>
/// The right option keeps its size, and a big option's picture shows from the start until a skip dims it.
/// </summary>
public sealed class Override_GP_Game_553_ChallengeController : HandLedController;
