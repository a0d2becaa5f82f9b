using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;

namespace Tembra.Server.Play;

/// <summary>
/// Chooses a child's next games. A class's learning track comes before everything else. Doors that show one picture
/// would be one door to a child who cannot read, so as far as possible no two games share theirs.
/// </summary>
internal sealed class GameChooser(Database db, Curriculum curriculum, LearningTracks tracks)
{
    /// <summary>Enough to choose from where some games look alike.</summary>
    private const int Candidates = 2 * Curriculum.Doors;

    /// <summary>One game for each door; none only while no game exists in the language.</summary>
    public List<Step> Next(int childId, int language)
    {
        var report = ReportOf(childId, language);
        var games = curriculum.Games.Where(game => game.IsIn(language)).ToList();
        IEnumerable<Step> next = new Walk(games, report).Next().Take(Candidates);
        if (tracks.ActiveFor(childId) is { } onTrack)
        {
            var practised = games.Where(game => game.Kind != GameKind.CheckUp && onTrack(game)).ToList();
            next = new Walk(practised, report, isTrack: true)
                .Next()
                .Take(Candidates)
                .Concat(next)
                .DistinctBy(step => step.Game.Id);
        }

        var unalike = next.DistinctBy(step => step.Game.Picture?.Invoke() ?? step.Game.Scene).Take(Curriculum.Doors);
        return Curriculum.FillDoors(unalike.Union(next).Take(Curriculum.Doors));
    }

    /// <summary>What was learnt in another language counts too, unless it was about that language.</summary>
    private Report ReportOf(int childId, int language) =>
        new([
            .. from session in db.Query(
                $"SELECT game_id, session_type, language, passed FROM sessions WHERE child_id = {childId} ORDER BY id"
            )
            let game = curriculum.Find(session.Int("game_id"))
            where game is not null && (!game.IsAboutLanguage || session.Int("language") == language)
            select new Result(new Step(game, (SessionType)session.Int("session_type")), session.Flag("passed")),
        ]);
}
