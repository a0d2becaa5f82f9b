/*
 * Decides what happens once the four numbers of the gate have been pressed in order.
 * GearController calls Leave, which first gives the current screen a chance to handle the exit
 * itself, and otherwise goes on to GoToAdults. The two properties read the same live state, to
 * tell the gear whether to show sound controls and whether to handle arrow keys.
 */
using Tembra.App.Hub.Reward;
using static Tembra.App.Screens.UIState;

namespace Tembra.App.Framework.Gear;

/// <summary>Where the gear's gate leads from each screen.</summary>
internal static class GateExit
{
    private const float HalfDark = 0.5f;

    private static UIState? State => uiController?.stateManager.currentUIState;

    /// <summary>
    /// The ranges follow the declaration order of UIState, so moving or inserting a value there can
    /// change which screens count. A missing router or state counts as a child's screen.
    /// </summary>
    public static bool IsChildScreen =>
        State
            is null
                or gameState
                or splashAnimationState
                or (>= treeHouseState and <= avatarCreationState)
                or (>= treehouseBasecampState and <= espZoneSelectionState);

    /// <summary>The screens on which the arrow keys walk along the gate's numbers.</summary>
    public static bool TakesArrowKeys =>
        SceneLoader.Active.Name == Constants.CP_SCENE_NAME
        && State is classSelectionState or childLoginState or selectSchoolState;

    public static void Leave()
    {
        // The test shortcut comes before the router check, so it can end a game even where there
        // is no router.
        if (TestShortcut.TryEndGame() || uiController is not { } router)
            return;
        // Read before GoToAdults, since State is live and the navigation may change it.
        bool isDressingRoom = State == dressingRoomState;
        switch (State)
        {
            case rewardScreenState:
                if (ChooseReward())
                    return;
                break;
            case noInternetState:
                if (LeaveNoInternetScreen(router))
                    return;
                break;
            case dressingRoomState when ActivityReports.AreWanted:
                if (dataController is { } store)
                    ActivityReports.DressingRoomLeft(store, Constants.DRESSINGROOM_FORCEEXIT);
                else
                    Settings.DebugLog("da is null", Settings.DEBUG_ERROR);
                break;
            // Also takes the dressing room when reports are not wanted, because the guard above
            // then fails.
            default:
                journey.SaveWorldZoneActivity();
                break;
        }
        GoToAdults(router);
        // Cleared only after GoToAdults, which reads this flag to choose the destination.
        if (isDressingRoom)
            dataController?.explore_game_mode = false;
    }

    private static bool ChooseReward()
    {
        if (World.Find<RewardScreenState>() is not { } screen)
            return false;
        overlayController?.ShowWaiting(HalfDark);
        screen.RandomRewardSelection();
        return true;
    }

    /// <summary>
    /// True means the exit has been dealt with and Leave stops; false sends the user on to the
    /// adults' screens.
    /// </summary>
    private static bool LeaveNoInternetScreen(UIController router)
    {
        if (World.Find<NoInternetState>() is not { } screen)
        {
            AppLogs.Error("Unable to find refrence for no internet state onject");
            return true;
        }
        if (screen.user != NoInternetState.UserType.Child)
            return false;
        if (screen.exceptionType == NoInternetState.ExceptionType.NoPicture)
            router.GoToParentChildValidationState(router.userChildValidationDestinationState);
        else if (screen.exceptionType == NoInternetState.ExceptionType.NoInternet)
        {
            // The user type is set before the state is entered again, so that entry runs for an
            // adult.
            screen.SetUserType(NoInternetState.UserType.Adult);
            screen.OnStateEnter();
        }
        else
            return false;
        return true;
    }

    private static void GoToAdults(UIController router)
    {
        overlayController?.ShowSyncing();
        router.shouldShowPopupAfterGearSequence = true;
        if (dataController is { explore_game_mode: true, user.role: "Parent" or "Teacher" or "B2C" or "Admin" })
            GameExit.ToExploreScreen();
        else
        {
            GameExit.FlagEarlyExit();
            router.GoToDashboardState();
        }
        dataController?.play_child_avatar = null;
    }
}
