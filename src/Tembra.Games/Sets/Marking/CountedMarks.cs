namespace Tembra.Games.Sets.Marking;

/// <summary>
/// A tap marks a thing, and another takes the mark off. Yet small children tap twice where once is meant, and count with
/// a finger what they have marked. Neither takes anything off.
/// </summary>
public sealed class CountedMarks
{
    /// <summary>In seconds between two taps on the same thing that are meant as one.</summary>
    private const double Twice = 0.5;

    /// <summary>Who touches so many from one end on, and skips none, counts them.</summary>
    private const int Counting = 3;

    /// <summary>What was marked before she touched the first of them, row by row.</summary>
    private SceneObject[] marked = [];

    /// <summary>Those that she has touched since, one soon after the other.</summary>
    private readonly List<SceneObject> touched = [];

    /// <summary>What was marked before she touched the very first thing.</summary>
    private SceneObject[] unread = [];

    /// <summary>Those that she has touched since, and skipped none.</summary>
    private int read;

    /// <summary>What has lost its mark since she last marked anything else.</summary>
    private readonly List<SceneObject> bare = [];
    private SceneObject? last;
    private double since = double.NegativeInfinity;

    /// <summary>
    /// The things that this tap marks, or whose mark it takes off or, as she only counts, brings back.
    /// </summary>
    /// <param name="wanted">How many there are to mark, which she knows.</param>
    /// <param name="isAsked">Whoever goes along the things before that reads them, and marks none.</param>
    public SceneObject[] ChangedBy(
        SceneObject tapped,
        IReadOnlyList<SceneObject> things,
        int wanted,
        bool isAsked = true
    )
    {
        if (DrawnMarks.IsDrawing)
            return [];
        if (!isAsked && IsReading(tapped, things))
        {
            bare.Clear();
            return [.. things.Where(thing => IsMarked(thing) != unread.Contains(thing))];
        }
        var changed = Find(tapped, things, wanted);
        foreach (var thing in changed)
            if (IsMarked(thing))
                bare.Add(thing);
            else if (!bare.Remove(thing))
                bare.Clear();
        return changed;
    }

    /// <summary>
    /// What is marked in the end. If she hands in fewer than there are, she has only pointed once more at those that she
    /// touched last.
    /// </summary>
    public SceneObject[] HandedIn(IEnumerable<SceneObject> things, int wanted)
    {
        SceneObject[] left = [.. things.Where(IsMarked)];
        return [.. left, .. bare.TakeLast(wanted - left.Length)];
    }

    private SceneObject[] Find(SceneObject tapped, IEnumerable<SceneObject> things, int wanted)
    {
        var (pause, isSame) = (Clock.Time - since, tapped == last);
        (last, since) = (tapped, Clock.Time);
        if (isSame && pause < Twice)
            return [];
        // Who comes back to one has counted to the end.
        if (pause >= CountedAnswers.Pause || !IsMarked(tapped) || touched.Contains(tapped))
            touched.Clear();
        if (!IsMarked(tapped))
            return [tapped];
        if (touched.Count == 0)
            marked = [.. InRows(things.Where(IsMarked))];
        touched.Add(tapped);
        return Counted(wanted) is { Length: > 0 } counted ? [.. counted.Where(thing => !IsMarked(thing))] : [tapped];
    }

    private static bool IsMarked(SceneObject thing) => thing.Part(OptionPart.Mark).Active;

    private static IEnumerable<SceneObject> InRows(IEnumerable<SceneObject> things) =>
        things.OrderByDescending(thing => MathF.Round(thing.Position.Y)).ThenBy(thing => thing.Position.X);

    private bool IsReading(SceneObject tapped, IReadOnlyList<SceneObject> things)
    {
        if (InRows(things).ElementAtOrDefault(read) != tapped)
            read = 0;
        if (InRows(things).ElementAt(read) != tapped)
            return false;
        if (read++ == 0)
            unread = [.. things.Where(IsMarked)];
        return read >= Counting;
    }

    /// <summary>
    /// Those that she goes along from one end on, or else all. What she has touched just before that, she has taken off.
    /// </summary>
    private SceneObject[] Counted(int wanted)
    {
        for (var first = 0; first < touched.Count; first++)
        {
            SceneObject[] row = [.. marked.Except(touched.Take(first))];
            var enough = Math.Min(row.Length, Counting);
            var begun = touched.Skip(first).Take(enough);
            if (
                enough > Math.Clamp(first, 1, Counting - 1)
                && (begun.SequenceEqual(row.Take(enough)) || begun.SequenceEqual(row.Reverse().Take(enough)))
            )
                return [.. touched.Skip(first)];
        }
        if (touched.Count < 2 || touched.Count < marked.Length)
            return [];
        // Who had too many, and begins in the middle, has taken that one off and counted on from there.
        return [.. touched.Skip(marked.Length > wanted ? 1 : 0)];
    }
}
