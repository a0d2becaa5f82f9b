/*
 * Sends a tap on the check button to the judging of all marks, and a tap on an item to its mark.
 */
namespace Tembra.Games.Assessment.Game1003;

/// <summary>An item of the first opportunity, or its check button.</summary>
public sealed class EE_Game_003_IntroInteractionManager : Tappable
{
    public required EE_Game_003_IntroFlowManager introChallangeController;

    public EE_Game_003_IntroInteractionManager() => Sound = null;

    /// <summary>
    /// The collider test shuts the button while nothing is marked, and the items once the round is
    /// over.
    /// </summary>
    public override bool IsOpen => StaticGameValues.CanClickGameOptions && Owner.Require<Collider>().Enabled;

    protected override void Act()
    {
        if (Owner == introChallangeController.GreenCheckButton)
            introChallangeController.CheckCorrectAnswer();
        else
            introChallangeController.ToggleMark(Owner);
    }
}
