/*
 * Sends ExtraOptions photos through the game option rules for focus and Enter, and leaves other
 * tags to the base keyboard.
 */
namespace Tembra.Games.Challenge.Game596;

/// <summary>Also reaches the photos to choose from at the end.</summary>
public sealed class Game596_KeybordAccessibilityManagerOverride : StageKeyboard
{
    public override bool FunctionForIteration(SceneObject obj) =>
        obj.Tag == FocusTags.ExtraOptions ? SkipsGameOption(obj) : base.FunctionForIteration(obj);

    protected override void Submit(SceneObject focus)
    {
        if (focus.Tag == FocusTags.ExtraOptions)
            Use(focus, SubmitGameOption);
        else
            base.Submit(focus);
    }
}
