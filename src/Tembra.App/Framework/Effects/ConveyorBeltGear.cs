namespace Tembra.App.Framework.Effects;

/// <summary>A gear that turns while the scene's conveyor belt moves.</summary>
public sealed class ConveyorBeltGear : Component
{
    public static bool isConveyorBeltMoving;

    /// <summary>Degrees a second, clockwise.</summary>
    public float gearSpeed = 72;

    protected override void OnUpdate()
    {
        if (isConveyorBeltMoving)
            Owner.Rotation -= gearSpeed * (float)Clock.Delta;
    }
}

/// <summary>The switch with which a game starts and stops all its gears.</summary>
public sealed class ConveyorBeltGearHandler : Component
{
    public static ConveyorBeltGearHandler? instance;

    public void GearMovement(bool isMoving) => ConveyorBeltGear.isConveyorBeltMoving = isMoving;

    protected override void OnCreate()
    {
        if (!instance.IsAlive())
            instance = this;
    }
}
