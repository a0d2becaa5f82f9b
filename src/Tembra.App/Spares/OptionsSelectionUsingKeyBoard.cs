/*
 * Polls for released keys each frame and passes each to the handler inherited from
 * GameKeyboardManager. It also narrows which tagged objects count as options or as the character,
 * and clears the temporary highlight after most submissions.
 */
namespace Tembra.App.Spares;

/// <summary>Simpler keyboard play for tap games. It reads the keys itself, and acts when one is let go.</summary>
public class OptionsSelectionUsingKeyBoard : GameKeyboardManager
{
    private static readonly Key[] EveryKey = Enum.GetValues<Key>();

    public void UserKeyboardInteraction(Key released)
    {
        (string Name, Action? Handler) meaning = released switch
        {
            Key.Enter => ("Tab", EnterKeyPressFunCall),
            Key.Space => ("Space", EnterKeyPressFunCall),
            Key.Up => ("Up", UpKey),
            Key.Down => ("Down", DownKey),
            Key.Right => ("right", RightKey),
            Key.Left => ("left", LeftKey),
            Key.LeftControl or Key.RightControl => ("Commad", ControlKeyPressFunCall),
            _ => ("unknown", null),
        };
        // An unmapped key has no handler, but it is still logged and still refreshes the last
        // touch time.
        Log.Info($"{meaning.Name} key press");
        meaning.Handler?.Invoke();
        UpdateLastTouchTime();
    }

    protected override void OnUpdate()
    {
        // The pointer wins: a key let go in a frame where the pointer is down is not acted on.
        if (Pointer.WentDown || Pointer.IsDown)
        {
            OnMouseTouchDelegate();
            return;
        }
        foreach (var key in EveryKey)
            if (Keyboard.WentUp(key))
                UserKeyboardInteraction(key);
    }

    protected override bool IsOption(SceneObject obj) => obj.Tag is FocusTags.GameOptionsOS or FocusTags.ExtraOptionsOS;

    protected override bool IsCharacter(SceneObject obj) => obj.Tag == FocusTags.Host;

    protected override void Submit(SceneObject focus)
    {
        base.Submit(focus);
        // The stop button returns early, so its temporary highlight is not reset here.
        if (focus.Tag == FocusTags.StopButton)
            return;
        Log.Info($"Log :: unhighlit{focus.Name}");
        ResetTempHighlightedObject();
    }
}
