namespace Tembra.Engine.Timeline;

/// <summary>Plays clips through a source, on top of whatever else that source plays.</summary>
public sealed class AudioTrack(AudioSource? source) : ClipTrack
{
    /// <summary>Without one the track is silent. A change is heard from the next clip, resume or jump.</summary>
    public AudioSource? Source { get; set; } = source;

    public override SceneObject? BoundObject => Source.IsAlive() ? Source.Owner : null;

    public AudioCue Add(double start, AudioClip clip, float volume = 1) =>
        Add(new AudioCue(this, clip, volume) { Start = start, Duration = clip.Length });
}

/// <summary>A sound at its place on a timeline.</summary>
public sealed class AudioCue(AudioTrack track, AudioClip clip, float volume) : TimelineClip
{
    private Playback? playback;

    protected internal override void OnEnter(double offset) => PlayFrom(offset);

    protected internal override void OnResume(double offset) => PlayFrom(offset);

    protected internal override void OnJump(double offset)
    {
        if (playback is not null)
            PlayFrom(offset);
    }

    protected internal override void OnPause() => Silence();

    protected internal override void OnExit() => Silence();

    private void PlayFrom(double offset)
    {
        Silence();
        playback = track.Source?.PlayOnTop(clip, volume, offset);
    }

    private void Silence()
    {
        if (playback is not null)
            AudioMixer.Current.Stop(playback);
        playback = null;
    }
}
