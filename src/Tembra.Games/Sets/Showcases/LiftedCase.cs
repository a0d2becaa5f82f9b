namespace Tembra.Games.Sets.Showcases;

/// <summary>Who lifts the glass case by hand need not tap the button that does so.</summary>
internal sealed class LiftedCase(StoryButton button) : Component
{
    /// <summary>In units. By then it is no longer a tap on what stands under the glass.</summary>
    private const float Lifted = 0.8f;
    private const double FallTime = 0.2;

    private Vector2 ground;

    private float Height => Math.Max(0, Pointer.Position.Y - Pointer.PressedAt.Y);

    private bool IsOpen => button.interactionButtonCollider.Enabled;

    protected override void OnStart() => ground = Owner.Position;

    protected override void OnDrag()
    {
        if (IsOpen)
            Owner.Position = ground + Height * Vector2.UnitY;
    }

    protected override void OnRelease()
    {
        if (!IsOpen)
            return;
        if (Height > Lifted)
            button.Tap();
        else
            Owner.MoveTo(ground, FallTime);
    }
}
