namespace Tembra.Games.Kit.Footings;

/// <summary>
/// Clears away what only held the answers, such as a clothesline, its pegs or a shelf, once nothing is left on it.
/// </summary>
internal static class BareSupports
{
    /// <summary>How far a thing may be from what holds it, which leaves room for a peg.</summary>
    private const float Reach = 0.2f;

    /// <summary>What is before the legs of a shelf does not stand on it.</summary>
    private const float Thickest = 0.75f;

    /// <summary>What the ending clears away itself has gone by then.</summary>
    private const double ChangingTime = 0.45;

    /// <summary>
    /// Nobody would miss these on any stage. A scene names others by <see cref="Scenery.OnlyHolds"/>.
    /// </summary>
    private static readonly HashSet<string> Usual =
    [
        Supports.Rope.Name,
        Supports.Branch.Name,
        WashingDayArt.Peg.Name,
        Holders.Pegs.Name,
    ];

    /// <summary>Looks once nothing is there but what the ending keeps, and allows for what it will bring.</summary>
    public static void Clear(Stage stage, double seconds) =>
        stage.Play.Require<Dresser>().StartRoutine(() => ClearSoon(stage, seconds));

    private static async Task ClearSoon(Stage stage, double seconds)
    {
        await Wait.Seconds(ChangingTime);
        SceneObject?[] putUp = [stage.Play, stage.Backdrop.Child(Scenery.Decorations)];
        var pictures = putUp
            .OfType<SceneObject>()
            .SelectMany(group => group.GetAllInChildren<SpriteRenderer>())
            .Concat(stage.Ending.Before.Joining.SelectMany(one => one.Thing.GetAllInChildren<SpriteRenderer>(true)))
            .Where(IsSeen);
        var bySupport = pictures.ToLookup(picture =>
            Usual.Contains(picture.Sprite!.Name) || stage.Supports.Contains(picture.Owner)
        );
        Bounds[] things = [.. bySupport[false].Select(Painted)];
        foreach (var support in bySupport[true])
            if (!things.Any(Holder(support).Overlaps))
                _ = support.FadeTo(0, seconds);
    }

    private static bool IsSeen(SpriteRenderer picture) =>
        picture is { Enabled: true, Sprite: not null } && picture.Owner.WorldOpacity * picture.Alpha > 0;

    private static Bounds Painted(SpriteRenderer picture) =>
        picture.Sprite!.PaintedBounds.Transformed(picture.Owner.WorldMatrix);

    private static Bounds Holder(SpriteRenderer support)
    {
        var box = Painted(support);
        return (box with { Min = box.Min with { Y = Math.Max(box.Min.Y, box.Max.Y - Thickest) } }).Grown(Reach);
    }
}
