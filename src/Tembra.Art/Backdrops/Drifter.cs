using Tembra.Art.Sketching;

namespace Tembra.Art.Backdrops;

/// <summary>Keeps an ornament in its slow, repeating motion.</summary>
public sealed class Drifter : Component
{
    /// <summary>The share of a journey over which a traveller appears and vanishes.</summary>
    private const float FadingShare = 0.12f;

    private const float SecondsBetweenPoses = 1 / AnimationClip.SlowPace;

    public required Motion motion;

    /// <summary>How much of its period has passed.</summary>
    public float phase;

    private float untilPose;

    protected override void OnCreate()
    {
        // Where it is on its way differs, so the ornaments take turns.
        untilPose = SecondsBetweenPoses * phase;
        Pose();
    }

    protected override void OnUpdate()
    {
        phase = (phase + Clock.Delta / motion.Period) % 1;
        untilPose -= Clock.Delta;
        if (untilPose > 0)
            return;
        untilPose = untilPose % SecondsBetweenPoses + SecondsBetweenPoses;
        Pose();
    }

    private void Pose()
    {
        var (slow, quick) = (float.SinPi(2 * phase), float.SinPi(4 * phase));
        var shift = motion.Wander * new Vector2(slow, quick) + motion.Travel * phase;
        var presence = motion.Travel == Vector2.Zero ? 1 : Math.Min(1, Math.Min(phase, 1 - phase) / FadingShare);
        Owner.Pose = new(
            Drawn.Step(shift.X, shift.Y),
            motion.Sway * slow - 360 * motion.Turns * phase,
            Vector2.One,
            presence * (1 - motion.Dimming * slow * slow)
        );
    }
}
