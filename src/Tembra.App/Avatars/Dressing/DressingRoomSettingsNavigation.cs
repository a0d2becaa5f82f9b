using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// The arrow keys in the open gear: up and down through gate, volume and captions; left and right along the gate.
/// </summary>
public sealed class DressingRoomSettingsNavigation(GearController gearController)
{
    private List<Control> Numbers => [.. gearController.numButtons.Children.OfType<Control>()];

    /// <summary>
    /// The gate's first number, then the buttons that show: the caption sizes only while captions are on.
    /// </summary>
    private List<Control> Entries =>
        [Numbers[0], .. new SettingsPanel().Buttons.Skip(1).Where(button => button.CanInteract)];

    public void NavigateInGrid(Key arrow)
    {
        var step = arrow is Key.Down or Key.Right ? 1 : -1;
        var isOnGate = Focus.Selected?.IsInside(gearController.numButtons) == true;
        if (arrow is Key.Up or Key.Down)
            Step(Entries, isOnGate ? Numbers[0] : Focus.Selected, step);
        else if (isOnGate)
            Step(Numbers, Focus.Selected, step);
    }

    private static void Step(List<Control> ring, Control? from, int step)
    {
        var index = from is null ? -1 : ring.IndexOf(from);
        Focus.Select(index < 0 && step < 0 ? ring[^1] : ring[(index + step + ring.Count) % ring.Count]);
    }
}
