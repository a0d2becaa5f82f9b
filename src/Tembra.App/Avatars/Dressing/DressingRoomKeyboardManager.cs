/*
 * Reads the keyboard on each update and sends a press either to the wardrobe or, while the gear is
 * open, to the settings. Which one applies depends on settingsNavigation, which the gear's Opened
 * and Closing events set and clear. One press is handled per update, with the settings key before
 * arrows and arrows before the use keys.
 */
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// The dressing room's keys: arrows move through the wardrobe, Enter and Space press, Control opens the gear.
/// </summary>
public sealed class DressingRoomKeyboardManager : Component
{
    private static readonly Key[] Arrows = [Key.Up, Key.Down, Key.Left, Key.Right];

    public required DressingRoomController panels;
    public required GearController gearController;

    /// <summary>Set while the gear is open.</summary>
    private DressingRoomSettingsNavigation? settingsNavigation;

    private bool isGearButtonActive => settingsNavigation is not null;

    protected override void OnEnable()
    {
        // The engine's own navigation is off while this component is enabled, or one arrow press
        // could move the focus twice.
        Focus.NavigationEnabled = false;
        GearController.Opened += GearButtonTurnedOn;
        GearController.Closing += GearButtonTurnedOff;
    }

    protected override void OnDisable()
    {
        Focus.NavigationEnabled = true;
        // The events are static, so a handler left on them would outlive this component's use.
        GearController.Opened -= GearButtonTurnedOn;
        GearController.Closing -= GearButtonTurnedOff;
    }

    protected override void OnUpdate()
    {
        if (!Keyboard.AnyWentDown)
            return;

        // The first match in the order of Arrows wins: Up and Left in the same update count as Up.
        // Without a match the result is Key.None.
        var arrow = Array.Find(Arrows, Keyboard.WentDown);
        if (Keyboard.SettingsWentDown)
            ToggleGear();
        else if (arrow != Key.None)
            OnArrowButtonPressed(arrow);
        else if (Keyboard.UseWentDown)
            PressSelected();
        else
            return;
        // Reached only when a key was handled; other keys return above and leave the ring as it
        // is.
        Focus.RingShows = true;
    }

    private void PressSelected()
    {
        panels.audios.PlayKeyboardHighlightSound();
        Focus.Selected?.Click();
    }

    private void ToggleGear()
    {
        panels.audios.PlayKeyboardHighlightSound();
        // The state is not changed here; it follows from the events that the gear raises.
        if (isGearButtonActive)
            gearController.OnClickOutsideArea();
        else
            gearController.OnClickGearButton();
    }

    private void OnArrowButtonPressed(Key arrow)
    {
        panels.audios.PlayKeyboardHighlightSound();
        if (settingsNavigation is not null)
        {
            settingsNavigation.NavigateInGrid(arrow);
            return;
        }

        panels.dressingRoomGrid.Move(arrow);
        // A category opens as soon as the arrows reach it, without Enter. One that is already
        // highlighted is not clicked again.
        if (
            Focus.Selected is DressingRoomItemNew { showHighlight: false } button
            && panels.uiElements.CategoryButtons.Contains(button)
        )
            button.Click();
    }

    private void GearButtonTurnedOn()
    {
        settingsNavigation ??= new DressingRoomSettingsNavigation(gearController);
        panels.DeacticateAllPanels();
        Focus.Select(null);
    }

    private void GearButtonTurnedOff()
    {
        // Cleared so that the arrows go back to the wardrobe, where they start from the categories
        // because the panels were closed when the gear opened.
        settingsNavigation = null;
        panels.dressingRoomGrid.StartOver();
    }
}
