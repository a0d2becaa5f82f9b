namespace Tembra.Games.Challenge.Game552;

/// <summary>The arrows reach whichever vehicle is in view.</summary>
public sealed class Game_552_AccessibilityManager : StageKeyboard
{
    /// <summary>A focus that was on the last vehicle does not stay behind with it.</summary>
    public void ChangeCar(SceneObject car)
    {
        if (tempHighlightedObject is { Tag: FocusTags.ExtraOptionsOS } focus && focus != car)
            ResetTempHighlightedObject();
    }

    protected override bool SkipsExtraOption(SceneObject obj) => !obj.IsActive || InsidetheFieldOfView(obj);
}
