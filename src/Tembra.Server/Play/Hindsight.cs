using System.Globalization;
using Microsoft.Data.Sqlite;
using Tembra.Server.Catalogue;
using Tembra.Server.Storage;

namespace Tembra.Server.Play;

/// <summary>A game that a child has got, or would get next.</summary>
/// <param name="Start">When it was played; empty if it is still to come.</param>
public sealed record GivenGame(string Start, bool Passed, CurriculumGame Game, string Reason);

/// <summary>
/// Tells developers why a child got each game. It goes by the games and learning tracks of now, which may have changed
/// since.
/// </summary>
/// <param name="path">A school's records. They stay as they are, also while Tembra is running.</param>
public sealed class Hindsight(string path, IReadOnlyList<CurriculumGame> games) : IDisposable
{
    /// <summary>Whoever may not write would leave SQLite's files beside the records.</summary>
    private readonly SqliteFile records = new(path, mode: SqliteOpenMode.ReadWrite);
    private readonly Curriculum curriculum = new(games);

    public List<(int Id, string Name, int Games)> Children =>
        records
            .Query(
                $"""
                SELECT id, first_name || ' ' || last_name AS name,
                       (SELECT COUNT(*) FROM sessions WHERE child_id = users.id) AS games
                FROM users WHERE role = 'Child' ORDER BY name
                """
            )
            .ConvertAll(child => (child.Int("id"), child.Text("name"), child.Int("games")));

    /// <summary>The child's latest games, the oldest first, and then those behind the next doors.</summary>
    public IEnumerable<GivenGame> GamesOf(int childId, int latest)
    {
        var chooser = new GameChooser(records, curriculum, TimeProvider.System);
        var played = records.Query(
            $"""
            SELECT id, game_id, session_type, language, start_date, date(start_date) AS day, passed FROM sessions
            WHERE child_id = {childId} ORDER BY id DESC LIMIT {latest}
            """
        );
        played.Reverse();
        foreach (var session in played)
            if (curriculum.Find(session.Int("game_id")) is { } game)
            {
                var step = new Step(game, (SessionType)session.Int("session_type"));
                var day = DateOnly.Parse(session.Text("day"), CultureInfo.InvariantCulture);
                var walks = chooser.WalksOf(childId, session.Int("language"), day, session.Int("id")).ToList();
                yield return new(session.Text("start_date"), session.Flag("passed"), game, Reason(walks, step));
            }

        var language = records.Number($"SELECT user_language FROM users WHERE id = {childId}");
        var now = chooser.WalksOf(childId, language, chooser.Today).ToList();
        foreach (var step in GameChooser.Next(now))
            yield return new("", false, step.Game, Reason(now, step));
    }

    public void Dispose() => records.Dispose();

    private static string Reason(List<Walk> walks, Step step) =>
        step.Type == SessionType.Welcome ? "the welcome"
        : !GameChooser.Next(walks).Contains(step) ? "was not among the next games by these records"
        : walks.Count > 1 && walks[0].Next().Contains(step) ? $"on the learning track: {walks[0].ReasonFor(step)}"
        : walks[^1].ReasonFor(step);
}
