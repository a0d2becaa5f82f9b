using Tembra.Testing.App.Playtesting;

namespace Tembra.Testing.App;

public static class GameSteps
{
    /// <summary>Has the child enter the first such game of the core curriculum, as through a door.</summary>
    public static GameRecipe EnterGame(this TestApp app, Func<GameRecipe, bool> suits)
    {
        app.PlayAs();
        var (game, scene) = app
            .Store.masterGameCollection!.core_gameid_seq.Select(id =>
                (app.Store.masterGameCollection.getGame(id, SessionType.Core)!, Playtester.Find($"Game_{id:000}"))
            )
            .First(pair => suits(pair.Item2));
        TembraGameController.Instance.curGameItem = game;
        TembraGameController.Instance.LoadGameScene(scene.Name);
        app.RunUntil(() => SceneLoader.Active.Name == scene.Name);
        app.Step();
        return scene;
    }
}
