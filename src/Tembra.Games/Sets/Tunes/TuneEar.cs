namespace Tembra.Games.Sets.Tunes;

/// <summary>
/// Listens to a child who repeats a tune. After a rest she may go on or begin anew, and only her next notes tell which.
/// </summary>
public sealed class TuneEar
{
    /// <summary>Seconds without a note. Up to then, she is still in the middle of the tune.</summary>
    private const double Rest = 1.2;

    /// <summary>
    /// The starts that she may have made: how many notes she has got right since, and whether there was a wrong one.
    /// </summary>
    private (int Notes, bool HasSlip)[] heard = [];

    private double lastNote;

    /// <summary>The notes of the tune that she has got right.</summary>
    public int Notes => heard.Select(start => start.Notes).DefaultIfEmpty().Max();

    /// <summary>Whether a note goes on with the tune, or begins it.</summary>
    public bool Expects(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin = false) =>
        With(note, tune, mayBegin).Length > 0;

    public void Hear(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin = false) =>
        (heard, lastNote) = (With(note, tune, mayBegin), Clock.Time);

    /// <summary>
    /// A wrong note. If it is the only one, she may go on as if she had not played it. Or she begins anew, perhaps with it.
    /// </summary>
    public void Miss(SceneObject note, IEnumerable<SceneObject> tune)
    {
        var goingOn = heard.Where(start => !start.HasSlip).Select(start => start with { HasSlip = true });
        (heard, lastNote) = ([.. goingOn, (0, false), .. With(note, tune, mayBegin: true)], Clock.Time);
    }

    /// <summary>
    /// She may touch a note where it is written only to see how the tune goes on. So that ends it only if she then rests.
    /// </summary>
    public void EndAfterRest(Component game, Action end)
    {
        var last = lastNote;
        game.After(
            CountedAnswers.Pause,
            () =>
            {
                if (lastNote == last)
                    end();
            }
        );
    }

    /// <summary>A finger that slides from one note to the next cannot but touch the keys between them.</summary>
    public bool IsOnTheWay(SceneObject key, IEnumerable<SceneObject> tune) =>
        tune.Zip(tune.Skip(1))
            .Where((_, place) => heard.Any(start => start.Notes == place + 1))
            .Any(step => (key.Position.X - step.First.Position.X) * (step.Second.Position.X - key.Position.X) > 0);

    /// <summary>Whatever comes next begins the tune.</summary>
    public void Forget() => heard = [];

    private (int Notes, bool HasSlip)[] With(SceneObject note, IEnumerable<SceneObject> tune, bool mayBegin)
    {
        var starts =
            mayBegin || heard.Length == 0 || Clock.Time - lastNote > Rest
                ? heard.Append((Notes: 0, HasSlip: false))
                : heard;
        return
        [
            .. starts
                .Where(start => tune.ElementAtOrDefault(start.Notes) == note)
                .Select(start => start with { Notes = start.Notes + 1 }),
        ];
    }
}
