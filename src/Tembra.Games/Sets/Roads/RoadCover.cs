namespace Tembra.Games.Sets.Roads;

/// <summary>The masks that hide the road's colour, and fall away one by one behind the bus.</summary>
/// <param name="maskInstentiateDistance">The spacing of the masks along the road.</param>
public sealed class RoadCover(
    SceneObject maskTemplate,
    SceneObject ParentmaskTemplate,
    float maskInstentiateDistance = 0.2f
)
{
    private readonly Queue<(float Distance, SceneObject Mask)> distanceMaskPair = [];

    public void Lay(BezierPath road)
    {
        Clear();
        for (var distance = 0f; distance < road.Length; distance += maskInstentiateDistance)
        {
            var mask = maskTemplate.Clone(ParentmaskTemplate);
            (mask.Position, mask.Active) = (road.PointAt(distance), true);
            distanceMaskPair.Enqueue((distance, mask));
        }
    }

    /// <summary>Removes the masks that lie before a distance along the road.</summary>
    public void ContineousDistanceCheck(float travelled)
    {
        while (distanceMaskPair.TryPeek(out var next) && travelled > next.Distance)
            distanceMaskPair.Dequeue().Mask.Destroy();
    }

    public void Clear()
    {
        distanceMaskPair.Clear();
        ParentmaskTemplate.DestroyChildren();
    }
}
