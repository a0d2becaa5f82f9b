namespace Tembra.Games.Challenge.Game552;

/// <summary>An answer, or the body of a passing vehicle.</summary>
public sealed class Game_552_InteractionManager : GameOption<Game_552_ChallangeController>
{
    public const string ExitArea = nameof(ExitArea);
    public const string Lines = nameof(Lines);

    /// <summary>The part of a vehicle's body that shows a hop.</summary>
    public const string HopLines = "Hop lines";

    private bool IsVehicle => Owner.Parent?.Parent == Game.VehicleParent;

    public override void Tap()
    {
        if (!IsVehicle)
        {
            base.Tap();
            return;
        }
        // The keyboard also reaches a vehicle that is in the air already.
        if (Owner.Require<Collider>() is not { Enabled: true } body)
            return;
        Owner.Part(HopLines).Require<Animator>().SetTrigger(Lines);
        body.Enabled = false;
        StartRoutine(Game.JumpVehicle);
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (IsLeavingThrough(other))
            Owner.Require<Collider>().Enabled = false;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (IsLeavingThrough(other))
            Game.StartVehicles();
        base.OnOverlapEnd(other);
    }

    private bool IsLeavingThrough(Collider area) => IsVehicle && area.Owner.Name == ExitArea;
}
