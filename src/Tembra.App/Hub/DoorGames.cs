using Tembra.App.Hub.Staging;

namespace Tembra.App.Hub;

/// <summary>The child's next games, one behind each door.</summary>
internal static class DoorGames
{
    public static Game? Behind(int door) => dataController?.play_child_next_games[door];

    public static GameScene? SceneOf(Game? game) =>
        dataController?.getLoginChild() is { } child
            ? game?.getLanguageScenePresent((GameSceneLang)child.user_language, game.game_session_type)
            : null;

    /// <summary>Shows the icons that loading brought, and fetches any that it did not.</summary>
    public static void SetAllDoorImages(IReadOnlyList<Door> doors)
    {
        foreach (var (index, door) in doors.Index())
            if (dataController?.play_child_next_game_icons[index] is { } icon)
                door.Show(icon);
            else if (Behind(index) is { } game)
                door.Run(async () => door.Show(await FetchablesManager.Instance.GetDoorIcon(IconName(game))));
    }

    /// <summary>Starts a game. When there is none to start, the child's doors are loaded afresh.</summary>
    public static void LoadGame(Game? game)
    {
        if (uiController is not { } router)
            return;
        overlayController?.ShowWaiting(OverlayController.Dimmed);
        if (game is null || SceneOf(game) is not { } scene)
        {
            AppLogs.Debug("gameScene is null");
            router.GoToChildLoadingState();
            return;
        }
        TembraGameController.Instance.curGameItem = game;
        TembraGameController.Instance.LoadGameScene(scene);
    }

    internal static string IconName(Game game) =>
        game.game_session_type < SessionType.Guided
            ? $"game_{game.id:D3}"
            : "gp_game_" + (SceneOf(game)?.game_screen_name.Split('_')[^1] ?? $"{game.id:D3}");
}
