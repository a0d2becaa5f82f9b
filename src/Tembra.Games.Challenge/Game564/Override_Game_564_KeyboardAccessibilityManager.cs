namespace Tembra.Games.Challenge.Game564;

/// <summary>An object that has been given away, and the button while it is dim, drop out of the focus walk.</summary>
public sealed class Override_Game_564_KeyboardAccessibilityManager : StageKeyboard;
