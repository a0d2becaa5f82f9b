namespace Tembra.Games.Challenge.Game564;

/// <summary>An object to drag, or the green button.</summary>
public sealed class Override_Game_564_InteractionManager : GameOption<Override_Game_564_ChallengeController>
{
    protected override bool HasCarriedNothing =>
        Game.SharedRightly.Contains(Owner) && (SlidingFinger.HasPassed(Game.SharedRightly, Owner) || HasCountedBoth);

    /// <summary>Where each friend gets one thing, there are only two.</summary>
    private bool HasCountedBoth =>
        !Override_Game_564_ChallengeController.SharesEqually(Game.ChallengeId)
        && Game.SharedRightly.Any(other => other != Owner && other.Require<HitArea>().Contains(Pointer.Position));

    protected override void PickUp()
    {
        Game.greenButton.Require<ObjPulse>().StopPulsing();
        base.PickUp();
    }

    protected override void SubmitTap()
    {
        Owner.Require<ObjPulse>().StopPulsing();
        Game.GreenButtonEffect();
        base.SubmitTap();
    }
}
