namespace Tembra.Engine.Timeline;

/// <summary>Keeps an object active during its clips, and inactive outside them.</summary>
public sealed class ActivationTrack(SceneObject target) : ClipTrack
{
    public override SceneObject BoundObject => target;

    public TimelineClip Add(double start, double duration) =>
        Add(new TimelineClip { Start = start, Duration = duration });

    internal override void Evaluate(double time)
    {
        base.Evaluate(time);
        if (!Muted)
            target.Active = ClipAt(time) is not null;
    }
}
