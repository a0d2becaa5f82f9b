namespace Tembra.Games.Challenge.Game575;

/// <summary>The arrows take the magnet along its rail.</summary>
public sealed class Override_Game_575_KeyboardAccessibilityManager : StageKeyboard;
