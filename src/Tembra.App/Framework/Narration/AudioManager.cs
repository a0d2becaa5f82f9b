using Tembra.Art.Sound;

namespace Tembra.App.Framework.Narration;

/// <summary>The sound of a game: music, answer sounds and one-off clips, at the game volume.</summary>
public sealed class AudioManager : Component
{
    private const float NormalMusic = 0.6f;

    /// <summary>Sources on objects whose names begin so carry a voice, which the game volume leaves alone.</summary>
    private const string VoicePrefix = "Char";

    /// <summary>The background music.</summary>
    public AudioSource? mainCameraAudio;

    public AudioSource? sfxAudioSource;
    public AudioSource? characterAudioSource;

    /// <summary>The voice that speaks while the timeline stands still.</summary>
    public AudioSource? altCharacterAudioSource;

    public AudioClip? correctAnswerAudio = Sounds.Right;
    public AudioClip? wrongAnswerAudio = Sounds.Wrong;

    private TimeLineManager? Timeline => Owner.Get<TimeLineManager>();
    private bool IsTimelinePaused => Timeline is { isTimelinePaused: true };

    protected override void OnEnable() =>
        VolumeSliderController.gameVolumechangeDelegate += SetAudioVolumeAccordingToSoundControlValues;

    protected override void OnDisable() =>
        VolumeSliderController.gameVolumechangeDelegate -= SetAudioVolumeAccordingToSoundControlValues;

    protected override void OnStart() => SetAudioVolumeAccordingToSoundControlValues();

    public void SetAudioVolumeAccordingToSoundControlValues()
    {
        sfxAudioSource?.Volume = GameVolume.Level;
        mainCameraAudio?.Volume = GameVolume.OfMusic(NormalMusic);
        SetAllSfxTrackVolume();
    }

    /// <summary>
    /// Sends every audio track but the voices through the effects source, so that it follows the game volume.
    /// </summary>
    public void SetAllSfxTrackVolume()
    {
        if (sfxAudioSource is null || Timeline is null)
            return;
        foreach (var track in Timeline.playableDirector.Tracks.OfType<AudioTrack>())
            if (!track.Source.IsAlive() || !track.Source.Owner.Name.StartsWith(VoicePrefix, StringComparison.Ordinal))
                track.Source = sfxAudioSource;
    }

    public void PlaySfxAudios(bool isCorrect) => PlayAudioClip(isCorrect ? correctAnswerAudio : wrongAnswerAudio);

    public void PlayAudioClip(AudioClip? clip) => sfxAudioSource?.PlayOneShot(clip);

    public void PlayCharAudioSourceClip(AudioClip? clip) => characterAudioSource?.PlayOneShot(clip);

    /// <summary>Lets the host say something, mouth and all, while the timeline stands still.</summary>
    public void PlayAudioClipForLipSync(AudioClip? clip)
    {
        if (IsTimelinePaused)
            altCharacterAudioSource?.PlayOneShot(clip);
    }

    public void PlayPickUpAndDropAudio(int optionIndex)
    {
        if (!IsTimelinePaused || (altCharacterAudioSource ?? characterAudioSource) is not { } voice)
            return;
        voice.Stop();
        var option = Owner.Require<ChallengeController>().Options.ElementAtOrDefault(optionIndex);
        voice.PlayOneShot(option?.interactionOptionData.OptionPickUpAdioClip);
    }
}
