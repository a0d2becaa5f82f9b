using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game622;

/// <summary>The frames are yellow, then purple, then red. The answer to challenge 1 dips as under a finger.</summary>
public sealed class Override_GP_Game_622_ChallengeController : HandLedController;
