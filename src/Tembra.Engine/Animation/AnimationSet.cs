namespace Tembra.Engine.Animation;

/// <summary>
/// An animator's states, each named after its clip, and what leads to them. Many animators can share one.
/// </summary>
/// <param name="resting">Plays at the start and whenever another clip returns.</param>
public sealed class AnimationSet(AnimationClip? resting = null)
{
    private readonly Dictionary<string, AnimationClip> states = resting is null
        ? []
        : new() { [resting.Name] = resting };
    private readonly Dictionary<string, AnimationClip?> triggers = [];

    public AnimationClip? Resting => resting;

    internal List<(string Flag, AnimationClip Clip)> Flags { get; } = [];
    internal Dictionary<AnimationClip, string> SpeedParameters { get; } = [];
    internal Dictionary<AnimationClip, AnimationClip> Successors { get; } = [];

    /// <summary>Adds states, each also reached by a trigger of its own name.</summary>
    public AnimationSet With(params AnimationClip[] clips)
    {
        foreach (var clip in clips)
            OnTrigger(clip.Name, clip);
        return this;
    }

    /// <summary>The trigger plays that clip from any state; without a clip it goes back to rest.</summary>
    public AnimationSet OnTrigger(string trigger, AnimationClip? clip)
    {
        triggers[trigger] = clip;
        return clip is null ? this : Know(clip);
    }

    /// <summary>The clip takes the place of the resting one while the flag is set.</summary>
    public AnimationSet While(string flag, AnimationClip clip)
    {
        Flags.Add((flag, clip));
        return Know(clip);
    }

    /// <summary>One clip runs on into another instead of returning to rest.</summary>
    public AnimationSet Chain(AnimationClip first, AnimationClip next)
    {
        Successors[first] = next;
        return Know(first).Know(next);
    }

    /// <summary>A number parameter multiplies that clip's speed.</summary>
    public AnimationSet PacedBy(string parameter, AnimationClip clip)
    {
        SpeedParameters[clip] = parameter;
        return Know(clip);
    }

    public bool HasTrigger(string trigger) => triggers.ContainsKey(trigger);

    public AnimationClip? State(string name) => states.GetValueOrDefault(name);

    internal AnimationClip? Triggered(string trigger) => triggers.GetValueOrDefault(trigger);

    private AnimationSet Know(AnimationClip clip)
    {
        states[clip.Name] = clip;
        return this;
    }
}
