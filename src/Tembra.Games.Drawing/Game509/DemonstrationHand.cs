namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// A hand that appears in a puff while the prompt is spoken, shows where to draw, and leaves in another.
/// </summary>
public sealed class DemonstrationHand : Component
{
    public const float GuideTime = 3;

    private const double Lead = 1.85;
    private const double PuffTime = 0.15;

    /// <summary>On the hand, which is hidden until it guides.</summary>
    public required Animator animator;

    /// <summary>Starts the hand's way over the canvas.</summary>
    public required string trigger;

    public Poof poof = new(size: 0.8f);

    public void PoofInAndGuide() =>
        StartRoutine(async () =>
        {
            await Delay(Lead);
            poof.PlayAt(animator.Owner.Position);
            await Delay(PuffTime);
            animator.Owner.Active = true;
            animator.SetTrigger(trigger);
            await Delay(GuideTime);
            Leave();
        });

    public void Leave()
    {
        StopAllRoutines();
        if (!animator.Owner.Active)
            return;
        poof.PlayAt(animator.Owner.Require<SpriteRenderer>().Bounds.Center);
        World.Find<Game_509_DrawingAudioManager>()!.PlayPoofAudio();
        animator.Owner.Active = false;
    }
}
