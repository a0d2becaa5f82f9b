using Tembra.Engine.UI;

namespace Tembra.App.Spares;

public static class DropdownNavigation
{
    /// <summary>Scrolls an open list by one option, the way that the arrow key points.</summary>
    public static void DropdownOptionsNavigation(Dropdown dropdown)
    {
        if (dropdown is { Interactable: true, List: { CanScroll: true } list, Options.Count: > 1 })
            list.Position = Math.Clamp(list.Position + Keyboard.Vertical / (dropdown.Options.Count - 1), 0, 1);
    }
}

/// <summary>Gives the up and down arrows to the dropdown that it is on, once that has been tapped.</summary>
public sealed class DropdownClicked : Component
{
    protected override void OnTap()
    {
        if (Owner.GetInParent<Dropdown>() is not { } dropdown)
            return;

        Log.Info($"Clicked: {dropdown.Owner.Name}");
        if (World.Find<UpDownArrowManager>() is { } arrowNav)
            arrowNav.navigation = () => DropdownNavigation.DropdownOptionsNavigation(dropdown);
        else
            Log.Error("Arrow navigation not found");
    }
}
