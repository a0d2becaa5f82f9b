namespace Tembra.Games.Challenge.Game564;

/// <summary>An object to drag, or the green button.</summary>
public sealed class Override_Game_564_InteractionManager : GameOption<Override_Game_564_ChallengeController>
{
    protected override bool HasCarriedNothing =>
        Game.SharedRightly.Contains(Owner)
        && (SlidingFinger.HasPassed(Game.SharedRightly, Owner) || HasCountedBothBunches);

    private bool HasCountedBothBunches =>
        Game.ChallengeId == Override_Game_564_ChallengeController.BunchesChallenge
        && Game.SharedRightly.Any(bunch => bunch != Owner && bunch.Require<HitArea>().Contains(Pointer.Position));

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
