/*
 * Puts a test into a curriculum game by setting it as the controller's current game and then
 * loading its scene.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Playtesting;

public static class GameSteps
{
    /// <summary>Has the child enter the first such game of the core curriculum, as through a door.</summary>
    public static GameRecipe EnterGame(this TestApp app, Func<GameRecipe, bool> suits)
    {
        app.PlayAs();
        var curriculum = app.Store.masterGameCollection!;
        // Ids for which getGame gives null drop out in OfType. Id 7 finds the recipe Game_007, and
        // First throws if no recipe suits.
        var (game, scene) = curriculum
            .core_gameid_seq.Select(id => curriculum.getGame(id, SessionType.Core))
            .OfType<Game>()
            .Select(game => (game, Playtester.Find($"Game_{game.id:000}")))
            .First(pair => suits(pair.Item2));
        TembraGameController.Instance.curGameItem = game;
        TembraGameController.Instance.LoadGameScene(scene.Name);
        app.RunUntil(() => SceneLoader.Active.Name == scene.Name);
        app.Step();
        return scene;
    }
}
