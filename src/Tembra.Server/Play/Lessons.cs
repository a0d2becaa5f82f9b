using Tembra.Server.Catalogue;

namespace Tembra.Server.Play;

/// <summary>What a child has learnt of the lessons, and so may learn next.</summary>
/// <param name="isTrack">A teacher has chosen the games, so those that are too easy have to be won too.</param>
internal sealed class Lessons(IEnumerable<CurriculumGame> games, Report report, bool isTrack)
{
    private readonly ILookup<string, Step> lessons = games
        .Where(game => game.Kind is GameKind.Core or GameKind.Guided)
        .Select(Step.Teaching)
        .ToLookup(step => step.Game.Lesson);

    public bool HasWon(Step step) => report.HasPassed(step) || (!isTrack && report.IsTooEasy(step.Game));

    public bool IsTooHard(Step step) => !report.IsInReach(step.Game) || !IsReadyFor(step);

    /// <summary>A lesson opens with a guided game, where there is one.</summary>
    public bool IsOpen(Step step) =>
        step.Game.Kind == GameKind.Guided
        || report.HasMet(step.Game.Lesson)
        || lessons[step.Game.Lesson].All(other => other.Game.Kind == GameKind.Core);

    /// <summary>Whether the child has learnt what comes before. Help makes up for gaps in the lesson itself.</summary>
    private bool IsReadyFor(Step step) =>
        (step.Game.Kind == GameKind.Guided || HasLearnt(step.Game.Lesson, step.Game.Level - 1))
        && step.Game.After.All(needed => HasLearnt(needed.Lesson, needed.Level));

    /// <summary>Whether the child has won a core game as hard as any up to this level, where there is one.</summary>
    private bool HasLearnt(string lesson, int level)
    {
        var core = lessons[lesson].Where(step => step.Game.Kind == GameKind.Core).ToList();
        var highest = core.Select(step => step.Game.Level).Where(other => other <= level).DefaultIfEmpty().Max();
        return highest == 0 || core.Exists(step => step.Game.Level >= highest && HasWon(step));
    }
}
