namespace Tembra.Engine.Animation;

/// <summary>A clip whose paths have been looked up below one object.</summary>
internal sealed class BoundClip
{
    private readonly SceneObject root;
    private readonly List<(SceneObject Target, AnimationClip.Channel Apply)> channels = [];
    private float played = float.NegativeInfinity;

    public BoundClip(AnimationClip clip, SceneObject root)
    {
        (Clip, this.root) = (clip, root);
        foreach (var (path, apply) in clip.Channels)
            if ((path == "" ? root : root.Child(path)) is { } target)
                channels.Add((target, apply));
        Targets = [.. channels.Select(channel => channel.Target).Distinct()];
    }

    public AnimationClip Clip { get; }
    public SceneObject[] Targets { get; }

    /// <summary>Poses the objects as at that time since the start, and calls the cues passed on the way.</summary>
    public void PlayTo(float elapsed)
    {
        var loops = Clip is { End: ClipEnd.Loop, Duration: > 0 };
        var time = loops ? elapsed % Clip.Duration : Math.Min(elapsed, Clip.Duration);
        var posedAt = Clip.PosesPerSecond > 0 ? Stepped(time) : time;
        foreach (var (target, apply) in channels)
            apply(target, posedAt);

        var before = played;
        played = time;
        foreach (var (at, call) in Clip.Cues)
            if (time >= before ? at > before && at <= time : at <= time || (loops && at > before))
                Log.Guard(call, root);
    }

    /// <summary>Neighbours take their steps in different frames, so that no frame has all the work.</summary>
    private float Stepped(float time)
    {
        const int Turns = 3;
        var turn = (float)(root.SiblingIndex % Turns) / Turns;
        return Math.Max(0, MathF.Floor(time * Clip.PosesPerSecond + turn) - turn) / Clip.PosesPerSecond;
    }

    public void Rewind() => played = float.NegativeInfinity;

    public void Rest()
    {
        foreach (var target in Targets)
            target.Pose = Pose.Rest;
    }
}
