namespace Tembra.Engine.Audio;

/// <summary>Plays one clip, and any number of one-shots on top of it. Sound follows real time, not game time.</summary>
public sealed class AudioSource : Component
{
    /// <summary>Where the next <see cref="Play"/> begins.</summary>
    private double startTime;

    /// <summary>What <see cref="Play"/> plays. Changing it stops the clip that was playing.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (field != value)
                StopClip();
            field = value;
        }
    }

    public float Volume { get; set; } = 1;

    /// <summary>A factor on both pitch and speed.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public AudioGroup? Group { get; set; }

    /// <summary>Plays <see cref="Clip"/> whenever the source is enabled, as music does.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>Whether the clip or a one-shot is sounding. False while paused.</summary>
    public bool IsPlaying => Find(static playback => !playback.IsPaused) is not null;

    /// <summary>
    /// The place in <see cref="Clip"/>, in seconds. Set while stopped, it is where the next play begins.
    /// </summary>
    public double Time
    {
        get => Main?.Time ?? startTime;
        set
        {
            var time = Math.Clamp(value, 0, Clip?.Length ?? 0);
            if (Main is { } playback)
            {
                AudioMixer.Release(playback);
                playback.Time = time;
            }
            else
                startTime = time;
        }
    }

    /// <summary>
    /// How loud what is playing is now, from 0 to 1, before <see cref="Volume"/>. Cheap enough for every frame.
    /// </summary>
    public float Loudness
    {
        get
        {
            var loudest = 0f;
            foreach (var playback in Playbacks)
                if (playback.Source == this && !playback.IsSilent)
                    loudest = Math.Max(loudest, playback.Clip.LoudnessAt(playback.Time));
            return loudest;
        }
    }

    private static List<Playback> Playbacks => AudioMixer.Current.Playbacks;
    private Playback? Main => Find(static playback => !playback.IsOneShot);
    private bool CanPlay => Enabled && this.IsAlive() && OwnerOrNull is { IsActive: true };

    /// <summary>Plays <see cref="Clip"/>; if it is already playing or paused, from its beginning.</summary>
    public void Play()
    {
        var time = startTime;
        StopClip();
        if (Clip is not null && CanPlay)
            AudioMixer.Current.Start(new Playback(this, Clip, 1, isOneShot: false) { Time = time });
    }

    /// <summary>Makes a clip the source's own and plays it from its beginning.</summary>
    public void Play(AudioClip? clip)
    {
        (Clip, startTime) = (clip, 0);
        Play();
    }

    /// <summary>Plays a clip once, on top of whatever else is playing.</summary>
    public void PlayOneShot(AudioClip? clip, float volume = 1) => PlayOnTop(clip, volume, 0);

    public void Pause() => SetPaused(true);

    public void Resume() => SetPaused(false);

    /// <summary>Stops the clip and every one-shot.</summary>
    public void Stop()
    {
        startTime = 0;
        while (Find(static _ => true) is { } playback)
            AudioMixer.Current.Stop(playback);
    }

    /// <summary>
    /// Fills the bins, a power of two of them, with the magnitudes from 0 Hz to half the sample rate.
    /// </summary>
    public void GetSpectrum(float[] bins)
    {
        var analyser = SpectrumAnalyser.For(bins.Length);
        foreach (var playback in Playbacks)
            if (playback.Source == this && !playback.IsSilent)
                analyser.Add(playback.Clip, playback.Time);
        analyser.Finish(bins);
    }

    internal Playback? PlayOnTop(AudioClip? clip, float volume, double time) =>
        clip is not null && CanPlay
            ? AudioMixer.Current.Start(new Playback(this, clip, volume, isOneShot: true) { Time = time })
            : null;

    protected override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void OnDisable() => Stop();

    private void StopClip()
    {
        startTime = 0;
        if (Main is { } playback)
            AudioMixer.Current.Stop(playback);
    }

    private void SetPaused(bool isPaused)
    {
        foreach (var playback in Playbacks)
        {
            if (playback.Source != this)
                continue;
            playback.IsPaused = isPaused;
            if (isPaused)
                AudioMixer.Release(playback);
        }
    }

    private Playback? Find(Predicate<Playback> matches)
    {
        foreach (var playback in Playbacks)
            if (playback.Source == this && matches(playback))
                return playback;
        return null;
    }
}
