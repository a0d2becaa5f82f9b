namespace Tembra.Games.Challenge.Game572;

/// <summary>The arrows take the starfish along its rail.</summary>
public sealed class Override_Game_572_KeyboardAccessibilityManager : StageKeyboard;
