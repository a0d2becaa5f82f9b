/*
 * Switches a smoke and a glitter effect for the timeline and fades the wrong options: to half
 * strength on a right answer, and back, or out altogether, when the timeline asks.
 */
namespace Tembra.Games.Challenge.Game404;

/// <summary>A right answer glitters while the others dim. The prompt repeats for as long as nothing happens.</summary>
public sealed class Game_404_Override : ChallengeController
{
    private const float Dimmed = 0.5f;
    private const double ReturnTime = 0.3;

    public required SceneObject poof;
    public required SceneObject SparkleEffect;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false, FeedbackDelay = 0.5 };

    public void ActivateGameobject() => poof.Active = true;

    public void deactivateGameobject() => poof.Active = false;

    public void deactivateSparkleGameobject() => SparkleEffect.Active = false;

    public void FadeOptions() => FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    public void FadeOptionsIn() => FadeOptions(option => !option.IsCorrect, ReturnTime, HasAllCorrectAnswers ? 0 : 1);

    /// <summary>
    /// The assignments run from left to right, so the glitter has its place and size before it
    /// shows.
    /// </summary>
    protected override void OnCorrect(Answer answer)
    {
        (SparkleEffect.Position, SparkleEffect.Scale, SparkleEffect.Active) = (
            answer.Object.Position,
            answer.Object.Scale,
            true
        );
        FadeWrongOptions(true);
    }

    /// <summary>
    /// Replaces the base fade, so that wrong options stay half visible until FadeOptionsIn.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) => FadeOptions();
}
