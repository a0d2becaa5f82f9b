namespace Tembra.Games.Mechanics;

/// <summary>A child may as well put a number onto the things that it counts, instead of into the box for it.</summary>
public sealed class CountedGroup : Component
{
    public required SceneObject Box { get; init; }
}

public static class CountedGroups
{
    public static SceneObject CountedIn(this SceneObject group, SceneObject box)
    {
        group.Touchable().Require<Collider>().TakesPointer = false;
        return group.Add(new CountedGroup { Box = box }).Owner;
    }

    /// <summary>Where something belongs that was let go here.</summary>
    public static SceneObject? OrItsBox(this SceneObject? place) => place?.BoxOfGroup() ?? place;

    /// <summary>
    /// The box for the group that something lies on, if this is one. It may touch two of them, and is for the one that the
    /// finger is on.
    /// </summary>
    public static SceneObject? BoxOfGroup(this SceneObject place) =>
        place.Get<CountedGroup>() is null
            ? null
            : World
                .FindAll<CountedGroup>()
                .MinBy(group => Vector2.DistanceSquared(group.Owner.Position, Pointer.Position))
                ?.Box;
}
