namespace Tembra.Games.Challenge.Game158;

/// <summary>After its intro, the game is played by the framework's rules.</summary>
public sealed class Game158_ChallengeController : ChallengeController;

/// <inheritdoc cref="Game158_ChallengeController"/>
public sealed class Game158_GameController : GameController;
