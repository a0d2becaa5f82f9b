namespace Tembra.Games.Challenge.Game579;

/// <summary>The focus leaves the host and the avatar whenever the avatar turns, and at every new challenge.</summary>
public sealed class Game_579_KeyboardAccessibilityManager : StageKeyboard
{
    public void ResetVariables()
    {
        if (tempHighlightedObject.IsAlive() && IsCharacter(tempHighlightedObject))
            ResetTempHighlightedObject();
    }

    public override void OptionsUpdated()
    {
        if (!_isCanvasActive)
            ResetVariables();
        base.OptionsUpdated();
    }
}
