/*
 * Shows, hides, pulses and presses a button made of two faces under one owner. Show may be called
 * in every frame and acts only on a change. The pulse and the press both scale the owner, so a
 * press stops the pulse first, and only one pulse runs at a time.
 */
namespace Tembra.Games.Challenge.Game596;

/// <summary>
/// The green button, which comes and goes in a poof. A yellow face shows under it while it is pressed.
/// </summary>
public sealed class BucketButton : Component
{
    private const double FadeTime = 0.35;
    private const double PressTime = 0.1;
    private const float ShownScale = 1.2f;
    private const float approachSpeed = 0.75f;
    private const float growthBound = 1.1f;
    private const float shrinkBound = 0.7f;

    public required AudioClip greenButtonSound;

    private readonly Poof poof = new();
    private bool isOffered;
    private Routine? pulseCoroutine;

    public required SceneObject Button { get; init; }

    public void Show(bool isShown)
    {
        // Without this check, the poof and the sound would start again with each call.
        if (isOffered == isShown)
            return;
        Button.Require<Collider>().Enabled = isOffered = isShown;
        poof.PlayAt(Owner.Position);
        World.Find<AudioManager>()?.PlayAudioClip(greenButtonSound);
        Owner.Scale = new Vector2(ShownScale);
        foreach (var face in Owner.Children)
            face.Picture().FadeTo(isShown ? 1 : 0, FadeTime);
    }

    public void StartPulse()
    {
        StopPulse();
        pulseCoroutine = StartRoutine(Pulse);
    }

    public void StopPulse() => pulseCoroutine?.Stop();

    public void GreenButtonPressed()
    {
        StopPulse();
        // Prevents a second press during the animation. Show(true) does nothing while the button
        // is still offered, so the collider comes back only after a Show(false).
        Button.Require<Collider>().Enabled = false;
        Run(ButtonClickManager);
    }

    private async Task ButtonClickManager()
    {
        // The pulse may have stopped at any size, and the press shrinks, swells and ends relative
        // to that one.
        var rest = Owner.Scale;
        Button.Picture().Enabled = false;
        foreach (var factor in (float[])[0.9f, 1.1f])
        {
            Owner.Scale = rest * factor;
            await Delay(PressTime);
        }
        (Owner.Scale, Button.Picture().Enabled) = (rest, true);
    }

    private async Task Pulse()
    {
        for (var (currentRatio, direction) = (1f, 1); ; await Wait.NextFrame)
        {
            currentRatio = Math.Clamp(currentRatio + direction * approachSpeed * Clock.Delta, shrinkBound, growthBound);
            // The clamp lands exactly on a bound, which makes this comparison of floats work. From
            // 1 the scale reaches 1.1 in about 0.13 seconds, then takes about 0.53 to fall to 0.7.
            direction = currentRatio is growthBound or shrinkBound ? -direction : direction;
            Owner.Scale = new Vector2(currentRatio);
        }
    }
}
