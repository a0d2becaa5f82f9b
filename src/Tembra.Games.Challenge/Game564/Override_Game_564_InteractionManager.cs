namespace Tembra.Games.Challenge.Game564;

/// <summary>An object to drag, which wakes the green button, or that button itself.</summary>
public sealed class Override_Game_564_InteractionManager : GameOption<Override_Game_564_ChallengeController>
{
    private bool hasWokenButton;

    protected override void PickUp()
    {
        hasWokenButton = !Game.greenButton.Require<Collider>().Enabled;
        Game.FadeInGreenButton();
        Game.greenButton.Require<ObjPulse>().StopPulsing();
        base.PickUp();
    }

    protected override void Cancel()
    {
        base.Cancel();
        if (hasWokenButton)
            Game.FadeOutGreenButton();
    }

    protected override void SubmitTap()
    {
        Owner.Require<ObjPulse>().StopPulsing();
        Game.GreenButtonEffect();
        base.SubmitTap();
    }
}
