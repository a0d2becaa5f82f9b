namespace Tembra.Games.Challenge.Game417;

/// <summary>Something for a robot, which is tapped or dragged by its own type.</summary>
public sealed class Game_417_InteractionMnager : GameOption<Game_417_ChallengeController>;
