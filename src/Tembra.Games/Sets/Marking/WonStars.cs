namespace Tembra.Games.Sets.Marking;

/// <summary>
/// "Put a star on each one." A child may well take hold of those that she sees above, and bring them. They stay there, but
/// what she brings them to is marked.
/// </summary>
public sealed class WonStars : Component
{
    public required SceneObject[] Things { get; init; }

    private bool isHeld;

    private static bool IsOnStar =>
        World.FindByTag(GameTags.StarSet)?.Get<StarSet>()?.gameStarContainer is { } stars
        && Array.Exists(stars, star => star.Bounds.Contains(Pointer.Position));

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            isHeld = IsOnStar;
        if (
            Pointer.WentUp
            && isHeld
            && Pointer.ObjectAt(Pointer.StagePosition) is { } thing
            && Things.Contains(thing)
            && !thing.Part(OptionPart.Mark).Active
        )
            thing.Get<IKeyboardTarget>()!.Tap();
    }
}
