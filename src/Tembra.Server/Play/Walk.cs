using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>
/// A child's way through some games: on to what comes next, and back to what they could not do yet. Neighbours are of
/// different topics, unless one is practice for the other.
/// </summary>
internal sealed class Walk
{
    /// <summary>Of so many games in a row, half may be check-ups.</summary>
    private const int CheckUpSpan = 4;

    /// <summary>How many games of other topics lie between two of one topic, where there are enough topics to play.</summary>
    private const int Spacing = 3;

    /// <summary>A failed game comes back after so many others, and after so many times more with each further failure.</summary>
    private const int Rest = 5;

    private readonly Report report;
    private readonly List<CurriculumGame> guided;
    private readonly ILookup<string, CurriculumGame> guidedByLesson;
    private readonly Dictionary<(string, string), Topic> topics;
    private readonly List<Step> sequence;
    private readonly ILookup<string, Step> lessons;
    private readonly List<Step> next = [];

    /// <summary>The highest level passed of each lesson that others build on.</summary>
    private readonly Dictionary<string, int> learnt = [];

    /// <param name="games">By age.</param>
    public Walk(IReadOnlyCollection<CurriculumGame> games, Report report)
    {
        this.report = report;
        guided = [.. games.Where(game => game.Kind == GameKind.Guided)];
        guidedByLesson = guided.ToLookup(game => game.Lesson);
        topics = games
            .GroupBy(game => game.Topic)
            .ToDictionary(topic => topic.Key, topic => new Topic([.. topic], report));
        sequence =
        [
            .. from topic in topics.Values
            from step in topic.Sequence
            orderby step.Game.Months, topic.CheckUpCount
            select step,
        ];
        lessons = sequence.ToLookup(step => step.Game.Lesson);
    }

    /// <summary>The failed games that have rested for long enough, first those that were failed least.</summary>
    private List<Step> Returning =>
        field ??= [
            .. from step in sequence
            let failures = report.Failures(step)
            where failures > 0 && report.Since(step) >= Math.Pow(Rest, failures)
            orderby failures
            select step,
        ];

    /// <summary>The check-ups of the strands that are being opened or closed.</summary>
    private List<Step> CheckUps =>
        field ??= [
            .. topics.Values.Select(topic => (topic.HasBegun ? topic.Entry : null) ?? topic.Exit).OfType<Step>(),
        ];

    /// <summary>
    /// How to begin with what the child is ready for: no easier part of the lesson and nothing that comes before it is
    /// still open.
    /// </summary>
    private List<Step> Openings =>
        field ??= [
            .. (
                from step in sequence
                where report.Plays(step) == 0 && !lessons[step.Game.Lesson].Any(other => report.Failures(other) > 0)
                where step.Game.After.All(needed => HasLearnt(needed.Lesson, needed.Level))
                select Opening(step)
            ).Distinct(),
        ];

    /// <summary>What has been played, the longest ago first.</summary>
    private List<Step> Again =>
        field ??= [.. sequence.Where(step => report.Plays(step) > 0).OrderByDescending(report.Since)];

    /// <summary>The games to come, the first of which is the one to play. Each is chosen only when it is asked for.</summary>
    public IEnumerable<Step> Next()
    {
        for (var place = 0; place < next.Count || HasChosen(); place++)
            yield return next[place];
    }

    private bool HasChosen()
    {
        if (Choose() is not { } step)
            return false;
        next.Add(step);
        return true;
    }

    private Step? Choose()
    {
        if (next.Count == 0 && report.Last is { Passed: false } failed && Practice(failed.Step.Game) is { } practice)
            return practice;
        var recent = report.Latest(Spacing).Concat(next).Select(step => step.Game).Reverse().ToList();
        bool IsApart(Step step, int spacing) => !recent.Take(spacing).Any(game => game.Topic == step.Game.Topic);
        bool IsThird(Step step) => recent.Count > 1 && recent.Take(2).All(game => game.Topic == step.Game.Topic);
        bool IsSame(Step step) => recent.FirstOrDefault()?.Lesson == step.Game.Lesson;

        if (MayCheck && CheckUps.FirstOrDefault(step => IsLeft(step) && !IsSame(step) && !IsThird(step)) is { } checkUp)
            return checkUp;

        var ahead = Easier().Concat(Returning).Concat(New()).Where(IsLeft);
        for (var spacing = Spacing; spacing > 0; spacing--)
            if (ahead.FirstOrDefault(step => IsApart(step, spacing)) is { } step)
                return step;

        var others = Again.Concat(ahead).Concat(sequence).Where(IsLeft);
        return others.FirstOrDefault(step => IsApart(step, 1)) ?? others.FirstOrDefault();
    }

    private bool IsLeft(Step step) => !next.Contains(step);

    /// <summary>
    /// A guided game of the same lesson, or else the nearest easier one of its topic. After a check-up that is the
    /// topic's first game, and after practice nothing more.
    /// </summary>
    private Step? Practice(CurriculumGame failed)
    {
        if (failed.Kind == GameKind.CheckUp)
            return New().FirstOrDefault(step => step.Game.Topic == failed.Topic);
        if (
            failed.Kind == GameKind.Guided
            && report.BeforeLast is { Passed: false } before
            && before.Step.Game.Topic == failed.Topic
        )
            return null;
        return guided
            .Where(game => game != failed && game.Topic == failed.Topic)
            .Where(game => game.Lesson == failed.Lesson ? game.Level <= failed.Level : game.Months <= failed.Months)
            .Select(game => new Step(game, SessionType.Guided))
            .OrderByDescending(step => step.Game.Lesson == failed.Lesson)
            .ThenBy(report.Plays)
            .ThenByDescending(step => step.Game.Months)
            .FirstOrDefault();
    }

    /// <summary>For a child who has failed much lately: more of what went well last, or else what went well before.</summary>
    private IEnumerable<Step> Easier() =>
        report.IsStruggling
            ? New().Where(step => report.WentWell(step.Game.Topic)).Concat(Again.Where(report.HasPassed))
            : [];

    /// <summary>A strand whose check-ups come first has to wait while it is no time for them.</summary>
    private IEnumerable<Step> New() => MayCheck ? Openings : Openings.Where(step => step.Game.Kind != GameKind.CheckUp);

    /// <summary>A topic opens with its check-ups, and a lesson with a guided game.</summary>
    private Step Opening(Step step)
    {
        if (topics[step.Game.Topic].Entry is { } checkUp)
            return checkUp;
        if (report.HasMet(step.Game.Lesson))
            return step;
        return
            guidedByLesson[step.Game.Lesson]
                .MinBy(game => (game.Level > step.Game.Level, Math.Abs(game.Months - step.Game.Months)))
                is { } opener
            ? new Step(opener, SessionType.Guided)
            : step;
    }

    private bool MayCheck =>
        report.Latest(CheckUpSpan - 1).Concat(next).Count(step => step.Game.Kind == GameKind.CheckUp) < CheckUpSpan / 2;

    private bool HasLearnt(string lesson, int level)
    {
        if (!learnt.TryGetValue(lesson, out var passed))
            learnt[lesson] = passed = lessons[lesson]
                .Where(report.HasPassed)
                .Select(step => step.Game.Level)
                .DefaultIfEmpty()
                .Max();
        return lessons[lesson].All(step => step.Game.Level > level || step.Game.Level <= passed);
    }
}
