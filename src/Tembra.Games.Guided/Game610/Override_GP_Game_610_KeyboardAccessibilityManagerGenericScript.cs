namespace Tembra.Games.Guided.Game610;

/// <summary>Enter presses a gem.</summary>
public sealed class Override_GP_Game_610_KeyboardAccessibilityManagerGenericScript : GameKeyboard
{
    protected override ExtraTouch ExtraTouch => ExtraTouch.Press;
}
