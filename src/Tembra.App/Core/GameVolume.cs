namespace Tembra.App.Core;

/// <summary>The one volume, from 0 to 1, that governs music and effects wherever a child plays.</summary>
public static class GameVolume
{
    public static float Level => Preferences.GetFloat(PlayerPrefsConstants.DeviceVolumeLevel, 1);

    /// <summary>How loud music plays now that has this part of the volume.</summary>
    public static float OfMusic(float part = 1) => part * Level;
}
