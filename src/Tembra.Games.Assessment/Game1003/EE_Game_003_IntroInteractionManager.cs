namespace Tembra.Games.Assessment.Game1003;

/// <summary>An item of the first opportunity, or its check button.</summary>
public sealed class EE_Game_003_IntroInteractionManager : Tappable
{
    /// <summary>In seconds. Who works with both hands is quicker.</summary>
    private const double Rest = 0.7;

    public required EE_Game_003_IntroFlowManager introChallangeController;

    private double? pressedAt;

    public EE_Game_003_IntroInteractionManager() => Sound = null;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions && Owner.Require<Collider>().Enabled;

    /// <summary>A hand has lain here while the other marked something.</summary>
    private bool HasOnlyRested => Clock.Time - pressedAt > Rest && introChallangeController.MarkedAt > pressedAt;

    protected override void OnPress() => pressedAt = Clock.Time;

    protected override void OnRelease() => pressedAt = null;

    protected override void OnCancel() => pressedAt = null;

    protected override void Act()
    {
        if (Owner == introChallangeController.GreenCheckButton)
            introChallangeController.CheckCorrectAnswer();
        else if (!HasOnlyRested)
            introChallangeController.ToggleMark(Owner);
    }
}
