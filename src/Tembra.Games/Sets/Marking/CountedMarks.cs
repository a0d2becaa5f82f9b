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

    /// <summary>What has lost its mark since she last marked anything else.</summary>
    private readonly List<SceneObject> bare = [];
    private SceneObject? last;
    private double since = double.NegativeInfinity;

    /// <summary>
    /// The things that this tap marks, or whose mark it takes off or, as she only counts, brings back.
    /// </summary>
    public SceneObject[] ChangedBy(SceneObject tapped, IEnumerable<SceneObject> things)
    {
        var changed = Find(tapped, things);
        foreach (var thing in changed)
            if (IsMarked(thing))
                bare.Add(thing);
            else if (!bare.Remove(thing))
                bare.Clear();
        return changed;
    }

    /// <summary>
    /// What is marked in the end. She knows how many there are. If she hands in fewer, she has only pointed once more at
    /// those that she touched last.
    /// </summary>
    public SceneObject[] HandedIn(IEnumerable<SceneObject> things, int wanted)
    {
        SceneObject[] left = [.. things.Where(IsMarked)];
        return [.. left, .. bare.TakeLast(wanted - left.Length)];
    }

    private SceneObject[] Find(SceneObject tapped, IEnumerable<SceneObject> things)
    {
        var (pause, isSame) = (Clock.Time - since, tapped == last);
        (last, since) = (tapped, Clock.Time);
        if (isSame && pause < Twice)
            return [];
        if (isSame || pause >= CountedAnswers.Pause || !IsMarked(tapped))
            touched.Clear();
        if (!IsMarked(tapped))
            return [tapped];
        if (touched.Count == 0)
            marked = [.. things.Where(IsMarked).OrderByDescending(Row).ThenBy(thing => thing.Position.X)];
        touched.Add(tapped);
        return IsCounting() ? [.. touched.Where(thing => !IsMarked(thing))] : [tapped];
    }

    private static bool IsMarked(SceneObject thing) => thing.Part(OptionPart.Mark).Active;

    private static float Row(SceneObject thing) => MathF.Round(thing.Position.Y);

    /// <summary>She has touched all, or begun at one end. Who takes off some that are wrong picks them out.</summary>
    private bool IsCounting() =>
        touched.Count > 1
        && (touched.Distinct().Count() >= marked.Length || BeginsLike(marked) || BeginsLike(marked.Reverse()));

    private bool BeginsLike(IEnumerable<SceneObject> row) =>
        touched.Count >= Counting && touched.Take(Counting).SequenceEqual(row.Take(Counting));
}
