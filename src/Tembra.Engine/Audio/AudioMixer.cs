namespace Tembra.Engine.Audio;

/// <summary>
/// Keeps the time of everything that plays and, once a device is connected, mixes it to mono.
/// Without a device nothing is decoded or mixed.
/// </summary>
public sealed class AudioMixer : LoopService
{
    public const int SampleRate = 48_000;

    /// <summary>Above this level peaks are rounded off rather than clipped.</summary>
    private const float Knee = 0.8f;

    /// <summary>
    /// Seconds without a call from the device, after which it stands still, as when its server hangs.
    /// </summary>
    private const double LongestGap = 0.5;

    private readonly List<Channel> channels = [];
    private readonly Balance balance = new();
    private bool isConnected;
    private volatile bool wasCalled;
    private double stillFor;

    public static AudioMixer Current => GameLoop.Current.Service<AudioMixer>();

    /// <summary>Raised when any source starts a clip.</summary>
    public event Action<AudioSource, AudioClip>? Started;

    /// <summary>Everything that sounds now, each at its place in its clip and with its gain in the mix.</summary>
    public IEnumerable<(AudioSource Source, AudioClip Clip, double Time, float Gain)> Heard =>
        Playbacks.Where(one => !one.IsSilent).Select(one => (one.Source, one.Clip, one.Time, one.Gain));

    /// <summary>A factor on everything heard.</summary>
    public float Volume { get; set; } = 1;

    internal List<Playback> Playbacks { get; } = [];

    public static int ToSamples(double seconds) => (int)Math.Round(seconds * SampleRate);

    /// <summary>Tells the mixer that a device will call <see cref="Mix"/> from now on.</summary>
    public void Connect() => isConnected = true;

    /// <summary>Fills the buffer with the next mono samples. The device may call this on its own thread.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        wasCalled = true;
        lock (channels)
            for (var start = 0; start < output.Length; start += Channel.Block)
            {
                var block = output.Slice(start, Math.Min(Channel.Block, output.Length - start));
                for (var i = channels.Count - 1; i >= 0; i--)
                    if (!channels[i].MixInto(block))
                        channels.RemoveAt(i);
            }

        foreach (ref var sample in output)
            sample = Limit(sample * Volume);
    }

    /// <summary>
    /// Silences what plays now, and keeps its place. It still counts as playing, and later sounds are heard.
    /// </summary>
    public void Hold(AudioSource? except = null)
    {
        foreach (var playback in Playbacks)
        {
            if (playback.Source == except)
                continue;
            playback.IsHeld = true;
            Release(playback);
        }
    }

    /// <summary>Lets all that was held play on.</summary>
    public void GoOn()
    {
        foreach (var playback in Playbacks)
            playback.IsHeld = false;
    }

    /// <summary>
    /// The latest of the sounds meant that can be heard, and how many seconds of it are over. One that is held keeps
    /// its place.
    /// </summary>
    public (AudioClip Clip, double Time)? Latest(Predicate<AudioClip> isMeant)
    {
        for (var i = Playbacks.Count - 1; i >= 0; i--)
            if (Playbacks[i] is { IsPaused: false, OwnGain: > 0 } playback && isMeant(playback.Clip))
                return (playback.Clip, playback.Time);
        return null;
    }

    public override void BeforeUpdate()
    {
        // The channel of a clip that ends is left to run out: the device is always a little behind.
        for (var i = Playbacks.Count - 1; i >= 0; i--)
            if (!Playbacks[i].Advance(Clock.RealDelta))
            {
                Playbacks[i].Channel?.Loops = false;
                Playbacks.RemoveAt(i);
            }
    }

    public override void AfterUpdate()
    {
        balance.Apply(Playbacks, Clock.RealDelta);
        if (!isConnected || StandsStill())
            return;

        foreach (var playback in Playbacks)
        {
            if (playback.IsSilent)
                continue;
            var channel = playback.Channel ?? new Channel(playback.Clip, playback.Time);
            (channel.TargetGain, channel.Rate, channel.Loops) = (playback.Gain, playback.Rate, playback.Loops);
            if (playback.Channel is not null)
                continue;
            playback.Channel = channel;
            lock (channels)
                channels.Add(channel);
        }
    }

    /// <summary>Nobody talks over anybody else: what leads ends whatever else was leading, held or not.</summary>
    internal Playback Start(Playback playback)
    {
        if (playback.Clip.Leads)
            Playbacks.FindAll(static one => one is { Clip.Leads: true, IsPaused: false }).ForEach(Stop);
        Playbacks.Add(playback);
        Started?.Invoke(playback.Source, playback.Clip);
        return playback;
    }

    /// <summary>One that has ended is left alone: the device may still be playing its last word.</summary>
    internal void Stop(Playback playback)
    {
        if (Playbacks.Remove(playback))
            Release(playback);
    }

    /// <summary>
    /// Fades out what the device is playing. If the playback goes on, it is taken up again at its own time.
    /// </summary>
    internal static void Release(Playback playback)
    {
        playback.Channel?.IsReleased = true;
        playback.Channel = null;
    }

    /// <summary>
    /// What the device has missed meanwhile is dropped, so that the rest will be heard at its own time.
    /// </summary>
    private bool StandsStill()
    {
        stillFor = wasCalled ? 0 : stillFor + Clock.RealDelta;
        wasCalled = false;
        if (stillFor < LongestGap)
            return false;
        Playbacks.ForEach(static playback => playback.Channel = null);
        lock (channels)
            channels.Clear();
        return true;
    }

    private static float Limit(float sample)
    {
        var excess = Math.Abs(sample) - Knee;
        return excess <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(excess / (1 - Knee)), sample);
    }
}
