namespace Tembra.Games.Named.Balloons;

/// <summary>The child's car, which keeps behind the host's until it drives off by itself in the ending.</summary>
public sealed class AvatarCarController : Car
{
    private const float Gap = 3;

    public required Car leader;

    protected override void OnLateUpdate()
    {
        if (readyToMove)
            return;
        Owner.Position = Owner.Position with { X = leader.Owner.Position.X - Gap };
        backWheel.Rotation = frontWheel.Rotation = leader.frontWheel.Rotation;
    }
}
