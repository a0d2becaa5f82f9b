/*
 * Loads a child's data in Load and then leaves for avatar creation, the reward screen or the zone
 * selection. The welcome status comes first, then next games and avatar in turn, while the clothes
 * catalogue and world zones load alongside and are awaited where their results are needed. Results
 * go into dataController and journey. An answer that fails in Fails opens the no-internet screen,
 * and the caller stops there. Each step reports to one loading panel: three requests fill the
 * first 60 percent, the door icons the rest.
 */
using Tembra.App.Avatars;
using Tembra.App.Hub.Reward;

namespace Tembra.App.Hub.Loading;

/// <summary>Fetches all that a child's first world needs: progress, next games, avatar and door icons.</summary>
[ScreenOf(UIState.childLoadingState)]
public sealed class ChildLoadingState : BaseState
{
    /// <summary>The share of the bar that each of the three requests fills. The doors fill the rest.</summary>
    private const float RequestShare = 0.2f;

    private const string DoorText = "Finding/Downloading Tembra Experience - Door 1...";

    private readonly ChildService childService = new();
    private readonly LoadingPanel loadingStatePanel = new();
    /// <summary>
    /// Counts finished doors, not door numbers, as the icons may arrive in any order.
    /// </summary>
    private int doorsAnswered;

    public override bool IsForChildren => true;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        journey.canAccessWorldZoneMap = true;
        overlayController.SetGamePlaying(false);
        controller.footerPanel.Visible = false;
        Page.Children = [loadingStatePanel];
        if (dataController.play_child_id_login <= 0)
            return;
        if (dataController.getLoginChild() is not { } child)
        {
            PlayingChild.BackToClass();
            return;
        }

        DressingRoomPass.TakeUp(controller, child.id);
        // Empties the slots before loading, so that no icon from an earlier child shows behind a
        // door whose own icon is missing.
        Array.Clear(dataController.play_child_next_game_icons);
        StartRoutine(() => Load(new() { child_user_id = child.id, game_language = child.user_language }));
        dataController.transactionControllerGameFiles.FlushData();
        dataController.transactionAvatarImagesController.FlushData();
        dataController.transactionControllerAvatar.FlushData();
        dataController.SendDebugLogs();
    }

    public override void OnStateExit() => overlayController.SetGamePlaying(true);

    /// <summary>Logs an answer, and shows the no-internet screen for one that brings nothing.</summary>
    private static bool Fails(ApiResult answer, string handler)
    {
        Settings.DebugLog($"ChildLoadingState || {handler} Response:{answer}");
        // The screen change happens here, so a caller that gets true only has to return.
        if (!answer.success)
            controller.GoToNoInternetState(NoInternetState.UserType.Child);
        return !answer.success;
    }

    private static void StoreNextGames(ChildNextGames next)
    {
        for (var door = 0; door < DataController.NextGameSlots; door++)
        {
            // Too short a list is filled up with its first game. With two games, doors 0 and 1 get
            // their own and door 2 gets the first again. An empty list leaves entry null.
            var entry = next.games.ElementAtOrDefault(door) ?? next.games.FirstOrDefault();
            var game = entry is null
                ? null
                : dataController.masterGameCollection?.getGame(entry.game_id, entry.game_type);
            // Each slot gets an object, even when there is no entry, no catalogue or no match in
            // it, so readers of the array find no null.
            dataController.play_child_next_games[door] = game ?? new Game();
        }
    }

    private async Task Load(ChildNextGamesRequest request)
    {
        // Started here but awaited only after the avatar has arrived, so the catalogue loads while
        // the other requests run.
        var clothes = LoadClothes();
        var welcome = await SecondTry.Of(async () =>
        {
            // Waiting sessions are delivered before the status is asked for, so the answer can
            // take them into account. Both are in one lambda and run again together if it is
            // called again.
            await dataController.transactionControllerTembraSession.Deliver(request.child_user_id);
            return await childService.WelcomeGameStatus(request);
        });
        if (Fails(welcome, "OnWelcomeGameStatus"))
            return;
        (dataController.loadWelcomeGame, dataController.hasSeenIntroAnimation) = (
            welcome.Data!.showWelcomeGame,
            welcome.Data.hasSeenIntroAnimation
        );

        // What is on its way counts as done. It is noted first, as it may arrive just after the backend has looked.
        var stars = dataController.transactionControllerTembraSession.StarsOf(request.child_user_id);
        // Holds an avatar still waiting to be sent, or null. It is used further down in place of
        // the fetched one.
        var look = dataController.transactionControllerAvatar.WaitingFor(request.child_user_id);
        // Runs beside the requests below. Its result decides how many doors must be waited for, so
        // it is awaited before that.
        var zones = LoadWorldZones();
        var next = await SecondTry.Of(() =>
            childService.GetChildNextGames(request, Reporter("Finding Tembra experiences...", 1))
        );
        if (Fails(next, "OnGetChildNextGames"))
            return;
        StoreNextGames(next.Data!);
        // The local count wins when there is one. Only a null falls back to the backend's number,
        // so a local zero would be kept.
        dataController.play_child_reward_counter = stars ?? next.Data!.reward_counter;

        var fetched = await SecondTry.Of(() =>
            childService.GetAvatar(dataController.play_child_id_login, Reporter("Getting Avatar...", 2))
        );
        if (Fails(fetched, "OnGetChildAvatarResponse"))
            return;
        await clothes;
        // A waiting look replaces the fetched list by a single avatar, combined with the prizes of
        // the first fetched one. That first one may be null if the backend has no avatar yet.
        List<Avatar> avatars = look is null ? fetched.Data! : [look.WithPrizesOf(fetched.Data!.FirstOrDefault())];
        dataController.play_child_avatar = new ChildAvatar { avatar = avatars };
        childService.SaveChildAvatarData(dataController.play_child_avatar, dataController.play_child_id_login);

        Settings.DebugLog("ChildLoadingState || CheckForGames()");
        Settings.DebugLog("ChildLoadingState || OnDownloadDoorIcons");
        if (dataController.play_child_next_games.All(game => DoorGames.SceneOf(game) is null))
            Settings.DebugLog("ChildLoadingState || OnDownloadTreehouseIcons : No games to download the Icons");
        // The collection expression runs the query at once, so all icon loads start here, after
        // the next games have been stored.
        List<Task> icons = [.. Enumerable.Range(0, DataController.NextGameSlots).Select(LoadDoorIcon)];
        // Must come before DoorsOf, because LoadWorldZones is what sets the active zone. On false
        // the no-internet screen has already been called for.
        if (!await zones)
            return;
        // Waits only for as many icons as the active zone has doors. The remaining loads go on,
        // but do not hold the child up.
        await Task.WhenAll(icons.Take(WorldOfTembraManager.DoorsOf(journey.activeZone)));
        Leave(avatars);
    }

    /// <summary>Start-up asks for the catalogue of clothes once, and goes on without it.</summary>
    private static async Task LoadClothes()
    {
        if (dataController.masterAvatarCollection is null)
            dataController.OnMasterAvatarResult(await dataController.masterDataController.FetchMasterAvatar());
    }

    /// <returns>Whether the child's way through the worlds is known now.</returns>
    private async Task<bool> LoadWorldZones()
    {
        var request = new ChildWorldZoneInfo(dataController.play_child_id_login, dataController.play_child_lang);
        var zones = await SecondTry.Of(() =>
            childService.GetWorldZoneStatus(request, Reporter("Getting World Zones Data...", 0))
        );
        if (Fails(zones, "OnGetWorldZoneResponse"))
            return false;
        dataController.childWorldZones = zones.Data!;
        // Works on the zones stored just above, so the two lines must keep this order.
        journey.SetActiveWorldZone();
        return true;
    }

    /// <summary>A door is ready once its own icon has been answered for, whether or not there is one.</summary>
    private async Task LoadDoorIcon(int door)
    {
        if (DoorGames.SceneOf(DoorGames.Behind(door)) is { } scene)
        {
            // Drops the prefix, so the names ESP_Sample and Sample both ask for the icon Sample.
            var name = scene.game_screen_name.Replace("ESP_", "");
            dataController.play_child_next_game_icons[door] = await FetchablesManager.Instance.GetDoorIcon(name);
            if (dataController.play_child_next_game_icons[door] is null)
                AppLogs.Warning("Icon not part of bundles: " + name);
        }
        // The cast keeps the division from rounding down to zero. If two of four doors were
        // answered, ready would be 0.5 and the bar would stand at 0.8, halfway between 0.6 and 1.
        var ready = (float)++doorsAnswered / DataController.NextGameSlots;
        loadingStatePanel.Show(DoorText, float.Lerp(3 * RequestShare, 1, ready));
    }

    /// <summary>
    /// Turns one request's progress into its part of the bar. Step 1 at half progress gives (1 +
    /// 0.5) * 0.2 = 0.3.
    /// </summary>
    private Action<float> Reporter(string description, int step) =>
        progress =>
        {
            // Progress may still come in after the screen has gone, and is then dropped.
            if (this.IsAlive())
                loadingStatePanel.Show(description, (step + progress) * RequestShare);
        };

    private static void SetAvatarObj(Avatar avatar) =>
        AvatarDataObject.AvatarData2.ReadRecord(avatar, dataController.masterAvatarCollection ?? new());

    private static void Leave(List<Avatar> avatars)
    {
        // An empty list means the child has no avatar yet, so one has to be created first.
        if (avatars is not [var avatar, ..])
        {
            controller.GoToAvatarCreationState();
            return;
        }
        SetAvatarObj(avatar);
        // A due prize is shown only when the clothes catalogue has loaded. Without it the child
        // goes straight on to the zones.
        if (DuePrize.Awaits(dataController.play_child_id_login) && dataController.masterAvatarCollection is not null)
            controller.GoToRewardScreenState();
        else
            controller.GoToZoneSelectionState(bypass: true, handAnim: false);
    }
}
