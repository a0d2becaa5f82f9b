namespace Tembra.Games.Challenge.Game577;

/// <summary>The options are of one size throughout, so a frame is fitted once and afterwards only hidden.</summary>
public sealed class Override_Game_577_KeyboardAccessibilityManager : StageKeyboard
{
    protected override void UpdateBorderOf(SceneObject option) => option.Get<FocusFrame>()?.Enabled = false;
}
