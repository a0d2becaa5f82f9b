/*
 * Runs a game of filling a basket and confirming with a pink button, which is the single option. A
 * loose button dropped in the basket comes to AddButton, which raises CurrentButtonCount; a press
 * on the pink one is judged by IsCorrectTap against that count. Pressing a loose button goes
 * through WrongAnswer instead. The lists are indexed by ChallengeId - 1, and OnChallengeStarting
 * must run first, since it resets the count and numbers the loose buttons.
 */
namespace Tembra.Games.Guided.Game377;

/// <summary>The loose buttons of one challenge, and the place of each in the basket.</summary>
public sealed record OppData(IReadOnlyList<SpriteRenderer> marbles, IReadOnlyList<Vector2> marbelTarget);

/// <summary>
/// The child puts enough buttons into a basket and presses the pink button. Challenge 2 asks only for the press.
/// </summary>
public sealed class GP_Game_377ChallengeController : GuidedController
{
    public const int PressingChallenge = 2;
    /// <summary>
    /// Loose buttons can be dragged in this challenge alone, and ShowAnswer moves them just here
    /// too.
    /// </summary>
    public const int DraggingChallenge = 3;
    private const double PulseTime = 0.125;
    private const float Pulsed = 1.1f;
    private const double CarryTime = 0.5;

    public required SceneObject pinkButton;

    // By challenge.
    public required IReadOnlyList<int> correctButtonAmount;
    public required IReadOnlyList<SceneObject> opportunityObjs;
    public required IReadOnlyList<OppData> oppData;
    public required IReadOnlyList<SpriteRenderer> endGameFadeSprites;

    private Routine? pinkButtonCoroutine;
    /// <summary>
    /// The scale at creation, which the pulse multiplies and StopPulse restores.
    /// </summary>
    private Vector2 pinkButtonInitScale;

    public int CurrentButtonCount { get; private set; }
    /// <summary>
    /// The pink button's option carries the basket as its first target, so that target must be set
    /// before this is read.
    /// </summary>
    public SceneObject Basket => Options[0].targetObjData[0].targetObject!;
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterScore,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
        };
    /// <summary>
    /// More than the needed amount also passes: with 5 needed, 6 will do.
    /// </summary>
    public bool HasEnough => CurrentButtonCount >= correctButtonAmount[ChallengeId - 1];
    private OppData Buttons => oppData[ChallengeId - 1];

    /// <summary>
    /// The basket and box fade out first, and the base ending waits until FadeSpeed has passed.
    /// </summary>
    public override void StartEndGameAnimation() =>
        Run(async () =>
        {
            FadeEach(endGameFadeSprites, 0);
            await WaitForSecondAsync(FadeSpeed);
            base.StartEndGameAnimation();
        });

    /// <summary>A loose button was pressed where the pink one was asked for.</summary>
    public void WrongAnswer(int index)
    {
        // A loose button is no option of its own, so the answer pairs its index with the pink
        // button's option, and the check below is forced to false.
        var answer = new Answer(ChallengeId, index, Options[0], IsCorrect: false);
        SetVariablesBeforeAnswerCheck();
        PlayWrongSound(answer);
        RecordAnswer(answer);
        CountWrongAnswer();
        CheckAnswer_OptionSelection(0, tempIsCorrect: false);
    }

    public void AddButton(int index)
    {
        // Each button has its own place by index, so two never land on the same spot, whatever the
        // order of the drops.
        var (button, place) = (Buttons.marbles[index].Owner, Buttons.marbelTarget[index]);
        // Counted before the flight, so HasEnough already includes this button; the collider goes
        // off so that it can't be picked up again.
        CurrentButtonCount++;
        button.Require<Collider>().Enabled = false;
        TransformAnimation.Fly(
            button,
            place,
            withScaling: false,
            _ =>
            {
                effectManagerInstance.PutDown(button);
                button.Position = place;
                audioManagerInstance.PlayAudioClip(Sounds.Count(CurrentButtonCount));
                // Input opens again on landing, after the button's number has been said.
                AcceptOptionInput();
            }
        );
    }

    public void PulsePinkButton()
    {
        // True for null as well as for a finished routine, so repeated calls never stack two
        // pulses.
        if (pinkButtonCoroutine is not { IsRunning: true })
            pinkButtonCoroutine = StartRoutine(PulseOption);
    }

    public void FadeInBasket() => Fade(Basket, 1);

    public void FadeInBox() => FadeEach(endGameFadeSprites, 1);

    public void FadeOutAllOptions() => FadeEach(Buttons.marbles, 0);

    protected override void OnCreate()
    {
        base.OnCreate();
        pinkButtonInitScale = pinkButton.Scale;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        CurrentButtonCount = 0;
        foreach (var (index, things) in opportunityObjs.Index())
            things.Active = index == challenge - 1;
        // The index becomes the sequanceId that the button later hands to AddButton or
        // WrongAnswer. Buttons that start in the basket can't be touched.
        foreach (var (index, button) in Buttons.marbles.Select(ScriptOf).Index())
            (button.sequanceId, button.Owner.Require<Collider>().Enabled) = (index, !button.inBasket);
    }

    protected override void Demonstrate(int option)
    {
        // The demonstration fills the basket without AddButton, so the count is set by hand;
        // otherwise the tap on the pink button would be judged wrong.
        CurrentButtonCount = correctButtonAmount[0];
        StartRoutine(() => VisualEffetManager.MouseOverEffect(pinkButton));
        base.Demonstrate(option);
    }

    protected override bool IsCorrectTap(int index) => ChallengeId == PressingChallenge || HasEnough;

    protected override void OnCorrect(Answer answer)
    {
        StopPulse();
        // What was left outside the basket fades, while the buttons inside stay in view.
        FadeEach(Buttons.marbles.Where(button => !ScriptOf(button).inBasket), 0);
    }

    protected override void SparkleFor(Answer answer) => sparkle?.Play();

    /// <summary>
    /// Left empty because a loose button has already been shaken by its own Tap.
    /// </summary>
    protected override void ReactToWrongAnswer() { }

    protected override void FadeWrongAnswer(Answer answer) { }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? Times.challangeAutoCompleteTime : Times.challangeFailedPromptTime;

    protected override void OnLost(int challenge) => StopPulse();

    /// <summary>The basket gets just what it lacks, and then the pink button asks to be pressed.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        var loose = Buttons.marbles.Zip(Buttons.marbelTarget).Where(pair => !ScriptOf(pair.First).inBasket).ToList();
        foreach (var (button, place) in ChallengeId == DraggingChallenge ? loose : [])
        {
            // Checked before each move: with 5 needed and 3 inside, two more are carried over.
            if (HasEnough)
                break;
            await button.Owner.MoveTo(place, CarryTime);
            audioManagerInstance.PlayAudioClip(Sounds.Count(++CurrentButtonCount));
        }
        PulsePinkButton();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        StopPulse();
        FadeOutAllOptions();
    }

    private static GP_Game_377InteractionManager ScriptOf(SpriteRenderer button) =>
        button.Owner.Require<GP_Game_377InteractionManager>();

    private async Task PulseOption()
    {
        // Swapping the ends makes it grow to 1.1 and shrink back to 1, without end until StopPulse
        // stops it.
        for (var (from, to) = (1f, Pulsed); ; (from, to) = (to, from))
            await VisualEffetManager.Blend(
                pinkButton,
                PulseTime,
                part => pinkButton.Scale = pinkButtonInitScale * float.Lerp(from, to, part)
            );
    }

    private void StopPulse()
    {
        if (pinkButtonCoroutine is not { IsRunning: true } pulse)
            return;

        pulse.Stop();
        // The pulse may stop midway, so the scale is put back.
        pinkButton.Scale = pinkButtonInitScale;
    }
}
