namespace Tembra.Games.Challenge.Game598;

/// <summary>
/// Enter wiggles an animal, and the host stays within reach at the end, when a tap on them is awaited.
/// </summary>
public sealed class Override_Game_598_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag == FocusTags.Host ? !isIntrofinished : base.FunctionForIteration(obj);
}
