using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.Forms;

/// <summary>Moves through a form with Tab, and announces the keys to which the open screen gives a meaning.</summary>
public sealed class TabManager : Component
{
    public Control? firstSelection;

    /// <summary>Tab or Shift and Tab, after the selection has moved.</summary>
    public static event Action? OnFocusChange;

    /// <summary>Shift and Tab, before the selection moves.</summary>
    public static event Action? leftRightShift;

    /// <summary>Enter or Space.</summary>
    public static event Action? OnSubmit;

    /// <summary>Backspace or Delete.</summary>
    public static event Action? OnBackButton;

    /// <summary>The left Control or Command key.</summary>
    public static event Action? OnControlButton;

    protected override void OnEnable() => SelectFirst();

    protected override void OnStart() => SelectFirst();

    protected override void OnUpdate()
    {
        if (Keyboard.WentDown(Key.Tab) && Focus.Selected is null)
        {
            Focus.Step();
            SelectFirst();
            return;
        }

        if (Keyboard.WentDown(Key.Tab))
            Tab(
                backwards: Keyboard.Strokes.Any(stroke =>
                    stroke.Key == Key.Tab && stroke.Modifiers.HasFlag(Modifiers.Shift)
                )
            );
        if (Keyboard.UseWentDown)
            OnSubmit?.Invoke();
        if (Keyboard.BackWentDown)
            OnBackButton?.Invoke();
        if (Keyboard.WentDown(Key.LeftControl) || Keyboard.WentDown(Key.LeftCommand))
            OnControlButton?.Invoke();
    }

    private static void Tab(bool backwards)
    {
        if (backwards)
            leftRightShift?.Invoke();
        Focus.Step(backwards);
        OnFocusChange?.Invoke();
    }

    private void SelectFirst()
    {
        if (firstSelection is { CanInteract: true })
            Focus.Select(firstSelection);
    }
}
