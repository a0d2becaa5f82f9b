namespace Tembra.Games.Mechanics;

/// <summary>
/// Who crosses out every wrong answer, as on paper, has chosen what is left. Only a single one, or just as many as she has
/// yet to find, may be her choice.
/// </summary>
internal sealed class LastOneLeft(Stage stage) : Component
{
    /// <summary>Times that a finger goes over an answer, to and fro, to blot it out.</summary>
    private const int Scribble = 3;

    /// <summary>In units. Who comes back less far still goes on.</summary>
    private const float Back = 0.4f;

    private readonly DrawnLine line = new();

    private readonly HashSet<StagedOption> crossed = [];

    protected override void OnUpdate()
    {
        line.Follow();
        if (!stage.Course.AwaitsAnswer)
            crossed.Clear();
        else if (Pointer.WentUp && stage.CurrentRound is { IsChosenByTaps: true } round)
            Follow(round);
    }

    private void Follow(StagedRound round)
    {
        if (
            !line.IsDrawn
            || round.Options.FindAll(option => line.Crosses(option.Object)) is not [{ IsRight: false } answer]
        )
        {
            crossed.Clear();
            return;
        }
        crossed.Add(answer);
        var left = round.Options.FindAll(option => !crossed.Contains(option) && IsOpen(option));
        if (left.Exists(option => !option.IsRight))
        {
            if (Strokes(line.Points) >= Scribble)
                World.Find<CountedAnswers>()!.AwaitNextCrossed();
        }
        else if (
            crossed.Count > 1
            && crossed.Count != left.Count
            && (left is [_] || PulledAnswer.AreFound(left, round))
        )
            left.FirstOrDefault()?.Object.Get<PulledAnswer>()?.Give(left);
    }

    /// <summary>It has not been found before, or found to be wrong.</summary>
    private static bool IsOpen(StagedOption option) =>
        option.Object.Get<InteractionManager>() is not { AwaitsTap: false };

    private static int Strokes(IReadOnlyList<Vector2> points)
    {
        var (start, end, strokes) = (points[0], points[0], 1);
        foreach (var point in points)
        {
            var way = Vector2.Distance(start, point) - Vector2.Distance(start, end);
            if (way > 0)
                end = point;
            else if (way < -Back)
                (start, end, strokes) = (end, point, strokes + 1);
        }
        return strokes;
    }
}
