namespace Tembra.Games.Challenge.Game597;

/// <summary>An option is reached wherever it lies, so Enter sends it into the tray and out again.</summary>
public sealed class Game_597_Keyboard_Accessiblity : StageKeyboard;
