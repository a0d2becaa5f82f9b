namespace Tembra.Games.Challenge.Game377;

/// <summary>
/// What hangs around the piece that the child picks. Whatever is in the basket is missing from the tree.
/// </summary>
public sealed class Crown : Component
{
    public required SceneObject[] Fruit { get; init; }
    public required OpportunityInfoHolder Basket { get; init; }

    /// <summary>It goes as the basket is handed in rightly.</summary>
    public required SceneObject Pick { get; init; }

    /// <summary>What the child is carrying from the tree.</summary>
    public required SceneObject InHand { get; init; }

    protected override void OnUpdate()
    {
        var picks = Pick.Picture().Alpha > 0 || InHand.Active ? 1 : 0;
        var left = Fruit.Length + 1 - picks - Basket.PlacedCount;
        for (var index = 0; index < Fruit.Length; index++)
            Fruit[index].Active = index < left;
    }
}
