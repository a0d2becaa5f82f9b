namespace Tembra.Games.Guided.Game620;

/// <summary>The options keep the focus frames that they had when the scene started.</summary>
public sealed class Override_GP_Game_620_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    protected override void UpdateBorderOf(SceneObject option)
    {
        if (option.Tag != FocusTags.GameOptionsOS)
            base.UpdateBorderOf(option);
    }
}
