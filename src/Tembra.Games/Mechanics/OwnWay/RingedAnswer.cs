namespace Tembra.Games.Mechanics;

/// <summary>
/// Who draws a ring around a single answer, or around right ones only, has given them, as on paper. So has who crosses one
/// out, though the line begins or ends on the edge of its neighbour.
/// </summary>
internal sealed class RingedAnswer(Stage stage, FetchedAnswers fetched) : Component
{
    /// <summary>In units. A fingertip covers as much.</summary>
    private const float Near = 0.2f;

    private readonly DrawnLine line = new();

    protected override void OnUpdate()
    {
        line.Follow();
        if (!Pointer.WentUp || stage.CurrentRound is not { } round)
            return;
        if (stage.RunsOwnLoop)
        {
            var answers = stage.Course.Answers.Where(IsRinged).ToList();
            // A driver's helmet is ringed, and means his car.
            if (answers is [] && line.Ringed is { } part && Pointer.ObjectAt(Camera.WorldToStage(part)) is { } thing)
                answers = [.. stage.Course.Answers.Where(thing.IsWithin)];
            if (answers is [] && !stage.Course.Answers.Any(line.Crosses))
                answers = [.. stage.Course.Answers.Where(line.Underlines)];
            if (answers is [var answer])
                PulledAnswer.Take(answer);
            return;
        }
        var ringed = round.Options.FindAll(option => IsRinged(option.Object));
        if (ringed is [] && Presented(round) is { } presented)
            ringed.Add(presented);
        // A line that joins what belongs together may go round something else.
        var joined = round.Options.FindAll(option => line.Crosses(option.Object));
        if (joined.Count > 1 && ringed.Exists(option => !option.IsRight) && PulledAnswer.AreFound(joined, round))
            ringed = joined;
        if (!round.IsCollectedByTaps)
        {
            ringed.AddRange(round.Options.Where(option => line.Marks(option.Object)));
            if (ringed.TrueForAll(round.Expects))
                ringed.ForEach(answer => fetched.Bring(answer.Object));
        }
        else if (
            (ringed.Count > 0 ? ringed : CrossedOut(round)) is [var first, ..] meant
            && (meant.Count == 1 || PulledAnswer.AreFound(meant, round))
        )
            first.Object.Get<PulledAnswer>()?.Give(meant);
    }

    /// <summary>
    /// What the line begins on is touched itself, and not ringed, unless it comes along. What takes no touch, as the host's own
    /// answer, takes no ring.
    /// </summary>
    public bool IsRinged(SceneObject answer) =>
        answer.Get<HitArea>() is { IsLive: true }
        && (line.HasCarried || Pointer.LastTarget?.IsWithin(answer) != true)
        && line.IsAround(answer);

    /// <summary>Whoever holds an answer is ringed for it. Who rings somebody with a wrong one may only like him.</summary>
    private StagedOption? Presented(StagedRound round) =>
        line.Ringed is { } middle && Pointer.ObjectAt(Camera.WorldToStage(middle))?.Get<Presenter>() is { } presenter
            ? round.Options.Find(option =>
                option.Object == presenter.Answer && (stage.Rules.IsCheckUp || round.Expects(option))
            )
            : null;

    /// <summary>Only a check-up would take the neighbour for the answer.</summary>
    private List<StagedOption> CrossedOut(StagedRound round) =>
        stage.Rules.IsCheckUp
        && round.Options.FindAll(option => line.Crosses(option.Object)) is [var answer] crossed
        && HasEnds(answer, DrawnLine.Beside, both: true)
        && round.Options.Exists(neighbour => neighbour != answer && HasEnds(neighbour, Near, both: false))
            ? crossed
            : [];

    private bool HasEnds(StagedOption answer, float margin, bool both) =>
        answer.Object.Get<HitArea>()?.Bounds.Grown(margin) is { } area
        && (area.Contains(line.Points[0]), area.Contains(line.Points[^1])) is var (begins, ends)
        && (both ? begins && ends : begins || ends);
}
