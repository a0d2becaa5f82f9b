namespace Tembra.Games.Challenge.Game620;

/// <summary>An answer, or a saucer: one tap chooses its alien, and another sends it home.</summary>
public sealed class InteractionManager_Game620 : GameOption<ChallengeController_Game620>
{
    public override void Tap()
    {
        if (Owner.Tag != FocusTags.ExtraOptionsOS)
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
}

/// <summary>Lets go of a saucer that is about to fly off.</summary>
public sealed class KeyboardAccessibilityManagerGenericScript_Game620 : StageKeyboard
{
    public void ResetMethod() => ResetTempHighlightedObject();
}
