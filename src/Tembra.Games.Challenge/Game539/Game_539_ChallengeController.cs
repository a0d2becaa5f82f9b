namespace Tembra.Games.Challenge.Game539;

/// <summary>A right answer's feedback waits for its reward.</summary>
public sealed class Game_539_ChallengeController : WigglingOptionsController;
