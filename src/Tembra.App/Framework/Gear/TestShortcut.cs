namespace Tembra.App.Framework.Gear;

/// <summary>
/// For testers: passing the gate with Space or two fingers down passes the running game, and with Shift or three
/// fingers fails it. The result is made up, so no production build offers this.
/// </summary>
internal static class TestShortcut
{
    private const int PassingPercent = 99;
    private const int FailingPercent = 51;
    private const int FingersToPass = 2;
    private const int FingersToFail = 3;

    public static bool TryEndGame()
    {
        if (!IsOffered())
            return false;
        // The finger that pressed the last number has already been lifted.
        int fingers = Pointer.Touches.Count + 1;
        bool passes = Keyboard.IsHeld(Key.Space) || fingers == FingersToPass;
        bool fails = Keyboard.IsHeld(Key.LeftShift) || fingers == FingersToFail;
        if (passes || fails)
            EndGame(passes);
        return passes || fails;
    }

    private static bool IsOffered() =>
        BuildSettings.Load().buildTypeTarget != BuildTypeTarget.PRODUCTION
        && IsInGame()
        && PlayContext.CurrentGame is not null
        && GameDataController.Instance.IsAlive();

    /// <summary>A world keeps a session record too, but is no game to be passed.</summary>
    private static bool IsInGame() => uiController?.stateManager.currentUIState is null or UIState.gameState;

    private static void EndGame(bool passed)
    {
        var session = GameDataController.Instance!.OnGameEnd(passed ? PassingPercent : FailingPercent, progress: null);
        TembraGameController.gameEndEvent?.Invoke(PlayContext.CurrentGame!.id, session);
    }
}
