namespace Tembra.Games.Challenge.Game585;

/// <summary>A thing on the table, which is dragged or only tapped as its own type says.</summary>
public sealed class Game_585_InteractionManager : GameOption<Game_585_ChallengeController>;
