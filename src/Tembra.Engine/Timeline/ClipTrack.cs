namespace Tembra.Engine.Timeline;

/// <summary>A stretch of a timeline that hears what play does to it. Offsets are seconds since its start.</summary>
public abstract class TimelineClip
{
    public required double Start { get; init; }
    public required double Duration { get; init; }
    public double End => Start + Duration;

    /// <summary>Whether play has entered it and not yet left.</summary>
    public bool IsActive { get; internal set; }

    public bool Covers(double time) => Start <= time && time < End;

    protected internal virtual void OnEnter(double offset) { }

    /// <summary>Every frame while it is active, the first included.</summary>
    protected internal virtual void OnUpdate(double offset) { }

    protected internal virtual void OnPause() { }

    protected internal virtual void OnResume(double offset) { }

    /// <summary>Play jumped from one place inside it to another. A jump out of it is an exit.</summary>
    protected internal virtual void OnJump(double offset) { }

    protected internal virtual void OnExit() { }
}

/// <summary>A track of clips.</summary>
public class ClipTrack : Track
{
    private readonly List<TimelineClip> clips = [];

    public IReadOnlyList<TimelineClip> Clips => clips;

    public override double End => clips.Count == 0 ? 0 : clips.Max(clip => clip.End);

    public T Add<T>(T clip)
        where T : TimelineClip
    {
        clips.Add(clip);
        return clip;
    }

    internal override void Evaluate(double time)
    {
        ExitOthersThan(time);
        foreach (var clip in clips)
        {
            if (Muted || !clip.Covers(time))
                continue;
            var entering = !clip.IsActive;
            clip.IsActive = true;
            if (entering)
                Tell(clip, time, static (clip, offset) => clip.OnEnter(offset));
            Tell(clip, time, static (clip, offset) => clip.OnUpdate(offset));
        }
    }

    internal override void Jump(double time)
    {
        ExitOthersThan(time);
        TellActive(time, static (clip, offset) => clip.OnJump(offset));
    }

    internal override void SetRunning(bool running, double time) =>
        TellActive(time, running ? static (clip, offset) => clip.OnResume(offset) : static (clip, _) => clip.OnPause());

    internal override void Stop() => ExitOthersThan(double.NaN);

    private static void Tell(TimelineClip clip, double time, Action<TimelineClip, double> hook) =>
        Log.Guard(static call => call.hook(call.clip, call.time - call.clip.Start), (clip, time, hook));

    private void TellActive(double time, Action<TimelineClip, double> hook)
    {
        foreach (var clip in clips)
            if (clip.IsActive)
                Tell(clip, time, hook);
    }

    private void ExitOthersThan(double time)
    {
        foreach (var clip in clips)
        {
            if (!clip.IsActive || (!Muted && clip.Covers(time)))
                continue;
            clip.IsActive = false;
            Tell(clip, time, static (clip, _) => clip.OnExit());
        }
    }
}
