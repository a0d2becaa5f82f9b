namespace Tembra.Games.Guided.Game206;

/// <summary>A fish is so long that it touches both boxes on its way. It is at one only once its load is over it.</summary>
public sealed class SortingFish : InteractionManager
{
    private const float Reach = 1.9f;

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } box && MathF.Abs(box.Position.X - Owner.Position.X) < Reach ? box : null;
}
