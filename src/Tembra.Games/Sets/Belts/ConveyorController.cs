/*
 * Runs challenges in which options ride past on a belt, with two timelines: the main one for
 * speech and celebration, and OppTimeline for the ride. OnQuestionAsked starts the ride, a tap or
 * prompt halts it, and ObjMoveFinished pauses the main timeline and lets the ride go on. A right
 * option passes through PickOff, a flight and CorrectAnsReactionAfterMove. PlayFeedback celebrates
 * once all right options are found, while CheckAnsAfterAllOptMove deals with a ride that ends too
 * soon. CorrectAnswerFinished rewinds the belt and reports the challenge.
 */
namespace Tembra.Games.Sets.Belts;

/// <summary>
/// The options ride past on a conveyor belt with a timeline of its own, which stops for every answer and prompt. A
/// right option jumps to its place; when the ride ends first, the challenge completes itself.
/// </summary>
public abstract class ConveyorController : ChallengeController
{
    /// <summary>
    /// Where an item sits relative to its carrier. Conveyor subtracts the same offset when it sets
    /// the height of the seats, so a change here leaves the items at their height above the belt.
    /// </summary>
    public static readonly Vector2 SeatOnBelt = new(0, 1.75f);

    /// <summary>What an option rides on, by name.</summary>
    public const string Tray = "Tray";

    private const double HighlightTime = 1;
    private const double LandingTime = 0.5;
    private const double CoverFadeTime = 1;
    private const double OptionFadeTime = 0.5;
    private const double OptionReturnTime = 0.1;

    private static readonly Vector2 Jump = new(1, 2);

    public required TimelinePlayer OppTimeline;

    /// <summary>Where on the belt's timeline each ride begins.</summary>
    public required double OppTimelineInitialJump;

    /// <summary>By challenge.</summary>
    public required Sprite[] SpriteHighlight;

    public required SceneObject Host;
    public required ConveyorBeltGearHandler coveyorBeltGearHandler;
    public required SceneObject conveyrBelt;

    /// <summary>Covers the belt between rides.</summary>
    public required SpriteRenderer fadeMat;

    /// <summary>
    /// Set when the last right option is found. The belt runs on during the celebration and may
    /// reach the end of the ride, which must not then fail a solved challenge.
    /// </summary>
    private bool isAnsChecked;

    private bool hasRideBegun;

    /// <summary>The ride is nearly over, and no prompt is to stop it.</summary>
    private bool isRideEnding;

    protected static readonly PlayRules ConveyorRules = PlayRules.Plain with
    {
        WrongAnswers = WrongAnswerRule.FailsUncounted,
        CelebrationTrigger = "Table_Correct",
        TimesOut = false,
        FeedbackDelay = 0.5,
    };

    public override PlayRules PlayRules => ConveyorRules;

    private IEnumerable<SceneObject> ItemsAndTrays =>
        Options.SelectMany(option => (SceneObject[])[option.interactionObject, TrayOf(option.interactionObject)]);

    public void PlayCoveyorBelt() => coveyorBeltGearHandler.GearMovement(true);

    public void StopCoveyorBelt() => coveyorBeltGearHandler.GearMovement(false);

    /// <summary>Ends a section of the main timeline, and lets the belt run on.</summary>
    public void ObjMoveFinished()
    {
        timeLineControllerInstance.Pause();
        RunBelt();
    }

    public void varrOn() => isRideEnding = true;

    /// <summary>
    /// Stops the animation of the belt object; neither the gears nor the ride is touched.
    /// </summary>
    public void MuteAnimator() => conveyrBelt.Require<Animator>().Enabled = false;

    public void UnMuteAnimator() => conveyrBelt.Require<Animator>().Enabled = true;

    public void FadeOutGivenMaterial(SpriteRenderer material) => Fade(material, 0, CoverFadeTime);

    public void FadeInGivenMaterial(SpriteRenderer material) => Fade(material, 1, CoverFadeTime);

    public void MoveTimelineToInitialTime()
    {
        HaltBelt();
        OppTimeline.Time = OppTimelineInitialJump;
        // The timeline is paused here, so the new time has to be applied at once for the seats to
        // move to it.
        OppTimeline.Evaluate();
    }

    /// <summary>
    /// The ride is over, and an unfinished challenge has failed. Guided practice, where no mistake fails a challenge,
    /// records it as timed out instead.
    /// </summary>
    public void CheckAnsAfterAllOptMove()
    {
        if (isAnsChecked || challengeCompleted)
            return;
        HaltBelt();
        SetVariablesForSkipTime();
        isChallengeTimeOut = Rules.IsGuidedPractice;
        wrongSelectedOnce |= !Rules.IsGuidedPractice;
        FadeWrongOptions(wasCorrect: true);
        // ConveyorStaging puts a section at this time that shows the right answers in their places
        // and ends in CorrectAnswerFinished.
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    protected override void OnQuestionAsked(int challenge)
    {
        // The ride is set to its beginning by the first question of a challenge; when the question
        // is asked again, the belt goes on from where it stopped.
        if (!hasRideBegun)
            (hasRideBegun, OppTimeline.Time) = (true, OppTimelineInitialJump);
        RunBelt();
    }

    public override void PlayMessagePrompt()
    {
        HaltAndBlock();
        base.PlayMessagePrompt();
    }

    /// <summary>A right option is counted once it has been lit and has left the belt.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            HaltAndBlock();
            timeLineControllerInstance.Pause();
            // PickOff returns when the flight has begun, not when it has ended, so the base check
            // runs while the item is in the air. A wrong tap goes straight to that check.
            if (IsCorrectTap(itemSeqId))
                await PickOff(TapAnswer(itemSeqId, isCorrect: true));
            base.CheckForCorrectAnswer(itemSeqId);
        });

    /// <summary>
    /// The items fade out before the belt is rewound and come back after it, because the rewind
    /// moves the seats in one step. The challenge is reported last, when isAnsChecked is cleared
    /// and the items are on their way back for the next ride.
    /// </summary>
    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            PauseTimeline();
            CallOptionVisibilityDelegate();
            OppTimeline.Pause();
            FadeAllOptionsNew(OptionFadeTime);
            await WaitForSecondAsync(PlayRules.ChallengeEndDelay);
            isAnsChecked = false;
            MoveTimelineToInitialTime();
            ShowSpriteImmediatelyNew(OptionReturnTime);
            CallChallengeUpdateDelgate(record: true);
        });

    protected override void OnEnable()
    {
        base.OnEnable();
        fadeMat.Alpha = 0;
    }

    /// <summary>
    /// Leaves the belt covered and its gears still; OnEnable clears the cover at once, whereas a
    /// new challenge fades it out over a second.
    /// </summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        fadeMat.Alpha = 1;
        StopCoveyorBelt();
    }

    /// <summary>
    /// Undoes what an earlier round did to the item: PickOff hides the tray, and the flight takes
    /// the item away from its seat.
    /// </summary>
    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var item = option.interactionObject;
        (item.Active, item.LocalPosition, TrayOf(item).Active) = (true, SeatOnBelt, true);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        hasRideBegun = isRideEnding = false;
        FadeOutGivenMaterial(fadeMat);
    }

    protected override void PromptIdleChild()
    {
        if (!isRideEnding)
            base.PromptIdleChild();
    }

    /// <summary>A success is counted by <see cref="CheckData"/>, not at the tap.</summary>
    protected override void CountSuccess() { }

    protected override void PromptAfterWrongAnswer()
    {
        CloseOptions();
        base.PromptAfterWrongAnswer();
    }

    /// <summary>
    /// PickOff has already played the sound and celebrated, so the answer is just recorded and
    /// counted here.
    /// </summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    /// <summary>The rest stay on the belt until the waving begins.</summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        // Must be set before the belt runs again, which happens soon after the last item lands.
        isAnsChecked = true;
        PlayAvatarAnimation("Default");
        PlayAvatarAnimation("WaveB");
        Host.Require<Animator>().SetTrigger("WaveR");
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
        // This and the base call below do what the overrides of CountSuccess and
        // FadeRemainingOptions hold back until the challenge is solved.
        CheckData();
        base.FadeRemainingOptions(answer);
        return Task.CompletedTask;
    }

    private async Task PickOff(Answer answer)
    {
        var (item, place) = (answer.Object, PlaceOf(answer.Option));
        var highlight = item.Highlight();
        PlayCorrectSound(answer);
        Celebrate();
        // The place gets its picture while it is still hidden, and is shown when the item lands.
        place.Picture().Sprite = item.Picture().Sprite;
        (highlight.Active, highlight.Picture().Sprite) = (true, SpriteHighlight[ChallengeId - 1]);
        await WaitForSecondAsync(HighlightTime);
        highlight.Active = TrayOf(item).Active = false;
        effectManagerInstance.PickUp(item);
        // The flight starts from a point 1 to the right of the seat and 2 above it, not from the
        // belt itself.
        item.Position += Jump;
        TransformAnimation.Fly(item, place.Position, withScaling: false, _ => CorrectAnsReactionAfterMove(answer));
    }

    private void FadeAllOptionsNew(double fadeTime) => FadeEach(ItemsAndTrays, 0, fadeTime);

    private void ShowSpriteImmediatelyNew(double showTime) => FadeEach(ItemsAndTrays, 1, showTime);

    private void CheckData() => base.CountSuccess();

    /// <summary>
    /// Runs on landing, when the place is shown for the item. After the last answer the belt is
    /// started here; after an earlier one just input is reopened, and the section that follows the
    /// answer restarts the belt when it ends.
    /// </summary>
    private void CorrectAnsReactionAfterMove(Answer answer) =>
        Run(async () =>
        {
            SettleOption(answer);
            PlaceOf(answer.Option).Active = answer.Option.tappedOnce = true;
            PlayCorrectSound(answer);
            await WaitForSecondAsync(LandingTime);
            if (HasAllCorrectAnswers)
                RunBelt();
            else
                AcceptOptionInput();
        });

    /// <summary>
    /// The timeline moves the seats and the handler turns the gears, so the two are started
    /// together here and stopped together in HaltBelt.
    /// </summary>
    private void RunBelt()
    {
        OppTimeline.Play();
        PlayCoveyorBelt();
    }

    private void HaltBelt()
    {
        OppTimeline.Pause();
        StopCoveyorBelt();
    }

    private void HaltAndBlock()
    {
        HaltBelt();
        SetVariablesBeforeAnswerCheck();
    }

    private static SceneObject TrayOf(SceneObject item) => item.Part(Tray);

    /// <summary>
    /// Holds for right options, as staging gives no target to wrong ones; call it for an answer
    /// known to be right.
    /// </summary>
    private static SceneObject PlaceOf(OptionDataContainer option) => option.targetObjData[0].targetObject!;
}
