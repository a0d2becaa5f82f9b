namespace Tembra.Games.Mechanics;

/// <summary>
/// A finger that slides along what has been laid out counts it or reads it aloud, though it takes the first thing along.
/// </summary>
public static class SlidingFinger
{
    /// <summary>In units. A finger that goes less far has only slid as she touched something.</summary>
    public const float Slip = 0.7f;

    /// <summary>In units. A drag is asked about at short steps.</summary>
    private const float Step = 0.1f;

    /// <summary>Whether the touch that ends now has drawn a line through it.</summary>
    public static bool HasStruck(SceneObject thing) =>
        Pointer.WentUp && thing.Require<HitArea>().Contains(Pointer.Position) && Pointer.Reach > Slip;

    /// <summary>
    /// Whether the drag that ends now has gone straight over two others at least. Where all lies rightly, it has then carried
    /// nothing.
    /// </summary>
    public static bool HasPassed(IEnumerable<SceneObject> laid, SceneObject held) => CountPassed(laid, held) > 1;

    /// <summary>How many others the drag that ends now has gone straight over.</summary>
    public static int CountPassed(IEnumerable<SceneObject> laid, SceneObject held)
    {
        var (start, end) = (Pointer.PressedAt, Pointer.Position);
        var steps = 1 + (int)(Vector2.Distance(start, end) / Step);
        return laid.Count(thing =>
            thing != held
            && thing.Get<HitArea>() is { } area
            && Enumerable.Range(0, steps + 1).Any(step => area.Contains(Vector2.Lerp(start, end, (float)step / steps)))
        );
    }

    /// <summary>
    /// Takes the answer that she has caught, or else the one on which she lets go. A right one is hers wherever that is, but a
    /// wrong one that she pulls away has only been put aside, and one to which she slides has been read.
    /// </summary>
    public static void LetGo<T>(T caught, Predicate<T> isRight)
        where T : Component
    {
        if (isRight(caught) || Pointer.IsTap)
            PulledAnswer.Take(caught.Owner);
        else if (Pointer.ObjectAt(Pointer.StagePosition)?.Get<T>() is { } reached && isRight(reached))
            PulledAnswer.Take(reached.Owner);
    }
}
