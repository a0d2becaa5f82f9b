namespace Tembra.Games.Challenge.Game610;

/// <summary>A chest, or the monster, whom a tap makes throw a gem.</summary>
public sealed class Game_610_InteractionManager : GameOption<Game_610_ChallengeController>
{
    public override void Tap()
    {
        if (Owner != Game.monster)
        {
            base.Tap();
            return;
        }
        PlayPressEffect();
        Game.PlayEndGameParticles();
    }
}

public sealed class Game_610_GemsWiggle : RockingButton;

/// <summary>A gem keeps the focus after Enter, and so does the monster.</summary>
public sealed class Game_610_KeyboardAccessibilityManager() : StageKeyboard(new() { KeepsFocusOnExtras = true })
{
    protected override void Submit(SceneObject focus)
    {
        base.Submit(focus);
        if (isEndChallengeCompleted && focus.Tag == FocusTags.GameOptionsOS)
            HighlightAndUnHighlightOption(focus);
    }
}
