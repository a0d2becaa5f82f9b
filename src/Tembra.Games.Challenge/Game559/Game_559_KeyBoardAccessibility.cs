namespace Tembra.Games.Challenge.Game559;

/// <summary>An option that has its star drops out of the focus walk, and Enter also taps the story's button.</summary>
public sealed class Game_559_KeyBoardAccessibility : StageKeyboard;
