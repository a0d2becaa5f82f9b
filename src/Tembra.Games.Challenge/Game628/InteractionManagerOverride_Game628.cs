using Tembra.Games.Challenge.Sets.Covers;

namespace Tembra.Games.Challenge.Game628;

/// <summary>The cover, an answer, or something that has the open page read again.</summary>
public sealed class InteractionManagerOverride_Game628 : CoverOption<ChallengeControllerOverride_Game628>
{
    public override void Tap()
    {
        if (Owner.Tag is not (FocusTags.ExtraOptionsOS or Scenery.PointerOnly))
            base.Tap();
        // A reading would take the place of an answer's feedback, and the game could not go on.
        else if (StaticGameValues.CanClickGameOptions && Game.ChallengeId > 0)
            Game.ReadBook();
    }
}
