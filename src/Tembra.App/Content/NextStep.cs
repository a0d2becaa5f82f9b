namespace Tembra.App.Content;

/// <summary>
/// Where a child goes once the backend has a game's result: back to the world, to a reward, or into the next game.
/// </summary>
internal sealed class NextStep(TembraGameController controller, List<NextGames> nextGames)
{
    private readonly DataController store = dataController;

    private bool IsRewardDue => store.play_child_reward_counter == DataController.GamesPerReward;

    private bool AreNextGameEE => Begin(store.masterGameCollection?.ee_gameid_seq);

    private bool AreNextGameCore => Begin(store.masterGameCollection?.core_gameid_seq);

    public void Take(bool justPlayedWelcome)
    {
        if (IsRewardDue)
            CacheManager.Instance.SettleGamesDownloadedInPlay(
                "Re-evaluating Cache Size || CM_CODE || TembraGameController || play_child_reward_counter : "
                    + store.play_child_reward_counter
            );

        var startsAfresh = justPlayedWelcome || AreNextGameEE || AreNextGameCore;
        if (startsAfresh && store.play_child_avatar?.isRewardPresent() != true)
        {
            FillDoors();
            store.loadWelcomeGame = false;
            uiController?.GoToZoneSelectionState(bypass: true, handAnim: false);
        }
        else
            CheckForRewards();
    }

    private void CheckForRewards()
    {
        if (IsRewardDue)
            uiController?.GoToRewardScreenState();
        else if (!Router_New())
            uiController?.GoToChildLoadingState();
    }

    /// <summary>Whether the games behind the doors of the child's world are the first ones of a sequence.</summary>
    private bool Begin(List<int>? sequence)
    {
        var doors = WorldOfTembraManager.DoorsOf(journey.activeZone);
        return doors > 0
            && sequence?.Count >= doors
            && nextGames.Take(doors).Select(next => next.game_id).SequenceEqual(sequence.Take(doors));
    }

    /// <summary>
    /// Doors for which the answer has no game get its first. An icon goes with the game that it showed.
    /// </summary>
    private void FillDoors()
    {
        var doors = store.play_child_next_games;
        for (var door = 0; door < doors.Length && nextGames.Count > 0; door++)
        {
            var next = nextGames[door < nextGames.Count ? door : 0];
            var game = store.masterGameCollection?.getGame(next.game_id, next.game_type);
            if (game != doors[door])
                store.play_child_next_game_icons[door] = null;
            doors[door] = game;
        }
    }

    /// <summary>Starts the first game that is not the one just played, or else that one again.</summary>
    private bool Router_New()
    {
        if (nextGames.Count == 0)
            return false;

        FillDoors();
        var games = store.play_child_next_games.OfType<Game>().ToList();
        var game = games.Find(other => other.id != controller.curGameItem.id) ?? games.FirstOrDefault();
        if (
            game?.getLanguageScenePresent((GameSceneLang)store.play_child_lang, game.game_session_type) is not { } scene
        )
            return false;

        controller.curGameItem = game;
        controller.LoadGameScene(scene);
        return true;
    }
}
