namespace Tembra.Games.Sets.Graphs;

/// <summary>
/// A child who is asked for a row may show it in the graph itself. She may also count along the rows, so only where the
/// finger rests has she chosen, and no other row than the right one is judged.
/// </summary>
public sealed class TappedRow(StagedRound round, SpriteRenderer graph) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    private const double Pause = 0.9;

    private double? since;

    private bool IsOnRightRow
    {
        get
        {
            var (area, rows) = (graph.Bounds, round.Lesson.Quantities);
            var row = (int)((area.Max.Y - Pointer.Position.Y) / area.Height * rows.Count);
            return area.Contains(Pointer.Position)
                && rows.ElementAtOrDefault(row)?.Thing.Equals(round.Right.Choice.Value) is true;
        }
    }

    /// <param name="graphs">By round.</param>
    public static void Allow(Stage stage, IEnumerable<SpriteRenderer> graphs)
    {
        foreach (var (round, graph) in stage.Rounds.Zip(graphs))
            graph.Owner.Add(new TappedRow(round, graph));
    }

    protected override void OnEnable() => Pointer.Changing += Touch;

    protected override void OnDisable() => Pointer.Changing -= Touch;

    protected override void OnUpdate()
    {
        if (Pointer.IsDown || !(Clock.Time - since > Pause))
            return;
        since = null;
        round.Right.Object.Get<InteractionManager>()?.Tap();
    }

    private void Touch() => since = Pointer.Target is null && IsOnRightRow ? Clock.Time : null;
}
