using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;

namespace Tembra.Server.Play;

/// <summary>
/// Chooses a child's next games. A class's learning track comes before everything else. Doors that show one picture
/// would be one door to a child who cannot read, so as far as possible no two games share theirs.
/// </summary>
internal sealed class GameChooser(Database db, Curriculum curriculum, TimeProvider time)
{
    /// <summary>Enough to choose from where some games look alike.</summary>
    private const int Candidates = 2 * Curriculum.Doors;

    private const double DaysInMonth = 30.44;

    public DateOnly Today => DateOnly.FromDateTime(time.GetLocalNow().Date);

    /// <summary>One game for each door; none only while no game exists in the language.</summary>
    public List<Step> Next(int childId, int language) => Next([.. WalksOf(childId, language, Today)]);

    /// <summary>
    /// The walk through the games of the class's learning track, if it is on one that day, and the one through all.
    /// </summary>
    /// <param name="before">Leaves out this result and all later ones, to find out what a child got at the time.</param>
    public IEnumerable<Walk> WalksOf(int childId, int language, DateOnly day, int before = int.MaxValue)
    {
        var report = new Report(ResultsOf(childId, language, before), AgeOf(childId, day));
        var games = curriculum.Games.Where(game => game.IsIn(language)).ToList();
        if (LearningTracks.ActiveFor(childId, day, db) is { } onTrack)
            yield return new Walk(
                [.. games.Where(game => game.Kind != GameKind.CheckUp && onTrack(game))],
                report,
                isTrack: true
            );
        yield return new Walk(games, report);
    }

    public static List<Step> Next(IReadOnlyList<Walk> walks)
    {
        var next = walks.SelectMany(walk => walk.Next().Take(Candidates)).DistinctBy(step => step.Game.Id);
        var unalike = next.DistinctBy(step => step.Game.Picture?.Invoke() ?? step.Game.Scene).Take(Curriculum.Doors);
        return Curriculum.FillDoors(unalike.Union(next).Take(Curriculum.Doors));
    }

    /// <summary>What was learnt in another language counts too, unless it was about that language.</summary>
    private List<Result> ResultsOf(int childId, int language, int before) =>
        [
            .. from session in db.Query(
                $"""
                SELECT game_id, session_type, language, passed FROM sessions
                WHERE child_id = {childId} AND id < {before} ORDER BY id
                """
            )
            let game = curriculum.Find(session.Int("game_id"))
            where game is not null && (!game.IsAboutLanguage || session.Int("language") == language)
            select new Result(new Step(game, (SessionType)session.Int("session_type")), session.Flag("passed")),
        ];

    /// <summary>In months; 0 without a date of birth.</summary>
    private int AgeOf(int childId, DateOnly day) =>
        db.Number(
            $"SELECT CAST((julianday({day}) - julianday(birth_date)) / {DaysInMonth} AS INTEGER) FROM users WHERE id = {childId}"
        );
}
