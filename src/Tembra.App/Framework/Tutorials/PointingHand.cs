namespace Tembra.App.Framework.Tutorials;

/// <summary>While it shows, the hand taps the spot where it stands, or shows a drag from there, over and over.</summary>
public sealed class PointingHand : Component
{
    private const float TapTime = 1.1f;
    private const float DragTime = 2.4f;

    /// <summary>Where the hand hovers before it comes down, from the fingertip.</summary>
    private static readonly Vector2 Hover = new(0.22f, -0.35f);

    private static readonly Curve TapLift = new((0, 1), (0.4f, 0), (0.6f, 0), (1, 1));
    private static readonly Curve DragLift = new((0, 1), (0.18f, 0), (0.8f, 0), (1, 1));
    private static readonly Curve DragWay = new((0.25f, 0), (0.72f, 1));
    private static readonly Curve DragOpacity = new((0, 0), (0.08f, 1), (0.9f, 1), (1, 0));

    public required SceneObject picture;

    /// <summary>The point that the hand drags to; none for a tap.</summary>
    public Vector2? dragTo;

    private float shownAt;

    protected override void OnEnable() => shownAt = Clock.Time;

    protected override void OnUpdate()
    {
        float phase = (Clock.Time - shownAt) / (dragTo is null ? TapTime : DragTime) % 1;
        float lift = (dragTo is null ? TapLift : DragLift)[phase];
        picture.Position = Vector2.Lerp(Owner.Position, dragTo ?? Owner.Position, DragWay[phase]) + Hover * lift;
        picture.Scale = new Vector2(float.Lerp(0.9f, 1, lift));
        picture.Opacity = dragTo is null ? 1 : DragOpacity[phase];
    }
}
