/*
 * Quiets the green button's pulse when an object is picked up or an option is tapped, flashes the
 * button on a tap, and leaves the rest to the base class.
 */
namespace Tembra.Games.Challenge.Game564;

/// <summary>An object to drag, or the green button.</summary>
public sealed class Override_Game_564_InteractionManager : GameOption<Override_Game_564_ChallengeController>
{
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
