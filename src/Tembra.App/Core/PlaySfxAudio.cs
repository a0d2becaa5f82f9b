namespace Tembra.App.Core;

/// <summary>Plays clips on its object's source, at the game volume.</summary>
public sealed class PlaySfxAudio : Component
{
    /// <summary>The part of the game volume that its sounds have.</summary>
    public float Level { get; init; } = 1;

    public void PlaySoundCip(AudioClip clip)
    {
        SetAudioVolumeAccordingToSoundControlValues();
        Owner.Require<AudioSource>().Play(clip);
    }

    public void SetAudioVolumeAccordingToSoundControlValues() =>
        Owner.Require<AudioSource>().Volume = Level * GameVolume.Level;

    protected override void OnEnable()
    {
        SetAudioVolumeAccordingToSoundControlValues();
        VolumeSliderController.gameVolumechangeDelegate += SetAudioVolumeAccordingToSoundControlValues;
    }

    protected override void OnDisable() =>
        VolumeSliderController.gameVolumechangeDelegate -= SetAudioVolumeAccordingToSoundControlValues;
}
