namespace Tembra.Games.Challenge.Game585;

/// <summary>A thing on the tray, to be held into the light.</summary>
public sealed class Game_585_InteractionManager : GameOption<Game_585_ChallengeController>;
