namespace Tembra.Games.Mechanics;

/// <summary>
/// A tool, such as a stamp, that a child need not let go of at its place. Where she turns with it, or holds it for a moment,
/// it has done its work, and she may carry on. A place that is only passed on the way stays as it was.
/// </summary>
/// <param name="isInPlace">It would be right if it were let go now.</param>
public sealed class UsedTool(Func<bool> isInPlace, Action letGo) : Component
{
    /// <summary>In units, by how much the way over its place is longer than straight through.</summary>
    private const float Turn = 0.4f;

    /// <summary>In units a second. Whoever is slower than that holds it there.</summary>
    private const float Slowest = 0.5f;

    private Vector2? start;
    private Vector2 last;
    private float way;

    protected override void OnDrag()
    {
        if (!Owner.IsInHand || !isInPlace())
        {
            start = null;
            return;
        }
        if (start is not { } from)
        {
            (start, last, way) = (Pointer.Position, Pointer.Position, 0);
            return;
        }
        way += Math.Max(Vector2.Distance(last, Pointer.Position), Slowest * Clock.Delta);
        last = Pointer.Position;
        if (way - Vector2.Distance(from, last) < Turn)
            return;
        start = null;
        letGo();
    }
}
