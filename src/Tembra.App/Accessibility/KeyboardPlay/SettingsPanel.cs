using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>The gear's panel as the keyboard sees it. Whatever a scene lacks of it simply does nothing.</summary>
public sealed class SettingsPanel
{
    public GearController? Gear { get; } = World.Find<GearController>(includeInactive: true);
    public SwitchToggle? switchToggle { get; } = World.Find<SwitchToggle>(includeInactive: true);
    public ToggleCaptionSettings? toggleCaptionSettings { get; } =
        World.Find<ToggleCaptionSettings>(includeInactive: true);

    public bool IsShown => Gear is { numericPanel.IsActive: true };

    /// <summary>Gives its buttons hidden frames, and lists those that the scene has in the order of <see cref="SettingsButton"/>.</summary>
    public IReadOnlyList<SceneObject> FrameButtons(SpriteBorder border)
    {
        var volume = Gear?.soundControlPanel.Get<VolumeSliderController>();
        Control?[] all =
        [
            Gear?.Get<Button>(),
            volume?.plusButton,
            volume?.minusButton,
            switchToggle?.toggle,
            toggleCaptionSettings?.bigFontButton,
            toggleCaptionSettings?.mediumFontButton,
            toggleCaptionSettings?.smallFontButton,
        ];
        var buttons = all.OfType<Control>().ToList();
        foreach (var button in buttons)
            border.Frame(button.Owner, default).Around = button;
        return [.. buttons.Select(button => button.Owner)];
    }

    public void Open() => Gear?.OnClickGearButton();

    public void Close() => Gear?.OnClickOutsideArea();
}
