namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>The buttons of the settings panel, in the order in which the arrows visit them.</summary>
public enum SettingsButton
{
    Gear,
    VolumeUp,
    VolumeDown,
    Captions,
    LargeText,
    MediumText,
    SmallText,
}
