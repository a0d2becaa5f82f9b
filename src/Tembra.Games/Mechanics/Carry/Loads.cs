namespace Tembra.Games.Mechanics;

public static class Loads
{
    /// <summary>
    /// Makes a prop the hidden thing that a pile or a tree hands out. It flies and overlaps, but takes no touch.
    /// </summary>
    public static SceneObject AsLoad(this SceneObject thing)
    {
        thing.Touchable().Require<Collider>().TakesPointer = false;
        thing.Add(new SortingGroup());
        return thing.Add(new TransformAnimation()).Owner.Hidden();
    }
}
