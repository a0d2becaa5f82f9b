namespace Tembra.Games.Challenge.Game557;

/// <summary>Enter presses and taps the story's button.</summary>
public sealed class Override_Game_557_KeyboardAccessibilityManager()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.PressAndTap });
