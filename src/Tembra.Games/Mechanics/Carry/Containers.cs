namespace Tembra.Games.Mechanics;

/// <summary>What is gathered in a basket, a bowl or on a tray, and may be taken out again.</summary>
public static class Containers
{
    /// <summary>
    /// Whether a thing that is let go now lies in there. Who brings it need only reach the edge, but what she has carried out may
    /// lie right beside.
    /// </summary>
    /// <param name="wasInside">It has been taken from there.</param>
    public static bool IsLetGoIn(this SceneObject thing, SceneObject container, bool wasInside) =>
        wasInside ? container.Require<HitArea>().Contains(thing.Position) : thing.Touches(container);
}
