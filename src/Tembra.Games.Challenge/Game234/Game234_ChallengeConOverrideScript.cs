using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game234;

/// <summary>The conveyor game as a challenge.</summary>
public sealed class Game234_ChallengeConOverrideScript : ConveyorController;
