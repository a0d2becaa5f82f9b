using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game340;

/// <summary>The conveyor game as a challenge.</summary>
public sealed class Override_Game_340_ChallengeController : ConveyorController;
