namespace Tembra.Games.Mechanics;

/// <summary>
/// A finger that slides along what has been laid out counts it or reads it aloud, though it takes the first thing along.
/// </summary>
public static class SlidingFinger
{
    /// <summary>In units. A drag is asked about at short steps.</summary>
    private const float Step = 0.1f;

    /// <summary>
    /// Whether the drag that ends now has gone straight over two others at least. Where all lies rightly, it has then carried
    /// nothing.
    /// </summary>
    public static bool HasPassed(IEnumerable<SceneObject> laid, SceneObject held)
    {
        var (start, end) = (Pointer.PressedAt, Pointer.Position);
        var steps = 1 + (int)(Vector2.Distance(start, end) / Step);
        return laid.Count(thing =>
                thing != held
                && thing.Get<HitArea>() is { } area
                && Enumerable
                    .Range(0, steps + 1)
                    .Any(step => area.Contains(Vector2.Lerp(start, end, (float)step / steps)))
            ) > 1;
    }

    /// <summary>
    /// Takes the answer on which she lets go. A right one that she has caught is hers, wherever she has pulled it.
    /// </summary>
    public static void LetGo<T>(T caught, bool isRight)
        where T : Component
    {
        var answer = isRight || Pointer.IsTap ? caught : Pointer.ObjectAt(Pointer.StagePosition)?.Get<T>();
        if (answer is not null && (isRight || answer != caught || !World.Find<CountedAnswers>()!.HasLeft))
            PulledAnswer.Take(answer.Owner);
    }
}
