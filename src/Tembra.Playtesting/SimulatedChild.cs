using Tembra.Hosting;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.Playtesting;

/// <summary>A child of the demonstration school who always takes the first game that the backend offers.</summary>
/// <param name="app">A teacher is signed in; it needs no screens.</param>
/// <param name="passes">How the child does in a game.</param>
public sealed class SimulatedChild(TestApp app, Func<CurriculumGame, bool> passes, int id = DemoSchool.EnglishChildId)
{
    private static readonly Dictionary<int, CurriculumGame> Games = GameCatalogue.Games.ToDictionary(game => game.Id);

    private readonly ChildService service = new();

    /// <summary>1 for English, 2 for Spanish.</summary>
    public int Language { get; set; } = 1;

    /// <summary>Plays on for as long as more games are asked for.</summary>
    public IEnumerable<CurriculumGame> Play()
    {
        var next = app.Await(() =>
            service.GetChildNextGames(new() { child_user_id = id, game_language = Language })
        ).Data!.games[0];
        while (true)
        {
            var game = Games[next.game_id];
            next = app.Await(() => service.SendSession(Session(next, passes(game)))).Data!.games[0];
            yield return game;
        }
    }

    /// <summary>Enters a world, if the child has come that far.</summary>
    public bool Enter(Zone world) =>
        app.Await(() => service.SaveTransitionInfo(new(id, Language, (int)world, (int)world, 1))).success;

    private TembraSession Session(NextGames game, bool passed)
    {
        app.WallClock.Advance(TimeSpan.FromMinutes(1));
        return new()
        {
            child_user_id = id,
            game_id = game.game_id,
            game_session_type = game.game_type,
            game_language = Language,
            percent = passed ? 100 : 0,
            start_date = Clock.Now.ToBackendText(),
            end_date = Clock.Now.ToBackendText(),
            raw_data = "{}",
        };
    }
}
