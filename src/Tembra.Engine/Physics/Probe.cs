namespace Tembra.Engine.Physics;

public static class Probe
{
    /// <summary>The live colliders that hold a point, the one drawn on top first.</summary>
    public static List<Collider> AllAt(Vector2 point)
    {
        List<Collider> found = [];
        foreach (var entry in GameLoop.Current.DrawOrder.Entries)
            if (entry.Component is Collider collider && collider.Contains(point))
                found.Add(collider);
        found.Reverse();
        return found;
    }
}
