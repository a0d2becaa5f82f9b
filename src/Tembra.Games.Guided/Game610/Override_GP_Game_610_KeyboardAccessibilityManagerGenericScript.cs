namespace Tembra.Games.Guided.Game610;

/// <summary>Enter presses a gem.</summary>
public sealed class Override_GP_Game_610_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { ExtraTouch = ExtraTouch.Press });
