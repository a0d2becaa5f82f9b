namespace Tembra.Engine.UI;

/// <summary>A control that is on or off: a check box, a switch, or with a group a radio button.</summary>
public class Toggle : Control
{
    private bool isOn;

    public Toggle() => CountsDoubleAsOne = true;

    public Action<bool>? Changed { get; set; }

    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    public ToggleGroup? Group
    {
        get;
        init => (field = value)?.Join(this);
    }

    /// <summary>A descendant that shows only while the toggle is on.</summary>
    public Element? OnMark { get; init; }

    /// <summary>A descendant that shows only while the toggle is off.</summary>
    public Element? OffMark { get; init; }

    public ControlLook? OnLook { get; init; }

    protected override ControlLook? CurrentLook => isOn ? OnLook ?? Look : Look;

    public void SetWithoutNotify(bool on) => Set(on, notify: false);

    protected override void OnClick() => IsOn = !isOn || Group is { AllowNone: false };

    protected override void OnMount() => ShowMarks();

    private void Set(bool on, bool notify)
    {
        if (!Relayout(ref isOn, on))
            return;

        ShowMarks();
        if (on && Group is not null)
        {
            foreach (var other in Group.Toggles.Where(other => other != this).ToList())
                other.Set(false, notify);
        }

        if (notify)
            Changed?.Invoke(on);
    }

    private void ShowMarks()
    {
        OnMark?.Visible = isOn;
        OffMark?.Visible = !isOn;
    }
}

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup
{
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether a tap on the chosen toggle turns it off.</summary>
    public bool AllowNone { get; init; }

    public IReadOnlyList<Toggle> Toggles => toggles;

    internal void Join(Toggle toggle) => toggles.Add(toggle);
}
