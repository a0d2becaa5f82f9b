namespace Tembra.Games.Challenge.Game552;

/// <summary>Vehicles pass one at a time while the child answers. A tap makes one hop, and is no answer.</summary>
public sealed class Game_552_ChallangeController : ChallengeTapController
{
    private const double HalfHop = 0.2;
    private const double FocusDelay = 0.2;

    public required SceneObject[] vehicles;
    public required Game_552_AccessibilityManager game_552_AccessibilityManager;

    // A vehicle's place within its parent: on the road, and at the top of its hop.
    public required Vector2 oldPos;
    public required Vector2 jumpUp;

    private int prevId = -1;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            StopsWiggles = StopsWiggles.All,
            WrongWiggle = WiggleMoment.AfterFollowUp,
            WigglesBelow = WrongAnswerLimit,
        };

    public required SceneObject VehicleParent { get; init; }

    private SceneObject Vehicle => vehicles[prevId];
    private Collider Body => Vehicle.Figure().Require<Collider>();

    public override void IntroFinished()
    {
        base.IntroFinished();
        SetPrevVehicleOff();
    }

    public void StartVehicles()
    {
        SetPrevVehicleOff();
        int carId = Chance.Range(0, vehicles.Length);
        if (carId == prevId)
            carId += carId == vehicles.Length - 1 ? -1 : 1;
        prevId = carId;

        // It may have been switched off in the middle of a hop.
        var drive = Vehicle.Require<Animator>();
        (Vehicle.LocalPosition, drive.Speed) = (oldPos, 1);
        Vehicle.Active = drive.Enabled = Body.Enabled = true;
        After(FocusDelay, CallChangeCar);
    }

    public async Task JumpVehicle()
    {
        var drive = Vehicle.Require<Animator>();
        drive.Speed = 0;
        await Glide(jumpUp);
        await Glide(oldPos);
        (drive.Speed, Body.Enabled) = (1, true);
    }

    public void WiggleGameOptions(int objId) => WiggleOption(OptionObject(objId));

    /// <summary>The vehicle is hidden first, so that its drive starts afresh when it comes again.</summary>
    private void SetPrevVehicleOff()
    {
        if (prevId < 0)
            return;
        Vehicle.Active = false;
        Vehicle.Require<Animator>().Enabled = false;
    }

    private void CallChangeCar() => game_552_AccessibilityManager.ChangeCar(Body.Owner);

    private Task Glide(Vector2 to)
    {
        var from = Vehicle.LocalPosition;
        return VisualEffetManager.Blend(Vehicle, HalfHop, part => Vehicle.LocalPosition = Vector2.Lerp(from, to, part));
    }
}
