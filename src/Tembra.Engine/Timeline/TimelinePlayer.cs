namespace Tembra.Engine.Timeline;

/// <summary>
/// Plays tracks along game time. A signal fires when playing time crosses it; a jump fires nothing that it passes
/// over, but does fire a signal exactly at its target. Once a handler pauses or jumps, the frame fires no more.
/// </summary>
public sealed class TimelinePlayer : Component
{
    private readonly List<Track> tracks = [];
    private (Signal Signal, Track Track)[]? signals;
    private int nextSignal;
    private int interruptions;
    private double time;
    private double contentEnd;
    private bool wasRunning;

    public event Action? Played;
    public event Action? Paused;

    /// <summary>Raised when a timeline that holds reaches its end.</summary>
    public event Action? Ended;

    public IReadOnlyList<Track> Tracks => tracks;

    /// <summary>At its end it starts again, where otherwise it holds.</summary>
    public bool Loops { get; set; }

    public bool PlaysOnStart { get; set; }
    public float Speed { get; set; } = 1;

    /// <summary>Whether it goes on while game time stands still.</summary>
    public bool UsesRealTime { get; set; }

    /// <summary>The player's own switch. Time runs only while the graph is not paused either.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Holds time and clips from outside, leaving <see cref="IsPlaying"/> as the game set it.</summary>
    public bool GraphPaused
    {
        get;
        set
        {
            field = value;
            SyncRunning();
        }
    }

    /// <summary>Setting it is a jump.</summary>
    public double Time
    {
        get => time;
        set => JumpTo(value);
    }

    public double Duration
    {
        get
        {
            Compile();
            return contentEnd;
        }
    }

    /// <summary>The signal fired last, for diagnostics.</summary>
    public Signal? LastSignal { get; private set; }

    private bool IsRunning => IsPlaying && !GraphPaused;

    /// <summary>
    /// Tracks are read when play first needs them; after changing one later, call <see cref="Rebuild"/>.
    /// </summary>
    public T Add<T>(T track)
        where T : Track
    {
        tracks.Add(track);
        signals = null;
        return track;
    }

    /// <summary>Plays on from where it stands.</summary>
    public void Play() => SetPlaying(true, Played);

    /// <inheritdoc cref="Play"/>
    public void Resume() => Play();

    public void Pause() => SetPlaying(false, Paused);

    /// <summary>Neither starts nor pauses play.</summary>
    public void JumpTo(double target)
    {
        interruptions++;
        time = Math.Max(0, target);
        nextSignal = FirstSignalFrom(time);
        foreach (var track in tracks)
            track.Jump(time);
    }

    /// <summary>Where it stands, for <see cref="ReturnTo"/>.</summary>
    public (double Time, int Signals) Place => (time, nextSignal);

    /// <summary>A jump to where it has stood, which fires no signal that had fired there already.</summary>
    public void ReturnTo((double Time, int Signals) place)
    {
        JumpTo(place.Time);
        nextSignal = place.Signals;
    }

    /// <summary>Shows the present time without playing or firing anything.</summary>
    public void Evaluate()
    {
        EvaluateTracks();
        for (var i = 0; !IsRunning && i < tracks.Count; i++)
            tracks[i].SetRunning(false, time);
    }

    /// <summary>
    /// Takes in changed tracks and bindings. Active clips are left, and entered again as play goes on.
    /// </summary>
    public void Rebuild()
    {
        var last = nextSignal > 0 ? signals?[nextSignal - 1].Signal : null;
        signals = null;
        var all = Compile();
        nextSignal = Math.Max(nextSignal, Array.FindIndex(all, entry => ReferenceEquals(entry.Signal, last)) + 1);
        foreach (var track in tracks)
            track.Stop();
    }

    protected override void OnStart()
    {
        if (PlaysOnStart)
            Play();
    }

    protected override void OnDisable()
    {
        foreach (var track in tracks)
            track.Stop();
    }

    private protected override void OnPlay()
    {
        var clock = GameLoop.Current.Clock;
        var seconds = (UsesRealTime ? clock.RealDelta : clock.Delta) * Speed;
        if (!IsRunning || seconds <= 0)
            return;

        var (before, target, end) = (time, time + seconds, Duration);
        if (!PlayTo(Math.Min(target, Math.Max(end, time))) || target < end)
            return;

        if (Loops && end > 0)
        {
            JumpTo(0);
            PlayTo((target - end) % end);
        }
        else if (before < end)
        {
            Log.Guard(Ended);
        }
    }

    /// <summary>False when a handler took over on the way.</summary>
    private bool PlayTo(double target)
    {
        var (all, undisturbed) = (Compile(), interruptions);
        while (nextSignal < all.Length && all[nextSignal].Signal.Time <= target)
        {
            var (signal, track) = all[nextSignal++];
            if (track.Muted)
                continue;

            (time, LastSignal) = (signal.Time, signal);
            EvaluateTracks();
            Log.Guard(signal.Call);
            if (interruptions != undisturbed || !IsLive || signals != all)
                return false;
        }

        time = target;
        EvaluateTracks();
        return interruptions == undisturbed;
    }

    private void EvaluateTracks()
    {
        for (var i = 0; i < tracks.Count; i++)
            tracks[i].Evaluate(time);
    }

    private (Signal Signal, Track Track)[] Compile()
    {
        if (signals is not null)
            return signals;

        signals =
        [
            .. tracks
                .OfType<SignalTrack>()
                .SelectMany(track => track.Signals.Select(signal => (Signal: signal, (Track)track)))
                .OrderBy(entry => entry.Signal.Time),
        ];
        contentEnd = tracks.Count == 0 ? 0 : tracks.Max(track => track.End);
        nextSignal = FirstSignalFrom(time);
        return signals;
    }

    /// <summary>A time that has passed through single precision still counts as the signal's own.</summary>
    private int FirstSignalFrom(double from)
    {
        const double Tolerance = 1e-4;
        var (all, index) = (Compile(), 0);
        while (index < all.Length && all[index].Signal.Time < from - Tolerance)
            index++;
        return index;
    }

    private void SetPlaying(bool playing, Action? notify)
    {
        if (IsPlaying == playing)
            return;
        IsPlaying = playing;
        SyncRunning();
        Log.Guard(notify);
    }

    private void SyncRunning()
    {
        if (wasRunning == IsRunning)
            return;
        wasRunning = IsRunning;
        interruptions++;
        foreach (var track in tracks)
            track.SetRunning(wasRunning, time);
    }
}
