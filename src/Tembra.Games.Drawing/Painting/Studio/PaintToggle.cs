namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>One of a group of tools or colours, of which exactly one is on.</summary>
public sealed class PaintToggle : Tappable
{
    /// <summary>All of the group, itself included.</summary>
    public required IReadOnlyList<PaintToggle> Group { get; init; }

    /// <summary>Shown while it is on.</summary>
    public required SceneObject Mark { get; init; }

    public event Action? SwitchedOn;

    public bool IsOn => Mark.Active;

    public void SwitchOn(bool announce = true)
    {
        if (IsOn)
            return;
        foreach (var toggle in Group)
            toggle.Mark.Active = toggle == this;
        if (announce)
            SwitchedOn?.Invoke();
    }

    /// <summary>Unannounced, since the eraser's paint is none of the group's.</summary>
    public void SwitchOff() => Mark.Active = false;

    protected override void Act() => SwitchOn();
}

/// <summary>Announces the tool or colour of the toggle beside it when that is switched on.</summary>
public sealed class PaintToggleHandler : Component
{
    public required ToggleType m_ToggleType;
    public Color m_Color;

    /// <summary>The line's scale.</summary>
    public float m_Size;

    /// <summary>The names are written into the progress record.</summary>
    public enum ToggleType
    {
        Colour,
        Pencil,
        Brush_Small,
        Brush_Large,
        eraser,
    }

    public static event Action<ToggleType, Color, float>? OnToggleSelected;

    protected override void OnStart() =>
        Owner.Require<PaintToggle>().SwitchedOn += () => OnToggleSelected?.Invoke(m_ToggleType, m_Color, m_Size);
}
