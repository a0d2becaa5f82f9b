namespace Tembra.Engine.Physics;

public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);

/// <summary>Asks which live colliders lie somewhere, on any object layer or on the one named.</summary>
public static class Probe
{
    /// <summary>Those that hold the point, the one drawn on top first.</summary>
    public static List<Collider> AllAt(Vector2 point, string? layer = null) =>
        FrontToBack(layer).FindAll(collider => collider.Contains(point));

    public static Collider? At(Vector2 point, string? layer = null) => AllAt(point, layer).FirstOrDefault();

    public static List<Collider> InCircle(Vector2 center, float radius, string? layer = null) =>
        FrontToBack(layer).FindAll(collider => Polygons.IsWithin(WorldOutline(collider), center, radius));

    /// <summary>The first collider on the way from one point to another.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 to, string? layer = null)
    {
        RayHit? nearest = null;
        foreach (var collider in FrontToBack(layer))
        {
            if (Polygons.FirstHit(WorldOutline(collider), from, to) is not { } share)
                continue;
            var hit = new RayHit(collider, Vector2.Lerp(from, to, share), share * Vector2.Distance(from, to));
            if (!(nearest?.Distance <= hit.Distance))
                nearest = hit;
        }
        return nearest;
    }

    private static Span<Vector2> WorldOutline(Collider collider) =>
        collider.ToWorld(new Vector2[collider.Outline.Length]);

    private static List<Collider> FrontToBack(string? layer)
    {
        List<Collider> found = [];
        foreach (var entry in GameLoop.Current.DrawOrder.Entries)
            if (entry.Component is Collider collider && (layer is null || collider.Owner.Layer == layer))
                found.Add(collider);
        found.Reverse();
        return found;
    }
}
