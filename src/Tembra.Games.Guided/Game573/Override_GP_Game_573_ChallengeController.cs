using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game573;

/// <summary>Frames are yellow, purple and red in the first three challenges, and green round a right answer.</summary>
public sealed class Override_GP_Game_573_ChallengeController : HandLedController;
