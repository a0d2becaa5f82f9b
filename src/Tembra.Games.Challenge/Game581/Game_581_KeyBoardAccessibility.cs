namespace Tembra.Games.Challenge.Game581;

/// <summary>A photo that has been found drops out of the focus walk.</summary>
public sealed class Game_581_KeyBoardAccessibility : StageKeyboard;
