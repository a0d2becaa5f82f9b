namespace Tembra.App.Core;

/// <summary>Plays clips on its object's source, at the game volume.</summary>
public sealed class PlaySfxAudio : Component
{
    public void PlaySoundCip(AudioClip clip)
    {
        SetAudioVolumeAccordingToSoundControlValues();
        Owner.Require<AudioSource>().Play(clip);
    }

    public void SetAudioVolumeAccordingToSoundControlValues() => Owner.Require<AudioSource>().Volume = GameVolume.Level;

    protected override void OnEnable() =>
        VolumeSliderController.gameVolumechangeDelegate += SetAudioVolumeAccordingToSoundControlValues;

    protected override void OnDisable() =>
        VolumeSliderController.gameVolumechangeDelegate -= SetAudioVolumeAccordingToSoundControlValues;
}
