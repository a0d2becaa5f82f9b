namespace Tembra.Art.Characters;

/// <summary>Shuts a figure's eyes now and then, and makes them smile while it rejoices.</summary>
internal sealed class Blinker : Component
{
    private const float BlinkTime = 0.13f;
    private const float Period = 3.7f;

    public required Animator animator;

    private SpriteResolver eyes = null!;
    private float sinceBlink;

    protected override void OnStart()
    {
        eyes = Owner.Require<SpriteResolver>();

        // Figures that stand apart blink apart.
        sinceBlink = BlinkTime + Math.Abs(Owner.Position.X + 9) % (Period - 1);
    }

    protected override void OnUpdate()
    {
        sinceBlink = (sinceBlink + Clock.Delta) % Period;
        var label =
            Gestures.IsJoyful(animator.CurrentState) ? Face.Happy
            : sinceBlink < BlinkTime ? Face.Shut
            : Face.Awake;
        if (eyes.Label != label)
            eyes.Label = label;
    }
}
