namespace Tembra.Engine.Animation;

/// <summary>Plays one state of a set at a time on its object's tree, blending briefly from each to the next.</summary>
public sealed class Animator : Component
{
    /// <summary>
    /// A clip that has looped for so long is counted from 0 again, or its time would become too coarse to move it.
    /// </summary>
    private const float LongestCount = 3600;

    private readonly Dictionary<string, float> parameters = [];
    private readonly Dictionary<AnimationClip, BoundClip> bound = [];
    private readonly List<(SceneObject Target, Pose From)> blending = [];
    private BoundClip? current;
    private string? pendingTrigger;
    private bool resting = true;
    private float elapsed;
    private float blended;

    /// <summary>Replacing the set starts again from its resting state.</summary>
    public required AnimationSet States
    {
        get;
        set
        {
            field = value;
            Reset();
        }
    }

    public float Speed { get; set; } = 1;
    public float BlendTime { get; set; } = 0.15f;

    /// <summary>Whether it goes on while game time stands still.</summary>
    public bool UsesRealTime { get; set; }

    public string? CurrentState => current?.Clip.Name;

    /// <summary>What it plays over and over, or will from its next frame on.</summary>
    internal AnimationClip? Loop
    {
        get
        {
            var clip = pendingTrigger is { } trigger ? States.Triggered(trigger) : current?.Clip;
            return clip is { End: ClipEnd.Loop } ? clip : null;
        }
        set
        {
            pendingTrigger = null;
            Enter(value ?? RestingClip(), asRest: value is null || value == RestingClip());
        }
    }

    /// <summary>Takes effect at the next animated frame, so it waits while the animator is off.</summary>
    public void SetTrigger(string trigger)
    {
        if (States.HasTrigger(trigger))
            pendingTrigger = trigger;
        else
            Log.Warning($"{this} has no trigger \"{trigger}\".");
    }

    public void ResetTrigger(string trigger) => pendingTrigger = pendingTrigger == trigger ? null : pendingTrigger;

    public void SetBool(string flag, bool value) => parameters[flag] = value ? 1 : 0;

    public bool GetBool(string flag) => GetFloat(flag) != 0;

    public void SetFloat(string parameter, float value) => parameters[parameter] = value;

    public float GetFloat(string parameter) => parameters.GetValueOrDefault(parameter);

    /// <summary>Enters a state by name, at a share of its length.</summary>
    public void Play(string state, float progress = 0)
    {
        if (States.State(state) is not { } clip)
        {
            Log.Warning($"{this} has no state \"{state}\".");
            return;
        }
        pendingTrigger = null;
        Enter(clip, asRest: false);
        elapsed = progress * clip.Duration;
    }

    /// <summary>Drops every pose and trigger at once.</summary>
    public void Reset()
    {
        current?.Rest();
        EndBlend();
        (current, pendingTrigger, resting) = (null, null, true);
    }

    protected internal override void OnCloned()
    {
        bound.Clear();
        blending.Clear();
        (current, resting) = (null, true);
    }

    /// <summary>Switching the animator off freezes the pose; hiding its object makes it start afresh.</summary>
    protected override void OnDisable()
    {
        if (!Owner.IsActive)
            Reset();
    }

    private protected override void OnAnimate()
    {
        var seconds = UsesRealTime ? Clock.RealDelta : Clock.Delta;
        ChooseState();

        foreach (var (target, _) in blending)
            target.Pose = Pose.Rest;
        if (current is not null)
        {
            var pace = States.SpeedParameters.TryGetValue(current.Clip, out var name) ? GetFloat(name) : 1;
            elapsed = Math.Max(0, elapsed + seconds * Speed * pace);
            if (elapsed > LongestCount && current.Clip is { End: ClipEnd.Loop, Duration: > 0 })
                elapsed %= current.Clip.Duration;
            current.PlayTo(elapsed);
        }

        blended += seconds;
        if (blended >= BlendTime)
            blending.Clear();
        foreach (var (target, from) in blending)
            target.Pose = Pose.Lerp(from, target.Pose, blended / BlendTime);
    }

    private void ChooseState()
    {
        if (pendingTrigger is { } trigger)
        {
            pendingTrigger = null;
            Enter(States.Triggered(trigger) ?? RestingClip(), asRest: States.Triggered(trigger) is null);
        }
        else if (!resting && current is { Clip.End: ClipEnd.Return } && elapsed >= current.Clip.Duration)
        {
            var next = States.Successors.GetValueOrDefault(current.Clip);
            Enter(next ?? RestingClip(), asRest: next is null);
        }
        else if (resting && RestingClip() != current?.Clip)
        {
            Enter(RestingClip(), asRest: true);
        }
    }

    private AnimationClip? RestingClip()
    {
        foreach (var (flag, clip) in States.Flags)
            if (GetBool(flag))
                return clip;
        return States.Resting;
    }

    private void Enter(AnimationClip? clip, bool asRest)
    {
        var next = clip is null ? null : bound.GetValueOrDefault(clip) ?? (bound[clip] = new BoundClip(clip, Owner));
        for (var i = 0; i < blending.Count; i++)
            blending[i] = (blending[i].Target, blending[i].Target.Pose);
        if (current is not null)
        {
            BlendFromNow(current);
            if (next is not null)
                BlendFromNow(next);
        }

        next?.Rewind();
        (current, resting, elapsed, blended) = (next, asRest || clip == States.Resting, 0, 0);
    }

    private void BlendFromNow(BoundClip clip)
    {
        foreach (var target in clip.Targets)
            if (!blending.Contains((target, target.Pose)))
                blending.Add((target, target.Pose));
    }

    private void EndBlend()
    {
        foreach (var (target, _) in blending)
            target.Pose = Pose.Rest;
        blending.Clear();
    }
}
