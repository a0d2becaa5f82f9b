namespace Tembra.Games.Named.Balloons;

/// <summary>A car that drives to the right, wheels turning, for as long as it is ready to move.</summary>
public abstract class Car : Component
{
    private const float WheelDegreesPerSecond = 270;

    public required SceneObject frontWheel;
    public required SceneObject backWheel;

    /// <summary>Units a second.</summary>
    public float speed = 5;
    public bool readyToMove;

    protected override void OnUpdate()
    {
        if (!readyToMove)
            return;
        Owner.Position += Vector2.UnitX * speed * Clock.Delta;
        backWheel.Rotation = frontWheel.Rotation -= WheelDegreesPerSecond * Clock.Delta;
    }
}
