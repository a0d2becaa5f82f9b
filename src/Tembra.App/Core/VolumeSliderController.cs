namespace Tembra.App.Core;

/// <summary>Sets the game volume, and tells everything that plays sound.</summary>
public sealed class VolumeSliderController : Component
{
    public static event Action? gameVolumechangeDelegate;

    public static void Store(float level)
    {
        Preferences.SetFloat(PlayerPrefsConstants.DeviceVolumeLevel, level);
        Preferences.Save();
        gameVolumechangeDelegate?.Invoke();
    }
}
