/*
 * Runs the waiting, blinking and answering of a round in which input opens early.
 * ResetValuesForEarlyInteraction opens input with the idle clock off; OnQuestionAsked then turns
 * the clock on and starts the pulse loop. A tap goes to CheckForCorrectAnswer, which halts
 * timeline and pulse, fades the options and hands over to the base check. After a wrong answer the
 * pulse starts afresh. The fields blinks and pulsing are shared between the loop and the methods
 * that start or stop it.
 */
namespace Tembra.Games.Challenge.Game418;

/// <summary>
/// The options blink every few seconds while they wait, and may be tapped before the question is over.
/// </summary>
public sealed class Game_418ChallegeController : ChallengeController
{
    private const double PulseEvery = 4;
    private const double PulseTime = 0.5;
    private const double DimTime = 0.2;
    private const float Dimmed = 0.3f;

    /// <summary>By option.</summary>
    public required IReadOnlyList<ParticleEmitter> Sparkle;

    /// <summary>The next run of the pulse loop fades the options.</summary>
    private bool blinks;

    /// <summary>
    /// Off from the moment input opens early until the question has been asked, so that time
    /// doesn't pass through the base update.
    /// </summary>
    private bool isIdleClockOn;
    private Routine? pulsing;

    public void ResetValuesForEarlyInteraction()
    {
        isIdleClockOn = false;
        AcceptOptionInput();
    }

    /// <summary>
    /// A fade time of 0 shows the picture at once.
    /// </summary>
    public void fadeInOption(SpriteRenderer picture) => Fade(picture, 1, 0);

    public void FadeoutOptionSprite(SpriteRenderer picture) => Fade(picture, 0);

    public void FadeInAllOptionsQ(float alpha) => FadeOptions(_ => true, DimTime, alpha);

    public void FadeInAllOptionsQSingle(SpriteRenderer picture) => Fade(picture, Dimmed, DimTime);

    public void FadeInAllOptions(double time) => FadeOptions(_ => true, time, 1);

    protected override void OnFeedbackOver(int challenge) => isIdleClockOn = true;

    protected override void OnQuestionAsked(int challenge) => PulseWhileWaiting(atOnce: false);

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        PulseWhileWaiting(atOnce: true);
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();

            // A question or prompt that played on would reopen input while the options are still fading.
            timeLineControllerInstance.Pause();
            blinks = false;
            // Ends the pulse loop, perhaps in the middle of a blink with the options faded out.
            // Both branches below therefore set the options' visibility anew.
            StopAllRoutines();
            if (Options[itemSeqId].IsCorrect)
                foreach (var option in Options)
                    FadeOutOptionSprites(option, FadeSpeed, option.IsCorrect ? 1 : 0);
            else
                FadeInAllOptions(0);
            // Lets the fades finish before the base class judges the answer.
            await WaitForSecondAsync(FadeSpeed);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void OnUpdate()
    {
        if (isIdleClockOn)
            base.OnUpdate();
    }

    protected override void OnCorrect(Answer answer) => Sparkle[answer.Index].Play();

    protected override void OnLost(int challenge) => pulsing?.Stop();

    /// <summary>
    /// Stops the earlier loop first, since two at once would blink out of step. With atOnce the
    /// options blink immediately; otherwise the first blink comes after 4 seconds.
    /// </summary>
    private void PulseWhileWaiting(bool atOnce)
    {
        (blinks, isIdleClockOn) = (atOnce, true);
        pulsing?.Stop();
        pulsing = StartRoutine(HighlightPulse);
    }

    /// <summary>
    /// Has no end of its own and runs until it is stopped. In a run that blinks, the options fade
    /// out, fade back in after 0.5 seconds and then rest for 3.5. A run without blinking just waits
    /// the same 4 seconds.
    /// </summary>
    private async Task HighlightPulse()
    {
        while (true)
        {
            if (blinks)
                FadeNumerals(0);
            await Delay(PulseTime);
            if (blinks)
                FadeNumerals(1);
            await Delay(PulseEvery - PulseTime);
            blinks = true;
        }
    }

    private void FadeNumerals(float alpha) => FadeEach(Options.Select(option => option.interactionObject), alpha);
}
