namespace Tembra.App.Core.Widgets;

/// <summary>Makes its object pulse, to and fro along a curve, while it asks for attention.</summary>
public sealed class ScalingEffect : Component
{
    public Curve animationCurve = new((0, 1), (0.5f, 1.12f));
    public bool useEffect;

    protected override void OnUpdate() =>
        Owner.Scale = new Vector2(useEffect ? animationCurve.PingPong(Clock.Time) : 1);
}
