namespace Tembra.Engine.Animation;

/// <summary>What happens when a clip has run its length.</summary>
public enum ClipEnd
{
    /// <summary>The animator goes back to its resting state.</summary>
    Return,
    Hold,
    Loop,
}

/// <summary>
/// Keyframes for an object ("") and its descendants ("body/arm"), as a <see cref="Pose"/> on top of where they
/// stand. Key times are seconds. One clip can play on any number of objects; a path that one lacks is passed over.
/// </summary>
public sealed class AnimationClip(string name, float duration, ClipEnd end = ClipEnd.Return)
{
    private Ease ease = Ease.InOutSine;

    internal delegate void Channel(SceneObject target, float time);

    public string Name => name;
    public float Duration => duration;
    public ClipEnd End => end;

    /// <summary>
    /// A movement of less than a pixel a frame looks the same in so many poses a second, and is drawn less often.
    /// </summary>
    public const float SlowPace = 20;

    /// <summary>How many times a second the objects are posed; 0 for every frame.</summary>
    public float PosesPerSecond { get; init; }

    internal List<(string Path, Channel Apply)> Channels { get; } = [];
    internal List<(float Time, Action<SceneObject> Call)> Cues { get; } = [];

    /// <summary>Sets the easing between keys for the channels that follow.</summary>
    public AnimationClip Eased(Ease between)
    {
        ease = between;
        return this;
    }

    public AnimationClip Move(string path, params (float Time, float X, float Y)[] keys) =>
        Pair(path, keys, static (thing, value) => thing.Pose = thing.Pose with { Offset = value });

    public AnimationClip Stretch(string path, params (float Time, float X, float Y)[] keys) =>
        Pair(path, keys, static (thing, value) => thing.Pose = thing.Pose with { Stretch = value });

    public AnimationClip Scale(string path, params (float Time, float Factor)[] keys) =>
        Drive(path, static (thing, value) => thing.Pose = thing.Pose with { Stretch = new Vector2(value) }, keys);

    public AnimationClip Rotate(string path, params (float Time, float Degrees)[] keys) =>
        Drive(path, static (thing, value) => thing.Pose = thing.Pose with { Turn = value }, keys);

    public AnimationClip Fade(string path, params (float Time, float Opacity)[] keys) =>
        Drive(path, static (thing, value) => thing.Pose = thing.Pose with { Opacity = value }, keys);

    /// <summary>Switches an object on and off. Unlike a pose, this stays when the clip is over.</summary>
    public AnimationClip Show(string path, params (float Time, bool Active)[] keys) =>
        Switch(path, keys, static (thing, active) => thing.Active = active);

    /// <summary>Flips through sprites.</summary>
    public AnimationClip Frames(string path, params (float Time, Sprite Sprite)[] keys) =>
        Switch(path, keys, static (thing, sprite) => thing.Require<SpriteRenderer>().Sprite = sprite);

    /// <summary>Keys any other number.</summary>
    public AnimationClip Drive(string path, Action<SceneObject, float> set, params (float Time, float Value)[] keys)
    {
        var curve = new Curve(keys) { Ease = ease };
        return Add(path, (thing, time) => set(thing, curve[time]));
    }

    /// <summary>Calls with the animated object whenever play passes that time.</summary>
    public AnimationClip Cue(float time, Action<SceneObject> call)
    {
        Cues.Add((time, call));
        return this;
    }

    private AnimationClip Pair(string path, (float Time, float X, float Y)[] keys, Action<SceneObject, Vector2> set)
    {
        var x = new Curve([.. keys.Select(key => (key.Time, key.X))]) { Ease = ease };
        var y = new Curve([.. keys.Select(key => (key.Time, key.Y))]) { Ease = ease };
        return Add(path, (thing, time) => set(thing, new Vector2(x[time], y[time])));
    }

    private AnimationClip Switch<T>(string path, (float Time, T Value)[] keys, Action<SceneObject, T> set) =>
        Add(
            path,
            (thing, time) =>
            {
                var index = keys.Length - 1;
                while (index > 0 && keys[index].Time > time)
                    index--;
                set(thing, keys[index].Value);
            }
        );

    private AnimationClip Add(string path, Channel channel)
    {
        Channels.Add((path, channel));
        return this;
    }
}
