namespace Tembra.Engine.Timeline;

/// <summary>One lane of a timeline. Times are seconds from the timeline's start.</summary>
public abstract class Track
{
    public string Name { get; init; } = "";

    /// <summary>A muted track does nothing.</summary>
    public bool Muted { get; set; }

    /// <summary>The object that the track acts on, if any.</summary>
    public virtual SceneObject? BoundObject => null;

    /// <summary>When the last thing on it is over.</summary>
    public abstract double End { get; }

    internal virtual void Evaluate(double time) { }

    internal virtual void Jump(double time) { }

    internal virtual void SetRunning(bool running, double time) { }

    internal virtual void Stop() { }
}
