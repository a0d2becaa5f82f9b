namespace Tembra.Engine.Animation;

/// <summary>
/// A change spread over time. It runs whether or not it is awaited, and ends with its object, with a routine that
/// awaits it, or when a newer tween takes over the same property.
/// </summary>
public sealed class Tween
{
    private readonly Action<float> apply;
    private readonly double duration;
    private Ease ease = Animation.Ease.InOutSine;
    private double elapsed;
    private bool realTime;
    private Action? then;
    private Routine? waiter;

    /// <param name="property">Tweens of one object that name the same property replace each other.</param>
    /// <param name="apply">Gets the eased progress, which ends at exactly 1.</param>
    public Tween(SceneObject target, object? property, double seconds, Action<float> apply)
    {
        (Target, Property, duration, this.apply) = (target, property, seconds, apply);
        GameLoop.Current.Tweens.Add(this);
    }

    public bool IsRunning { get; private set; } = true;

    internal SceneObject Target { get; }
    internal object? Property { get; }

    public Tween Ease(Ease curve)
    {
        ease = curve;
        return this;
    }

    /// <summary>Starts only after that many seconds.</summary>
    public Tween After(double seconds)
    {
        elapsed = -seconds;
        return this;
    }

    /// <summary>Goes on while game time stands still.</summary>
    public Tween InRealTime()
    {
        realTime = true;
        return this;
    }

    /// <summary>Calls on arrival, but not when stopped on the way.</summary>
    public Tween Then(Action call)
    {
        then += call;
        return this;
    }

    public void Stop() => IsRunning = false;

    public Wait GetAwaiter()
    {
        waiter = Routine.Current;
        return Wait.Until(() => !IsRunning);
    }

    internal void Advance(FrameClock clock)
    {
        if (Target.IsDestroyed || waiter is { IsStopped: true })
            Stop();
        elapsed += realTime ? clock.RealDelta : clock.Delta;
        if (!IsRunning || elapsed < 0)
            return;

        IsRunning = elapsed < duration - 1e-6;
        Log.Guard(apply, IsRunning ? ease.At((float)(elapsed / duration)) : 1);
        if (!IsRunning)
            Log.Guard(then);
    }
}

internal sealed class TweenRunner
{
    private readonly List<Tween> tweens = [];

    public void Add(Tween tween)
    {
        foreach (var other in tweens)
            if (other.Target == tween.Target && tween.Property is not null && tween.Property.Equals(other.Property))
                other.Stop();
        tweens.Add(tween);
    }

    public void StopAll(SceneObject target)
    {
        foreach (var tween in tweens)
            if (tween.Target == target)
                tween.Stop();
    }

    public void Advance()
    {
        for (int i = 0, count = tweens.Count; i < count; i++)
            tweens[i].Advance(GameLoop.Current.Clock);
        tweens.RemoveAll(static tween => !tween.IsRunning);
    }
}
