namespace Tembra.Games.Challenge.Game548;

/// <summary>Enter also taps the story's button.</summary>
public sealed class Override_Game_548_KeyboardAccessibilityManager : StageKeyboard;
