using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>The gear's panel as the keyboard sees it. Whatever a scene lacks of it simply does nothing.</summary>
public sealed class SettingsPanel
{
    public GearController? Gear { get; } = World.Find<GearController>(includeInactive: true);
    public SwitchToggle? switchToggle { get; } = World.Find<SwitchToggle>(includeInactive: true);
    public ToggleCaptionSettings? toggleCaptionSettings { get; } =
        World.Find<ToggleCaptionSettings>(includeInactive: true);

    /// <summary>A screen may hide the gear, and with it the settings.</summary>
    public bool IsOffered => Gear is { Owner.IsActive: true };

    public bool IsShown => Gear is { numericPanel.IsActive: true };

    /// <summary>The buttons that the scene has, in the order of <see cref="SettingsButton"/>.</summary>
    public IEnumerable<Control> Buttons =>
        new Control?[]
        {
            Gear?.Get<Button>(),
            Volume?.plusButton,
            Volume?.minusButton,
            switchToggle?.toggle,
            toggleCaptionSettings?.bigFontButton,
            toggleCaptionSettings?.mediumFontButton,
            toggleCaptionSettings?.smallFontButton,
        }.OfType<Control>();

    private VolumeSliderController? Volume => Gear?.soundControlPanel.Get<VolumeSliderController>();

    /// <summary>Gives its buttons hidden frames, and lists their objects.</summary>
    public IReadOnlyList<SceneObject> FrameButtons(SpriteBorder border)
    {
        foreach (var button in Buttons)
            border.Frame(button.Owner, default).Around = button;
        return [.. Buttons.Select(button => button.Owner)];
    }

    public void Open() => Gear?.OnClickGearButton();

    public void Close() => Gear?.OnClickOutsideArea();
}
