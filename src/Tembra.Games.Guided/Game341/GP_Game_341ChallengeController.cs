/*
 * Judges how many buttons a child has put into a basket. When a button is let go, its script calls
 * RemoveButton if it was inside before and AddButton if it is inside now; AddButton refuses a
 * surplus button at once, and otherwise flies it to its landing point and counts aloud. A press on
 * green is right when CurrentButtonCount equals Amount. In the pulsing challenge OnUpdate pulses
 * the buttons still outside after a pause, until the basket is full and the green button pulses
 * instead. CurrentButtonCount and the inBasket flags of the scripts describe the same basket, so a
 * change to one needs the other.
 */
namespace Tembra.Games.Guided.Game341;

/// <summary>
/// The child fills a basket with so many buttons and presses green. One button too many is a wrong answer at once.
/// </summary>
public sealed class GP_Game_341ChallengeController : GuidedController
{
    /// <summary>The challenge in which buttons pulse to show what to do next.</summary>
    public const int PulsingChallenge = 2;
    private const float PulseGrowth = 0.1f;
    private const double ButtonPulseTime = 1;
    private const double GreenPulseTime = 0.5;
    private const int PulseCycles = 2;
    private const double PauseBeforePrompt = 0.5;
    private const double ShownMoveTime = 0.4;

    /// <summary>The count n is at n - 1.</summary>
    public required AudioClip[] countAudios;
    public required SceneObject greenButton;

    // By challenge.
    public required int[] correctButtonAmount;
    public required SceneObject[] opportunityObjs;

    public double opp2PromptTime;
    public double pulseTime = 4;
    /// <summary>
    /// Seconds since the last sign of activity. The button scripts set it to zero on a tap or a
    /// release, which puts off the next pulse.
    /// </summary>
    public double pulseTimer;

    private bool shouldPulse;
    /// <summary>
    /// Holds back the delayed jump to the green prompt. A surplus button sets it, and so does a
    /// right answer in the pulsing challenge.
    /// </summary>
    private bool incorrectAnswerGiven;
    private Routine? greenButtonCoroution;

    public int CurrentButtonCount { get; set; }
    /// <summary>
    /// Taken from the first option's record, so it changes with the options; the buttons of a round
    /// share one basket.
    /// </summary>
    public SceneObject Basket => Options[0].targetObjData[0].targetObject!;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            DemoOption = 0,
            Mouths = Mouths.BySignal,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = null,
        };
    /// <summary>
    /// The scene offers every button as right, so a single right answer has to be enough to
    /// complete the challenge.
    /// </summary>
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge > 0;

    private int Amount => correctButtonAmount[ChallengeId - 1];
    private bool AsksForGreen => ChallengeId == PulsingChallenge && CurrentButtonCount == Amount;

    public void FadeInBasket()
    {
        Fade(Basket, 1);
        // The former group goes once the new basket has had time to fade in over it. ChallengeId
        // counts from 1 and the array from 0, so challenge 3 switches off index 1.
        if (ChallengeId > 1)
            After(FadeSpeed, () => opportunityObjs[ChallengeId - 2].Active = false);
    }

    public void FadeOutAllOptions() => FadeAllOptions(FadeSpeed);

    /// <summary>Only what is in the basket stays in view.</summary>
    public void FadeSurplus() => FadeOptions(IsOutside, FadeSpeed, 0);

    public void AcceptInputAndCheckgreenButton()
    {
        incorrectAnswerGiven = false;
        AcceptOptionInput();
        ResumePulses();
    }

    /// <summary>A button has been let go over the basket.</summary>
    public void AddButton(int sequenceId, bool noAudio)
    {
        var button = OptionObject(sequenceId).Require<GP_Game_341InteractionManager>();
        if (++CurrentButtonCount > Amount)
        {
            incorrectAnswerGiven = true;
            // Judged while the count is still one over. With an Amount of 3, the fourth button
            // makes it 4 and LiesRightly is false; taking it off first would give 3 and a right
            // answer.
            CheckForCorrectAnswer(sequenceId);
            CurrentButtonCount--;
            button.FlyBack();
            return;
        }
        if (!noAudio)
        {
            // Has to come before the check, which sets up the green prompt only if the timeline is
            // paused.
            timeLineControllerInstance.Pause();
            CheckForGreenButton();
        }
        var landing = Options[sequenceId].targetObjData[0].spriteObject!;
        TransformAnimation.Fly(button.Owner, landing.Position, withScaling: false, _ => CountAloud(noAudio));
    }

    /// <summary>
    /// A button that is moved about inside the basket is taken off here and put back by AddButton,
    /// say from 3 to 2 to 3. The flag skips the check at the passing 2, which would stop the green
    /// pulse.
    /// </summary>
    public void RemoveButton(bool dontCheckForGreenButton)
    {
        CurrentButtonCount--;
        if (!dontCheckForGreenButton)
            CheckForGreenButton();
        AcceptOptionInput();
    }

    protected override void OnMistakeExplained(int challenge) => ResumePulses();

    public override void StartEndGameAnimation()
    {
        Fade(Basket, 0);
        Fade(greenButton, 0);
        After(FadeSpeed, base.StartEndGameAnimation);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (ChallengeId != PulsingChallenge || challengeCompleted || !shouldPulse || AsksForGreen)
            return;
        pulseTimer += Clock.Delta;
        if (pulseTimer < pulseTime)
            return;
        pulseTimer = 0;
        foreach (var button in Options.Where(IsOutside))
            StartRoutine(() => PulseOption(button.interactionObject, ButtonPulseTime, infintePulse: false));
    }

    protected override void OnChallengeStarting(int challenge)
    {
        FadeCurrentFrames();
        CurrentButtonCount = 0;
        opportunityObjs[challenge - 1].Active = true;
        // The first basket comes with all the rest, and each later one in place of the last.
        if (challenge > 1)
            Blank(Basket.Picture());
    }

    protected override void OpenChallenge(int challenge)
    {
        // A demonstration sets the full count outright, so that the press on green is judged right
        // whatever its script has added up.
        if (IsDemonstrating)
            CurrentButtonCount = Amount;
        else
            shouldPulse = true;
        base.OpenChallenge(challenge);
    }

    protected override bool LiesRightly => CurrentButtonCount == Amount;

    /// <summary>
    /// The index does not matter: the number in the basket decides, whichever option the answer
    /// came from.
    /// </summary>
    protected override bool IsCorrectTap(int index) => LiesRightly;

    protected override void OnAnswer(Answer answer)
    {
        shouldPulse = false;
        SetGreenPulse(false);
    }

    protected override void OnCorrect(Answer answer)
    {
        // After a right answer the basket is still full and AsksForGreen stays true, so without
        // this a pending jump would still ask for green.
        incorrectAnswerGiven |= ChallengeId == PulsingChallenge;
        FadeSurplus();
    }

    protected override void SparkleFor(Answer answer) => sparkle?.Play();

    protected override void ReactToWrongAnswer() { }

    protected override void FadeWrongAnswer(Answer answer) { }

    /// <summary>
    /// With an Amount of 3, a press at 2 leads to the line for too few. A surplus button leads to
    /// the last case, whether the count is read as 4 or already back at 3.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? Times.challangeAutoCompleteTime
        : CurrentButtonCount < Amount ? Times.challangeFailedPromptTime
        : Times.challengeSpecialAnimTime;

    protected override void OnLost(int challenge) => SetGreenPulse(false);

    /// <summary>The basket comes to hold as many as were asked for.</summary>
    protected override async Task ShowAnswer()
    {
        // Takes just the missing number: with 2 of 5 in the basket, three more move in. ToList
        // settles the choice before inBasket starts to change.
        foreach (var button in Options.Where(IsOutside).Take(Amount - CurrentButtonCount).ToList())
        {
            await button.interactionObject.MoveTo(button.targetObjData[0].spriteObject!.Position, ShownMoveTime);
            Script(button).inBasket = true;
        }
    }

    protected override void FadeCorrectOptions() => FadeOutAllOptions();

    private static GP_Game_341InteractionManager Script(OptionDataContainer button) =>
        button.interactionObject.Require<GP_Game_341InteractionManager>();

    private static bool IsOutside(OptionDataContainer button) => !Script(button).inBasket;

    private void CountAloud(bool noAudio)
    {
        // While the button was in the air, the child may have answered or emptied the basket.
        if (!StaticGameValues.CanClickGameOptions || CurrentButtonCount == 0)
            return;
        AcceptOptionInput();
        if (!noAudio)
            audioManagerInstance.PlayAudioClipForLipSync(countAudios[CurrentButtonCount - 1]);
    }

    private void CheckForGreenButton()
    {
        SetGreenPulse(AsksForGreen);
        // Waits until the last number has been spoken, plus a short pause. The state is tested
        // again then, since the child may have taken a button out or answered meanwhile.
        if (AsksForGreen && timeLineControllerInstance.isTimelinePaused)
            After(
                countAudios[Amount - 1].Length + PauseBeforePrompt,
                () =>
                {
                    if (!incorrectAnswerGiven && AsksForGreen)
                        JumpToSpecificTime(opp2PromptTime);
                }
            );
    }

    private void ResumePulses()
    {
        SetGreenPulse(AsksForGreen);
        (pulseTimer, shouldPulse) = (0, true);
    }

    private void SetGreenPulse(bool isOn)
    {
        // A routine stopped in the middle of a pulse leaves the button enlarged, so its scale is
        // put back. Stopping first also keeps two pulses from running at once.
        if (greenButtonCoroution is { IsRunning: true })
        {
            greenButtonCoroution.Stop();
            greenButton.Scale = Vector2.One;
        }
        if (isOn)
            greenButtonCoroution = StartRoutine(() => PulseOption(greenButton, GreenPulseTime, infintePulse: true));
    }

    private async Task PulseOption(SceneObject button, double pulseDuration, bool infintePulse)
    {
        do
        {
            // The sine's absolute value gives two beats per run: scale 1.1 at a quarter and three
            // quarters of the time, and 1 at the start, the middle and the end.
            await VisualEffetManager.Blend(
                button,
                pulseDuration,
                part =>
                    button.Scale = new Vector2(1 + PulseGrowth * MathF.Abs(MathF.Sin(part * PulseCycles * MathF.PI)))
            );
            // Counts the pause from the end of a pulse, so one-second pulses with a pulseTime of 4
            // start about five seconds apart.
            pulseTimer = 0;
        } while (infintePulse);
    }
}
