using Tembra.Engine.UI;

namespace Tembra.App.Framework.Gear;

/// <summary>
/// The settings gear. It opens the sound controls and the grown-ups' gate: four numbers that, pressed in the right
/// order, lead out of the child's activity.
/// </summary>
public sealed class GearController : Component
{
    public required SceneObject numericPanel;
    public required SceneObject soundControlPanel;

    /// <summary>Covers the screen behind the panels; a tap on it closes them.</summary>
    public required SceneObject outsideArea;

    /// <summary>The parent of the number buttons.</summary>
    public required Element numButtons;

    /// <summary>The numbers 1 to 4, in the order that passes the gate.</summary>
    public required IReadOnlyList<int> clickOrder;

    /// <summary>The number panel is open, and the keys stay in it.</summary>
    public bool activeNumericPanel
    {
        get;
        set => numButtons.Root?.KeepsFocus = field = value;
    }

    /// <summary>The number that each button shows, from left to right.</summary>
    private readonly int[] numericObjects = [1, 2, 3, 4];

    /// <summary>The presses that this attempt still expects; none once it is over.</summary>
    private Queue<int> tempClickOrder = [];

    public static event Action? Opened;

    /// <summary>The panels have begun to close.</summary>
    public static event Action? Closing;

    protected override void OnCreate()
    {
        foreach (var (place, button) in numButtons.Children.Cast<Button>().Index())
            button.Clicked = () => OnClickNumericButton(numericObjects[place]);
    }

    /// <summary>The panels must not stay behind when a screen hides the gear.</summary>
    protected override void OnDisable() => AfterPanelUp();

    public void OnClickGearButton()
    {
        activeNumericPanel = outsideArea.Active = numericPanel.Active = true;
        soundControlPanel.Active = SoundControlPanelBool();
        Slide(SettingsPanelLerp.Shown, null);
        FillNumericObjects();
        Opened?.Invoke();
    }

    public void OnClickOutsideArea()
    {
        tempClickOrder.Clear();
        Slide(SettingsPanelLerp.Hidden, AfterPanelUp);
        Closing?.Invoke();
    }

    public void AfterPanelUp()
    {
        activeNumericPanel = false;
        foreach (var part in new[] { numericPanel, soundControlPanel, outsideArea })
            if (part.IsAlive())
                part.Active = false;
    }

    /// <summary>One press of the gate. After a wrong one no press counts until the gear is opened again.</summary>
    public void OnClickNumericButton(int num)
    {
        if (!tempClickOrder.TryDequeue(out int expected) || num != expected)
        {
            OnClickOutsideArea();
            return;
        }
        if (tempClickOrder.Count > 0)
            return;
        AfterPanelUp();
        GateExit.Leave();
    }

    /// <summary>Deals the numbers out anew, and starts the gate from its first press.</summary>
    public void FillNumericObjects()
    {
        Chance.ShuffleAwayFrom(clickOrder, numericObjects);
        foreach (var (place, button) in numButtons.Children.Cast<Button>().Index())
            (button.Text, button.Name) = ($"{numericObjects[place]}", $"Number {numericObjects[place]}");
        tempClickOrder = new(clickOrder);
    }

    /// <summary>Whether the screen is a child's, and so has sound controls.</summary>
    public static bool SoundControlPanelBool() => GateExit.IsChildScreen;

    /// <summary>Moves the selection along the numbers with the left and right arrows, wrapping at the ends.</summary>
    /// <returns>Whether the key was such an arrow, on a screen where the gear walks the numbers itself.</returns>
    public bool NumericNavigator(Key arrow)
    {
        if (arrow is not (Key.Left or Key.Right) || !ValidNavigation())
            return false;
        var numbers = numButtons.Children;
        var numericIndex = numbers.ToList().IndexOf(Focus.Selected!);
        var step = arrow == Key.Right ? 1 : numbers.Count - 1;
        Focus.StepTo((Button)numbers[(numericIndex + step) % numbers.Count]);
        return true;
    }

    private bool ValidNavigation() => activeNumericPanel && GateExit.TakesArrowKeys;

    private void Slide(float pivot, Action? done)
    {
        numericPanel.Require<SettingsPanelLerp>().MovePivotTo(pivot, done);
        soundControlPanel.Require<SettingsPanelLerp>().MovePivotTo(pivot);
    }
}
