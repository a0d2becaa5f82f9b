using Tembra.App.Hub.Staging;
using Tembra.Playtesting;
using Tembra.Playtesting.Players;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.App.Tests.Hub;

/// <summary>
/// The whole application against its backend, whose curriculum is cut down to four real games, one for each door.
/// </summary>
public abstract class HubTest : IDisposable
{
    protected const int GamesPerZone = 3;

    private readonly SpeechCheck speech;

    protected HubTest(Func<CurriculumGame[], IEnumerable<CurriculumGame>>? curriculum = null)
    {
        App = new TestApp(options =>
        {
            Games = [.. options.Games.Where(game => game.Kind == GameKind.Guided).Take(4)];
            return options with { GamesPerZone = GamesPerZone, Games = [.. curriculum?.Invoke(Games) ?? Games] };
        })
        {
            FrameTime = 1 / 30.0,
        };
        speech = new(App);
    }

    protected static List<Door> Doors => World.FindAll<Door>();

    protected TestApp App { get; }

    protected CurriculumGame[] Games { get; private set; } = [];

    public void Dispose()
    {
        App.Dispose();
        Assert.Empty(speech.Faults);
    }

    protected void Visit(Zone zone, int passed = 0, int childId = DemoSchool.EnglishChildId) =>
        App.PlayReturningChild(zone, passed, childId).LoadInto(HubVisits.ScreenOf(zone));

    protected string SceneBehind(int door)
    {
        var game = App.Store.play_child_next_games[door]!;
        return game.getLanguageScenePresent(
            (GameSceneLang)App.Store.play_child_lang,
            game.game_session_type
        )!.game_screen_name;
    }

    /// <summary>Waits for a game to have been loaded, and gives its scene.</summary>
    protected string AwaitGame()
    {
        App.Reach(UIState.gameState);
        App.RunUntil(() => World.Find<ChallengeController>() is not null);
        return SceneLoader.Active.Name;
    }

    /// <summary>Runs that long, and fails if the screen has changed.</summary>
    protected void Stay(double seconds)
    {
        var (state, screens) = (App.State(), App.Store.SCREEN_FLOW_LIST.Count);
        App.Run(seconds);
        Assert.Equal((state, screens), (App.State(), App.Store.SCREEN_FLOW_LIST.Count));
    }
}
