namespace Tembra.Games.Mechanics;

/// <summary>
/// Answers that are tapped in their order may as well be joined by a line. It may start again at the last one found, and
/// pass others on its straight way.
/// </summary>
internal static class JoinedAnswers
{
    /// <summary>In units from the straight way over an answer. Who goes further aside has turned there.</summary>
    private const float Turn = 0.4f;

    public static bool MayBeginAt(StagedOption answer, StagedRound round) =>
        round.IsTappedInOrder && IsNextOrLast(answer, round, found: 0);

    /// <returns>Those that it has joined rightly, up to the first mistake; null if it has joined none.</returns>
    public static List<StagedOption>? Along(DrawnLine line, StagedRound round)
    {
        // A ring may graze its neighbours.
        if (round.Options.Exists(option => line.IsAround(option.Object)))
            return null;
        var met = Met(line, round);
        if (met.Count < 2 || met.Exists(visit => visit.Answer.Object.Get<PulledAnswer>() is not { Enabled: true }))
            return null;
        List<StagedOption> joined = [];
        foreach (var (answer, isMeant) in met)
            if (PulledAnswer.IsDue(answer, round, after: joined.Count))
                joined.Add(answer);
            else if (isMeant && !IsNextOrLast(answer, round, joined.Count))
                break;
        return joined is [] ? null : joined;
    }

    /// <param name="isFree">It may begin before the first and end beyond the last.</param>
    /// <returns>Those that it joins where any order will do; none if there is a mistake among them.</returns>
    public static List<StagedOption> Found(DrawnLine line, StagedRound round, bool isFree = false)
    {
        var met = Met(line, round);
        List<StagedOption> meant =
        [
            .. met.Where((visit, place) => visit.IsMeant || (isFree && (place == 0 || place == met.Count - 1)))
                .Select(visit => visit.Answer)
                .Distinct(),
        ];
        return PulledAnswer.AreFound(meant, round) ? meant : [];
    }

    /// <summary>Who goes along all of them only reads them.</summary>
    public static bool TurnsAtMistake(DrawnLine line, StagedRound round) =>
        Met(line, round).Exists(visit => visit.IsMeant && !round.Expects(visit.Answer));

    private static bool IsNextOrLast(StagedOption answer, StagedRound round, int found) =>
        PulledAnswer.IsDue(answer, round, found) || PulledAnswer.IsDue(answer, round, found - 1);

    /// <summary>One after the other, and whether the line begins, turns or ends there.</summary>
    private static List<(StagedOption Answer, bool IsMeant)> Met(DrawnLine line, StagedRound round)
    {
        List<(StagedOption Answer, List<Vector2> Way)> visits = [];
        List<Vector2> trace = [.. line.Trace];
        foreach (var point in trace)
            if (round.Options.Find(option => option.Object.Get<HitArea>()?.Contains(point) == true) is { } answer)
            {
                if (visits is not [.., var last] || last.Answer != answer)
                    visits.Add((answer, []));
                visits[^1].Way.Add(point);
            }
        return visits.ConvertAll(visit =>
            (visit.Answer, visit.Way[0] == trace[0] || visit.Way[^1] == trace[^1] || HasTurned(visit.Way))
        );
    }

    private static bool HasTurned(List<Vector2> way)
    {
        var (start, straight) = (way[0], way[^1] - way[0]);
        return way.Exists(point =>
        {
            var part = Math.Clamp(
                Vector2.Dot(point - start, straight) / Math.Max(straight.LengthSquared(), 0.01f),
                0,
                1
            );
            return Vector2.Distance(point, start + part * straight) > Turn;
        });
    }
}
