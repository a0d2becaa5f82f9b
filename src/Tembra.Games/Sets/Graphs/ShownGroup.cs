namespace Tembra.Games.Sets.Graphs;

/// <summary>
/// A child who is asked for a group of things may point at it in the story, instead of at its name below. She may also
/// count there, so only where the finger rests has she chosen, and no other group than the right one is judged.
/// </summary>
public sealed class ShownGroup(StagedRound round, Func<bool> isPointedAt) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    private const double Pause = 0.9;

    private double? since;

    /// <param name="isPointedAt">Whether the finger is on the right group now.</param>
    public static void MayAnswer(StagedRound round, Func<bool> isPointedAt) =>
        round.Group.Add(new ShownGroup(round, isPointedAt));

    /// <summary>As a row of a graph.</summary>
    /// <param name="graphs">By round.</param>
    public static void MayAnswer(Stage stage, IEnumerable<SpriteRenderer> graphs)
    {
        foreach (var (round, graph) in stage.Rounds.Zip(graphs))
            MayAnswer(round, () => RowAt(Pointer.Position, graph, round)?.Equals(round.Right.Choice.Value) is true);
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

    private void Touch() => since = Pointer.Target is null && isPointedAt() ? Clock.Time : null;

    private static Thing? RowAt(Vector2 place, SpriteRenderer graph, StagedRound round)
    {
        var (area, rows) = (graph.Bounds, round.Lesson.Quantities);
        var row = (int)((area.Max.Y - place.Y) / area.Height * rows.Count);
        return area.Contains(place) ? rows.ElementAtOrDefault(row)?.Thing : null;
    }
}
