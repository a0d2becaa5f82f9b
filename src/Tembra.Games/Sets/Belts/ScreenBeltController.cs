/*
 * Runs the gears of a conveyor belt for BeltTime whenever a challenge's options are set up, and
 * stops them by timer or as soon as the controller is disabled.
 */
namespace Tembra.Games.Sets.Belts;

/// <summary>A belt brings each challenge's options under the screen.</summary>
public abstract class ScreenBeltController : ScreenController
{
    public const double BeltTime = 1.8;

    public required ConveyorBeltGearHandler coveyorBeltGearHandler;

    public void PlayCoveyorBelt()
    {
        coveyorBeltGearHandler.GearMovement(true);
        After(BeltTime, StopCoveyorBelt);
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        PlayCoveyorBelt();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Disabling may come before BeltTime has passed, so the gears are stopped here too.
        StopCoveyorBelt();
    }

    private void StopCoveyorBelt() => coveyorBeltGearHandler.GearMovement(false);
}
