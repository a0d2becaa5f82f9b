using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Challenge.Game620;

/// <summary>
/// An answer, or a saucer: one tap chooses its alien, and another sends it home. A saucer that is pulled has been chosen as
/// well.
/// </summary>
public sealed class InteractionManager_Game620(Stage stage) : LaidInRow(stage)
{
    private ChallengeController_Game620 Game => (ChallengeController_Game620)challengeControllerInstance;

    private bool IsSaucer => Owner.Tag == FocusTags.ExtraOptionsOS;

    public override void Tap()
    {
        if (!IsSaucer)
            base.Tap();
        else if (!Game.isAlienSelect)
        {
            Game.isAlienSelect = true;
            Game.AutoAlienSelection(Owner);
        }
        else if (!Game.endGamePlayClick)
        {
            Game.endGamePlayClick = true;
            Game.EndGamePlay(Owner);
        }
    }

    public override void Release()
    {
        base.Release();
        if (IsSaucer && !Pointer.IsTap)
            Tap();
    }
}

/// <summary>Lets go of a saucer that is about to fly off.</summary>
public sealed class KeyboardAccessibilityManagerGenericScript_Game620 : StageKeyboard
{
    public void ResetMethod() => ResetTempHighlightedObject();
}
