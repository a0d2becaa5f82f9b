namespace Tembra.Games.Challenge.Game556;

/// <summary>Enter presses and taps the story's button.</summary>
public sealed class KeyboardAccessibilityManagerGenericScript_Game_556()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.PressAndTap });
