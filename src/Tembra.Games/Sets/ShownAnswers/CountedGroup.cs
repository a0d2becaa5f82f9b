namespace Tembra.Games.Sets.ShownAnswers;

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
    public static SceneObject? OrItsBox(this SceneObject? place) => place?.Get<CountedGroup>()?.Box ?? place;
}
