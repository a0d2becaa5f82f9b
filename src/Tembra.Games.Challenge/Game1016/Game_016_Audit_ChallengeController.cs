/*
 * Runs what follows a drop. A right one passes through PlaceOption, which glitters, perhaps
 * shrinks, flies to the entrance and only then calls Land. A wrong one may wiggle or set off the
 * alien, depending on the mistake count and the challenge. Options start each challenge
 * transparent and need FadeInAllOptions to be seen.
 */
namespace Tembra.Games.Challenge.Game1016;

/// <summary>
/// A right drop glitters and then shrinks away into an entrance.
/// </summary>
public sealed class Game_016_Audit_ChallengeController : ChallengeController
{
    private const int AlienChallenge = 4;
    private const int WigglingMistakes = 2;
    private const double GlitterTime = 0.6;
    private const double ShrinkTime = 0.3;

    public required SceneObject RefEnterPointObj;
    public required Animator AlienAnimator;

    /// <summary>An option nearer than this to the entrance shrinks before it moves.</summary>
    public required float DistanceToConsider;
    public required AudioClip catMeowClip;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { GivesUpOnDrops = true };

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    /// <summary>
    /// The alpha is cleared here so that the later reveal has something to fade in from.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
            picture.Alpha = 0;
    }

    protected override void OnWrong(Answer answer)
    {
        if (answer.Challenge == AlienChallenge)
            AlienAnimator.SetTrigger("Alien_2_RedVariant_Idle");
    }

    protected override void ScoreWrongDrop(Answer answer)
    {
        base.ScoreWrongDrop(answer);
        // The count is read after the base call. Counts 1 and 2 wiggle; a third does not.
        if (wrongAnsGivenCount <= WigglingMistakes)
            WiggleAsWrong(answer.Object);
    }

    protected override void PlaceOption(Answer answer) =>
        Run(async () =>
        {
            audioManagerInstance.PlaySfxAudios(true);
            answer.Object.GetInChildren<ParticleEmitter>()!.Play();
            await WaitForSecondAsync(GlitterTime);
            // Measured after the glitter. At distance 1.0, with a limit of 1.2, shrinking starts
            // and the flight waits 0.15 seconds; at exactly 1.2 the option flies at once.
            float distance = Vector2.Distance(RefEnterPointObj.Position, answer.Object.Position);
            GameLog.Write($"Distance={distance}");
            var shrinking =
                distance < DistanceToConsider
                    ? StartRoutine(() => VisualEffetManager.ScaleObject(answer.Object, ShrinkTime, 0, 0))
                    : null;
            if (shrinking is not null)
                await WaitForSecondAsync(ShrinkTime / 2);
            TransformAnimation.Fly(
                answer.Object,
                RefEnterPointObj.Position,
                withScaling: true,
                _ =>
                {
                    // A shrink still running is stopped before landing, so it cannot go on scaling
                    // an option that has landed.
                    shrinking?.Stop();
                    Land(answer);
                }
            );
        });

    /// <summary>It has been played at the drop.</summary>
    protected override void PlayCorrectSound(Answer answer) { }

    /// <summary>
    /// A base time of 0 falls back to the length of the feedback; any other value is kept.
    /// </summary>
    protected override double WrongDropTime(Answer answer) =>
        base.WrongDropTime(answer) is not 0 and var time ? time : FeedbackTime(answer);
}
