/*
 * Handles drops onto one green plot that serves the challenges in turn. A right card flies to its
 * target, vanishes together with the highlight and is then landed through the base class; when the
 * tries run out, ShowAnswer flies the right card over and reveals the finished place instead. A
 * wiggle hints at the right card in one challenge: the scene starts it after the question, and it
 * stops when a card is picked up, when the challenge is lost or when the answer is shown.
 * ArriveHome starts it again once a card is back.
 */
namespace Tembra.Games.Guided.Game178;

/// <summary>
/// The child drags places onto the green plot of a town. After three mistakes the right one flies there itself.
/// </summary>
public sealed class GP_Game_178_ChallengeController : ChallengeController
{
    /// <summary>
    /// Challenges count from 1, while the scene's list of rounds counts from 0, so the scene
    /// subtracts 1 to find this one.
    /// </summary>
    public const int WiggleChallenge = 2;
    public const int WiggleOption = 1;
    public const string WiggleTrigger = "WigglePark";
    public const int FestiveChallenge = 3;
    /// <summary>
    /// ShowAnswer waits this long because the flight it starts reports back by callback and gives
    /// nothing to await. A slower flight needs a longer time here.
    /// </summary>
    private const double PlacingTime = 0.55;

    public required ParticleEmitter sparkles;
    public required IReadOnlyList<ParticleEmitter> optionThreeSparklesEffect;
    public required SpriteRenderer greenAreaHighlight;
    public required Animator wiggleAnimator;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            GivesUpOnDrops = true,
        };
    protected override double WrongDropDelay => 0;

    /// <summary>The card may have been picked up as the answer to an earlier question, and kept still since.</summary>
    public void PlayWiggleClip()
    {
        wiggleAnimator.Enabled = true;
        wiggleAnimator.SetTrigger(WiggleTrigger);
    }

    public void ResetWiggleClip() => wiggleAnimator.Reset();

    /// <summary>
    /// The sparkle goes to the option's first target, or to the dropped object itself if the option
    /// has no target.
    /// </summary>
    protected override void OnCorrect(Answer answer) =>
        PlaySparkleEffect((answer.Option.targetObjData.FirstOrDefault()?.targetObject ?? answer.Object).Position);

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.targetObject!.Position,
            withScaling: false,
            option =>
            {
                // Card and highlight vanish in the same step, before Land, so neither covers the
                // place that is built there. The scene turns the highlight up again for the next
                // round.
                greenAreaHighlight.Alpha = option.Picture().Alpha = 0;
                Land(answer);
            }
        );

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        if (ChallengeId == WiggleChallenge)
            PlayWiggleClip();
    }

    protected override Task ShowAnswer()
    {
        AutoCompleteAfterSkip();
        return WaitForSecondAsync(PlacingTime);
    }

    protected override void OnLost(int challenge) => ResetWiggleClip();

    private void PlaySparkleEffect(Vector2 position)
    {
        // The single emitter has to be moved to the answer first. Those of the festive challenge
        // already stand on their own plots and play together.
        sparkles.Owner.Position = position;
        foreach (var effect in ChallengeId == FestiveChallenge ? optionThreeSparklesEffect : [sparkles])
            effect.Play();
    }

    private void AutoCompleteAfterSkip()
    {
        // Each right option needs a first target with both an object to fly to and a hidden
        // picture to reveal.
        foreach (var option in Options.Where(option => option.IsCorrect))
            MoveCorrectAnswerAfterSkip(
                option.targetObjData[0].targetObject!.Position,
                option.interactionObject,
                option.targetObjData[0].spriteObject!
            );
    }

    private void MoveCorrectAnswerAfterSkip(Vector2 position, SceneObject objToMove, SceneObject neighbourhoodPlace)
    {
        ResetWiggleClip();
        // The position is read before the flight changes it, so that the card can be put back,
        // inactive, once the finished place is shown.
        var home = objToMove.Position;
        TransformAnimation.Fly(
            objToMove,
            position,
            withScaling: false,
            _ =>
            {
                (neighbourhoodPlace.Active, greenAreaHighlight.Alpha) = (true, 0);
                (objToMove.Position, objToMove.Active) = (home, false);
            }
        );
    }
}
