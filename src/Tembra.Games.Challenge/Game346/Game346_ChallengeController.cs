using Tembra.Games.Challenge.Coconuts;

namespace Tembra.Games.Challenge.Game346;

/// <summary>The coconut game with larger sides, in which any split that makes the number is right.</summary>
public sealed class Game346_ChallengeController : CoconutController;

public sealed class Game346_InteractionManager : CoconutInteraction;
