/*
 * Runs the sorting questions on top of the base tap controller, dimming the options and setting
 * them back to size between questions. StartChallenge swaps the picture before the base starts the
 * question, CheckForCorrectAnswer ends a hint before the base judges the tap, and
 * FadeCorrectOptions rests the options again. The scene's steps call FadeInAllOptions,
 * ButtonClickAnimation and EndGameJump at their own moments, so their timing is set there.
 */
namespace Tembra.Games.Challenge.Game023;

/// <summary>
/// A hat brings a new picture for each challenge. The same options serve throughout, and rest dimmed between questions.
/// </summary>
public sealed class Game_023AuditChallengeController : ChallengeTapController
{
    private const int LastChallenge = 5;
    private const int WigglingMistakes = 2;
    private const double HatTime = 0.4;
    private const double PulseTime = 0.2;
    private const double PulseStopDelay = 0.1;

    public required Animator frogAnimator;
    public required AudioClip frogSound;
    public required Animator hatAnimator;

    /// <summary>The first shows the challenge's picture.</summary>
    public required SpriteRenderer[] middleImage;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;
    public required Collider endGameCollider;
    public required double endGameJumpTime;

    /// <summary>The last step of a hint's pulse, until the next answer.</summary>
    private Routine? scaleCoroutine;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            WrongWiggle = WiggleMoment.Never,
        };

    private List<OptionDataContainer> FirstOptions => challengeInfoHolder[0].optionInfoHolder;
    /// <summary>
    /// After challenges 1 to 4 the options rest at fadeValue; after the fifth they fade out
    /// completely.
    /// </summary>
    private float RestingAlpha => ChallengeId == LastChallenge ? 0 : effectManagerInstance.fadeValue;

    public void FadeInAllOptions()
    {
        // During the intro ChallengeId is still below 1, so the first challenge's options stand in
        // for the current ones.
        foreach (var option in ChallengeId < 1 ? FirstOptions : Options)
            FadeInOptionSprites(option);
    }

    /// <summary>Shows in the intro how an answer is chosen.</summary>
    public void ButtonClickAnimation(SceneObject thisObj)
    {
        thisObj.Scale *= Grown;
        Fade(FirstOptions[1].interactionObject, effectManagerInstance.fadeValue);
    }

    public void EndGameJump()
    {
        JumpToSpecificTime(endGameJumpTime);
        endGameCollider.Enabled = false;
    }

    public void EnlargeButton(int optionId) =>
        Run(async () =>
        {
            var option = OptionObject(optionId);
            scaleCoroutine = ScaleObject(option, Grown);
            await WaitForSecondAsync(FadeSpeed);
            scaleCoroutine = ScaleObject(option, 1);
        });

    public override void IntroFinished()
    {
        foreach (var option in FirstOptions)
            Rest(option, effectManagerInstance.fadeValue);
        base.IntroFinished();
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            hatAnimator.SetTrigger("HatBounce");
            // ChallengeId counts from 1 and the array from 0. The picture is set before the base
            // starts the question.
            middleImage[0].Sprite = middleSprites[ChallengeId - 1];
            await WaitForSecondAsync(HatTime);
            base.StartChallenge();
        });

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            // The field is not cleared when a pulse runs out, so the first answer after a hint
            // comes through here even if the pulse is long over. Later answers skip it until the
            // next hint.
            if (scaleCoroutine is { } pulse)
            {
                pulse.Stop();
                scaleCoroutine = null;
                OptionObject(itemSeqId).Scale = Vector2.One;
                if (IsCorrectTap(itemSeqId))
                {
                    // The answer's variables are set and the timeline is paused before the wait,
                    // so that the script does not run on during that 0.1 seconds.
                    SetVariablesBeforeAnswerCheck();
                    timeLineControllerInstance.Pause();
                    await WaitForSecondAsync(PulseStopDelay);
                }
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void RevealOptions() => Array.ForEach(middleImage, picture => picture.Color = Color.White);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);

    protected override void ScoreWrongTap(Answer answer)
    {
        base.ScoreWrongTap(answer);
        // WrongWiggle is Never in the play rules, so the wiggle is made here: at a count of 2 the
        // option still wiggles, at 3 it does not.
        if (wrongAnsGivenCount <= WigglingMistakes)
            WiggleOption(answer.Object);
        if (effectManagerInstance.isMouseOverEffect)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(answer.Object));
    }

    /// <summary>
    /// Dims just the wrong options. The right one stays bright and grown until FadeCorrectOptions
    /// rests them all.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);

    protected override void FadeCorrectOptions()
    {
        // Rest also scales back to 1, which undoes the growth from OnCorrect before the same
        // object serves again.
        foreach (var option in Options)
            Rest(option, RestingAlpha);
    }

    protected override void ClearOptions() => FadeCorrectOptions();

    protected override void OnChallengeEnding(int challenge) => FadeEach(middleImage, 0);

    private Routine ScaleObject(SceneObject item, float scale) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(item, PulseTime, scale, scale));

    private void Rest(OptionDataContainer option, float alpha)
    {
        FadeOutOptionSprites(option, FadeSpeed, alpha);
        Resize(option.interactionObject, 1, FadeSpeed);
    }
}
