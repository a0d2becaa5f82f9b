namespace Tembra.Games.Sets.Tunes;

/// <summary>
/// Listens to a child who repeats a tune. After a rest she may go on or begin anew, and only her next notes tell which.
/// </summary>
public sealed class TuneEar
{
    /// <summary>Seconds without a note. Up to then, she is still in the middle of the tune.</summary>
    private const double Rest = 1.2;

    /// <summary>How many notes she has played since each start that she may have made.</summary>
    private int[] heard = [];

    private double lastNote;

    /// <summary>The notes of the tune that she has got right.</summary>
    public int Notes => heard.DefaultIfEmpty().Max();

    /// <summary>Whether a note goes on with the tune, or begins it.</summary>
    public bool Expects(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin = false) =>
        With(note, tune, mayBegin).Length > 0;

    public void Hear(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin = false) =>
        (heard, lastNote) = (With(note, tune, mayBegin), Clock.Time);

    /// <summary>Whatever comes next begins the tune.</summary>
    public void Forget() => heard = [];

    private int[] With(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin)
    {
        var starts = mayBegin || heard.Length == 0 || Clock.Time - lastNote > Rest ? heard.Append(0) : heard;
        return [.. starts.Where(notes => tune.ElementAtOrDefault(notes) == note).Select(notes => notes + 1)];
    }
}
