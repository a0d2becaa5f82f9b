using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Turns the few keys of keyboard play into events, at most one a frame. Any key shows that the child is there. What
/// covers the scene, such as "Please wait...", keeps the keys from it as it does the pointer.
/// </summary>
public sealed class InputManager : Component
{
    private const double SilentAtStart = 2;

    public bool CanInteract;

    private GameInactivityController? _gameInactivityControllerInstance;

    public event Action? OnLeftKeyPress;
    public event Action? OnRightKeyPress;
    public event Action? OnUpKeyPress;
    public event Action? OnDownKeyPress;
    public event Action? OnControlKeyPress;

    /// <summary>Enter or Space.</summary>
    public event Action? OnEnterKeyPress;

    public event Action? OnMouseTouch;

    public void UserKeyboardInteraction()
    {
        var (name, handlers) =
            Keyboard.WentDown(Key.RightAlt) ? ("Right Alt", null)
            : Keyboard.WentDown(Key.Left) ? ("Left arrow", OnLeftKeyPress)
            : Keyboard.WentDown(Key.Right) ? ("Right arrow", OnRightKeyPress)
            : Keyboard.WentDown(Key.Up) ? ("Up arrow", OnUpKeyPress)
            : Keyboard.WentDown(Key.Down) ? ("Down arrow", OnDownKeyPress)
            : Keyboard.UseWentDown ? ("Enter or Space", OnEnterKeyPress)
            : Keyboard.WentDown(Key.RightControl) ? ("RightControl", OnControlKeyPress)
            : Keyboard.SettingsWentDown ? ("LeftControl", OnControlKeyPress)
            : ("Unknown", (Action?)null);
        Log.Info($"{name} key press");
        handlers?.Invoke();
    }

    public void UpdateLastTouchTime() => _gameInactivityControllerInstance?.TouchEndMethod(default);

    protected override void OnStart()
    {
        _gameInactivityControllerInstance = World.Find<GameInactivityController>();
        After(SilentAtStart, () => CanInteract = true);
    }

    protected override void OnUpdate()
    {
        if (!CanInteract || !Keyboard.AnyWentDown || Focus.Trap is not null)
            return;
        if (Pointer.WentDown)
            OnMouseTouch?.Invoke();
        UserKeyboardInteraction();
        UpdateLastTouchTime();
    }
}
