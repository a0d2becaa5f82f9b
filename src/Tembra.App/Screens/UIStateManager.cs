using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>The state machine of the screens: it leaves one and enters the next.</summary>
public sealed class UIStateManager(UIRoot root)
{
    public UIState currentUIState { get; private set; }

    public UIState previousUIState { get; private set; }

    /// <summary>The screen that led to the current one. A message of the backend's on the way does not count.</summary>
    public UIState Origin { get; private set; }

    /// <summary>The screen of the current state, if it has one.</summary>
    public BaseState? CurrentScreen
    {
        get => field.IsAlive() ? field : null;
        private set;
    }

    /// <param name="screen">The screen to enter. Without one, the loaded scenes are searched for it.</param>
    public void SetUIState(UIState newState, BaseState? screen = null)
    {
        Record(newState);
        previousUIState = currentUIState;
        if (currentUIState != UIState.configurableScreenState)
            Origin = currentUIState;
        StateExit(currentUIState, next: screen);
        currentUIState = newState;
        StateEnter(newState, screen);
    }

    /// <summary>
    /// Games and worlds bring their own scene: the control panel steps aside, and only its gear shows.
    /// </summary>
    private static bool HidesControlPanel(UIState state) =>
        state
            is UIState.gameState
                or UIState.treehouseBasecampState
                or (>= UIState.sovisBeachState and <= UIState.drPlimboLunarWorkshopState);

    private static bool IsKnown(UIState state) => state is >= UIState.none and <= UIState.espZoneSelectionState;

    private static BaseState? Find(UIState state, BaseState? except = null) =>
        CPScreensFolio.GetScreen(state) is { } type
            ? World.FindAll<BaseState>().Find(screen => screen != except && type.IsInstanceOfType(screen))
            : null;

    private static void Record(UIState state)
    {
        var flow = dataController?.SCREEN_FLOW_LIST ?? [];
        flow.Add(state.ToString());
        Log.Info($"Screen: {state}");
        Settings.DebugLog(
            $"CACHECHECKER :: UIStateManager || SetUIState || COUNT :: {flow.Count - 1} || DataController.dataController.SCREEN_FLOW_LIST NEW_STATE :: {state}"
        );
    }

    private void StateExit(UIState state, BaseState? next)
    {
        if (!IsKnown(state))
            AppLogs.Error("Unable to find correct UI state to exit");

        root.Owner.Active = true;
        var screen = CurrentScreen ?? Find(state, except: next);
        CurrentScreen = null;
        screen?.OnStateExit();
        if (screen != next)
            root.Discard(screen);
        if (state == UIState.gameState)
            SettleCacheAfterGame();
    }

    private void StateEnter(UIState state, BaseState? screen)
    {
        if (!IsKnown(state))
            AppLogs.Error("Unable to find correct UI state to enter");

        CurrentScreen = screen ?? Find(state);
        root.Frame(CurrentScreen);
        root.Owner.Active = !HidesControlPanel(state);
        root.SettingsButton.Active = HidesControlPanel(state);

        // The dressing room enters its own screen, once its scene has set itself up.
        if (state == UIState.dressingRoomState && screen is null)
        {
            CurrentScreen = null;
            overlayController?.ShowWaiting(OverlayController.Dimmed);
            return;
        }

        var entered = CurrentScreen;
        entered?.OnStateEnter();
        if (entered == CurrentScreen && entered?.FirstFocus is { } control)
            Focus.Select(control);
    }

    private static void SettleCacheAfterGame()
    {
        if (CacheManager.Instance is not { } cache || !(cache.forceQuit || dataController.explore_game_mode))
            return;

        cache.SettleGamesDownloadedInPlay("Re-evaluating Cache Size|| CM_CODE || UIStateManager || ");
        cache.forceQuit = false;
    }
}
