using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>
/// Choices side by side, of which one is on. It is one stop for Tab, and Left and Right move the choice.
/// </summary>
public sealed class ChoiceRow : Control
{
    private readonly Row row = new() { Gap = Space.Small };
    private List<Toggle> newToggles = [];

    public ChoiceRow() => (Look, Children) = (new ControlLook(Looks.Quiet.Normal), [row]);

    public Action? Changed { get; set; }

    /// <summary>The place of the choice that is on, or -1.</summary>
    public int currentIndex
    {
        get => newToggles.FindIndex(toggle => toggle.IsOn);
        set
        {
            foreach (var (place, toggle) in newToggles.Index())
                toggle.SetWithoutNotify(place == value);
            Changed?.Invoke();
        }
    }

    public IReadOnlyList<Toggle> Choices
    {
        get => newToggles;
        set
        {
            row.Children = newToggles = [.. value];
            Offset = newToggles is [var first, ..] ? first.Offset : default;
            foreach (var (place, toggle) in newToggles.Index())
                (toggle.Focusable, toggle.Offset, toggle.Changed) = (false, default, _ => Choose(place));
        }
    }

    /// <summary>Moves the choice by so many places, and no further than the ends.</summary>
    public void Step(int places)
    {
        if (newToggles.Count > 0)
            currentIndex = Math.Clamp(currentIndex + places, 0, newToggles.Count - 1);
    }

    protected override bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key is not (Key.Left or Key.Right))
            return false;
        Focus.RingShows = true;
        Step(stroke.Key == Key.Right ? 1 : -1);
        return true;
    }

    private void Choose(int place)
    {
        currentIndex = place;
        if (Focusable)
            Focus.Select(this);
    }
}
