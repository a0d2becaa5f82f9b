using Tembra.App.Accessibility.ScreenKeyboard;

namespace Tembra.App.Spares;

/// <summary>Provided by a host whose system slides a keyboard of its own over the window.</summary>
public interface ISystemKeyboard
{
    /// <summary>The share of the screen's height that it hides now.</summary>
    float HiddenShare { get; }
}

/// <summary>Keeps a field clear of the system's keyboard.</summary>
public sealed class InputFieldScreenKeyboardPanelAdjuster : PanelAdjuster
{
    protected override float KeyboardHeightRatio =>
        inputField.IsFocused ? Host.Current.Find<ISystemKeyboard>()?.HiddenShare ?? 0 : 0;

    protected override int CoveredEighths => 7;
}
