namespace Tembra.Games.Sets.Roads;

/// <summary>What lies over the road lets the bus be seen while it is under it.</summary>
internal sealed class ClearRoof : Component
{
    private const float Clearest = 0.68f;

    public required SceneObject Bus { get; init; }

    protected override void OnLateUpdate() =>
        Owner.Opacity = Math.Clamp(0.5f + 0.2f * Vector2.Distance(Bus.Position, Owner.Position), Clearest, 1);
}
