using System.Globalization;

namespace Tembra.App.Spares;

/// <summary>The narration clips of a scene, found by name.</summary>
public sealed record AudioClipList(params AudioClip[] audioClips)
{
    public AudioClip? Find(string name) =>
        Array.Find(
            audioClips,
            clip => string.Equals(clip?.Name.Trim(), name.Trim(), StringComparison.OrdinalIgnoreCase)
        );
}

/// <summary>
/// Plays narration by name for a <see cref="TimelineAudioManagerControlTrack"/>, and follows the game's pauses.
/// </summary>
public sealed class TimelineAudioManager : Component
{
    public required AudioClipList audioClipList;

    /// <summary>The host's voice; found by its tag when the scene names none.</summary>
    public AudioSource? characterAudioSource;

    protected override void OnEnable()
    {
        StopButtonController.stopButtonGamePauseDelegate += PauseAudio;
        StopButtonController.stopButtonGameResumeDelegate += ResumeAudio;
        GameInactivityController.gamePauseDelegate += PauseAudio;
        GameInactivityController.gameResumeDelegate += ResumeAudio;
        GameInactivityController.userTimeoutDelegate += ResetAudio;
    }

    protected override void OnDisable()
    {
        StopButtonController.stopButtonGamePauseDelegate -= PauseAudio;
        StopButtonController.stopButtonGameResumeDelegate -= ResumeAudio;
        GameInactivityController.gamePauseDelegate -= PauseAudio;
        GameInactivityController.gameResumeDelegate -= ResumeAudio;
        GameInactivityController.userTimeoutDelegate -= ResetAudio;
    }

    protected override void OnStart()
    {
        characterAudioSource ??= World.FindByTag(GameTags.CharacterAudioSource)?.Get<AudioSource>();
        if (characterAudioSource is null)
            Log.Error("Character Audio Source not found");
    }

    public void PlayAudioClip(string name)
    {
        Log.Info($"Request received from timeline to play clip number :: {name}");
        Play(name, seconds: 0);
    }

    /// <param name="argument">
    /// A clip's name, a comma, and the seconds to start from, written with a decimal point.
    /// </param>
    public void PlayAudioClipFromSpecificTime(string argument)
    {
        Log.Info($"TimelineAudioManager :: Data Received is :: {argument}");

        // The name may hold commas of its own, as the text of a spoken line does.
        int comma = argument.LastIndexOf(',');
        if (comma < 0)
        {
            Log.Error(
                "TimelineAudioManager ::Wrong Data received the Data should only contain Audio Clip's Name and The Duration to Play From"
            );
            return;
        }
        _ = double.TryParse(argument.AsSpan(comma + 1), CultureInfo.InvariantCulture, out double seconds);
        Play(argument[..comma], seconds);
    }

    public void StopAudio() => characterAudioSource?.Stop();

    public void PauseAudio() => characterAudioSource?.Pause();

    public void ResumeAudio() => characterAudioSource?.Resume();

    public void ResetAudio()
    {
        if (characterAudioSource is not { } voice)
            return;
        voice.Stop();
        (voice.Clip, voice.Loop, voice.Mute, voice.Volume) = (null, false, false, 1);
    }

    private void Play(string name, double seconds)
    {
        if (audioClipList.audioClips.Length == 0)
            Log.Error("AudioClipList is not assigned or is empty.");
        else if (string.IsNullOrWhiteSpace(name))
            Log.Error("TimelineAudioManager :: Audio Clip name is either null or empty.");
        else if (audioClipList.Find(name) is not { } clip)
            Log.Error($"Error while playing audio clip :: there is none named {name}");
        else if (characterAudioSource is { } voice)
        {
            voice.Play(clip);
            voice.Time = Math.Max(0, seconds);
            Log.Info($"TimelineAudioManager :: characterAudioSource.time is {voice.Time}");
        }
    }
}

/// <summary>
/// For a game whose narration is played by a <see cref="TimelineAudioManager"/>: it has no voice track.
/// </summary>
public sealed class OverridenTimelineManager : TimeLineManager
{
    protected override void OnStart() { }
}

/// <summary>The lip sync of a game whose narration is played by a <see cref="TimelineAudioManager"/>.</summary>
public sealed class OverridenCharacterAnimator : CharacterAnimator
{
    protected override bool IsSpeaking =>
        timelineManagerInstance is { isTimelinePaused: false } && characterVoiceAudioSource is { IsPlaying: true };
}
