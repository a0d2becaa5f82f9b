using Tembra.Engine.UI;

namespace Tembra.App.Core;

/// <summary>The slider and the two step buttons that set the game volume.</summary>
public sealed class VolumeSliderController : Component
{
    public const int Steps = 10;

    public static VolumeSliderController? instance;

    /// <summary>Runs from 0 to <see cref="Steps"/>, in whole numbers.</summary>
    public required Slider volumesliderObj;

    public required Button plusButton;
    public required Button minusButton;

    public delegate void OnGameVolumeChanged();

    /// <summary>The volume has changed: listeners read <see cref="GameVolume.Level"/> again.</summary>
    public static event OnGameVolumeChanged? gameVolumechangeDelegate;

    public static void Store(float level)
    {
        Preferences.SetFloat(PlayerPrefsConstants.DeviceVolumeLevel, level);
        Preferences.Save();
        gameVolumechangeDelegate?.Invoke();
    }

    protected override void OnCreate()
    {
        volumesliderObj.Changed = _ => ChangeVolumeLevelOnSlider();
        plusButton.Clicked = () => ChangeVolumeLevel(shouldIncrease: true);
        minusButton.Clicked = () => ChangeVolumeLevel(shouldIncrease: false);
        if (!instance.IsAlive())
            instance = this;
    }

    // Each time it shows, since another screen's control may have changed the volume meanwhile.
    protected override void OnEnable() => SetSavedVolumeLevelAtStart();

    public void SetSavedVolumeLevelAtStart()
    {
        volumesliderObj.SetWithoutNotify(GameVolume.Level * Steps);
        SetButtonInteractableState();
        gameVolumechangeDelegate?.Invoke();
    }

    public void ChangeVolumeLevelOnSlider()
    {
        SetButtonInteractableState();
        Store(volumesliderObj.Value / Steps);
    }

    public void ChangeVolumeLevel(bool shouldIncrease)
    {
        volumesliderObj.SetWithoutNotify(Math.Clamp(volumesliderObj.Value + (shouldIncrease ? 1 : -1), 0, Steps));
        ChangeVolumeLevelOnSlider();
    }

    public void SetButtonInteractableState() =>
        (minusButton.Interactable, plusButton.Interactable) = (
            volumesliderObj.Value > 0,
            volumesliderObj.Value < Steps
        );
}
