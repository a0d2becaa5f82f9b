/*
 * Runs a counting activity ahead of each question by jumping between timeline sections. The end of
 * a row's prompt calls one of the two Allow methods, which pauses the timeline; challenge 1 then
 * counts the row by itself, while later ones turn on the colliders and wait for taps. Either way
 * LeaveRow clears the counting state and jumps on. The shared index is both the count so far and
 * the place of the next number clip, so it must be back at zero before a row opens.
 */
namespace Tembra.Games.Guided.Game061;

/// <param name="maxVisibleObjects">How many things of the upper and of the lower row take part in a challenge.</param>
public sealed record ReferenceObjectData(int[] maxVisibleObjects);

/// <summary>
/// Two rows are counted before each question, in challenge 1 by the hand. A challenge's auto-complete time is the upper
/// row's prompt, its failed prompt leads to the lower row, and its special section leads to the question.
/// </summary>
public sealed class GP061_ChallengeController : ChallengeController
{
    /// <summary>
    /// Serves as the trigger and as the name of the scene's clip, so both must use this constant.
    /// </summary>
    public const string PulseCard = "pulseCard";
    public const string StopPulse = "stopPulse";

    /// <summary>From a thing to the parent of the hand that points at it.</summary>
    public static readonly Vector2 HandOffset = new(-0.3f, -1.2f);

    private const float CountedAlpha = 0.6f;
    private const double RowFade = 0.5;
    private const double PointTime = 0.3;
    private const double NumberTime = 1.5;
    private const double LastNumberTime = 0.9;

    public required SceneObject[] upperReferenceObjects;
    public required SceneObject[] lowerReferenceObjects;
    public required ReferenceObjectData[] referenceObjectData;

    /// <summary>From "one" upwards.</summary>
    public required AudioClip[] numberClip;

    /// <summary>
    /// Needs a parent, because PointAt moves the parent and leaves the hand's own motion alone.
    /// </summary>
    public required SceneObject handPointer;
    public required AnimationSet cardPulseAnimator;

    public int currentReferenceObjectIndex;
    public bool areUpperReferenceObjectsInteractable;
    public bool areLowerReferenceObjectsInteractable;

    /// <summary>The prompt of the running row has been played again.</summary>
    public bool isReferencePrompt;

    /// <summary>
    /// Stays false in challenge 1, where DemonstrateRow counts without opening a row, so taps count
    /// nothing there.
    /// </summary>
    public bool IsCounting => areUpperReferenceObjectsInteractable || areLowerReferenceObjectsInteractable;

    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { FeedbackDelay = 0.5 };
    protected override bool MistakesEndChallenge => false;
    protected override bool HasActivity => IsCounting;
    /// <summary>
    /// Leaving as if from the lower row leads straight to the question, even when the upper row is
    /// still open.
    /// </summary>
    protected override Action? GoOnWithoutChild => () => LeaveRow(isUpper: false);

    private IEnumerable<SceneObject> BothRows => [.. Row(isUpper: true), .. Row(isUpper: false)];
    /// <summary>
    /// The scene hangs the parents of the first challenge's options on the card, which makes the
    /// card their grandparent.
    /// </summary>
    private Animator Card =>
        challengeInfoHolder[0].optionInfoHolder[0].interactionObject.Parent!.Parent!.Require<Animator>();

    protected override void OnChallengeStarting(int challenge)
    {
        isReferencePrompt = false;
        // Undoes the fade to 0 that OnQuestionClearing left behind.
        ReferenceObjectUpdation(0.01);
    }

    public void AllowUpperRefereceObjectsInteraction() => OpenRow(isUpper: true);

    public void AllowLowerRefereceObjectsInteraction() => OpenRow(isUpper: false);

    /// <summary>
    /// Counts one tapped thing and turns off its collider, so that it can't be counted twice. In a
    /// row of three, the third tap plays clip 2, raises the index to 3 and so ends the row.
    /// </summary>
    public void CountReferenceObject(SceneObject thing)
    {
        if (!IsCounting)
            return;
        // The row's prompt may be playing again when the tap comes, so both the timeline and the
        // voice are halted before the number is said.
        PauseTimeline();
        promptOnce = false;
        audioManagerInstance.characterAudioSource?.Stop();
        SayNextNumber();
        thing.Require<Collider>().Enabled = handPointer.Active = false;
        Fade(thing, CountedAlpha, RowFade);
        if (++currentReferenceObjectIndex == Row(areUpperReferenceObjectsInteractable).Length)
            InteractedAllReferenceObjects(areUpperReferenceObjectsInteractable);
    }

    public void InteractedAllReferenceObjects(bool isUpperObjects) =>
        Run(async () =>
        {
            // Gives the last number time to be heard before the jump.
            await WaitForSecondAsync(LastNumberTime);
            LeaveRow(isUpperObjects);
        });

    public void FadeAllReferenceOptions(float fadeValue, double fadeTime)
    {
        foreach (var thing in BothRows)
            Fade(thing, fadeValue, fadeTime);
    }

    public void ReferenceObjectUpdation(double fadeTime) => FadeAllReferenceOptions(1, fadeTime);

    public override void PlayMessagePrompt()
    {
        if (IsCounting)
            PromptRow();
        else
            base.PlayMessagePrompt();
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge > 1)
            return;
        Card.States = cardPulseAnimator;
        Card.SetTrigger(PulseCard);
    }

    protected override void OnLost(int challenge) => StillCard();

    protected override void OnQuestionClearing(int challenge) => FadeAllReferenceOptions(0, RowFade);

    protected override Task PlayFeedback(Answer answer)
    {
        StillCard();
        return base.PlayFeedback(answer);
    }

    /// <summary>
    /// Takes the first things of a row, as many as the challenge uses: with maxVisibleObjects [3,
    /// 5] the upper row yields places 0 to 2 and the lower 0 to 4. No count may exceed the length
    /// of its row.
    /// </summary>
    private SceneObject[] Row(bool isUpper) =>
        (isUpper ? upperReferenceObjects : lowerReferenceObjects)[
            ..referenceObjectData[ChallengeId - 1].maxVisibleObjects[isUpper ? 0 : 1]
        ];

    /// <summary>A prompt that is played again ends here too, and then only stands still.</summary>
    private void OpenRow(bool isUpper)
    {
        PauseTimeline();
        if (ChallengeId == 1)
            Run(() => DemonstrateRow(isUpper));
        else if (currentReferenceObjectIndex == 0 && !isReferencePrompt)
        {
            // Reached only for a fresh row. Opening it again halfway would turn the colliders of
            // counted things back on.
            ShowFrontAvatar();
            (areUpperReferenceObjectsInteractable, areLowerReferenceObjectsInteractable) = (isUpper, !isUpper);
            foreach (var thing in Row(isUpper))
                thing.Require<Collider>().Enabled = true;
            PointAt(Row(isUpper)[0]);
        }
    }

    /// <summary>
    /// Takes 1.8 seconds for each thing, 0.3 to point and 1.5 for the number, and then 0.5 for the
    /// last fade: a row of three lasts 5.9 seconds.
    /// </summary>
    private async Task DemonstrateRow(bool isUpper)
    {
        foreach (var thing in Row(isUpper))
        {
            PointAt(thing);
            await WaitForSecondAsync(PointTime);
            SayNextNumber();
            await WaitForSecondAsync(NumberTime);
            Fade(thing, CountedAlpha, RowFade);
            currentReferenceObjectIndex++;
        }
        await WaitForSecondAsync(RowFade);
        LeaveRow(isUpper);
    }

    /// <summary>
    /// Goes on from the upper row to the lower, or else to the question. Nothing stays open to be counted later.
    /// </summary>
    private void LeaveRow(bool isUpper)
    {
        // All of this is reset before the jump, since OpenRow opens the lower row only at index 0
        // and with isReferencePrompt false.
        currentReferenceObjectIndex = hostTouchCount = 0;
        areUpperReferenceObjectsInteractable = areLowerReferenceObjectsInteractable = false;
        promptOnce = isReferencePrompt = handPointer.Active = false;
        foreach (var thing in BothRows)
            thing.Require<Collider>().Enabled = false;
        ReferenceObjectUpdation(RowFade);
        JumpToSpecificTime(isUpper ? Times.challangeFailedPromptTime : Times.challengeSpecialAnimTime);
    }

    private void PromptRow()
    {
        // Set before the jump, so that OpenRow leaves the half-counted row as it is when the
        // prompt ends.
        isReferencePrompt = true;
        JumpToSpecificTime(
            areUpperReferenceObjectsInteractable ? Times.challangeAutoCompleteTime : Times.challangeFailedPromptTime
        );
    }

    private void PointAt(SceneObject thing) =>
        (handPointer.Parent!.Position, handPointer.Active) = (thing.Position + HandOffset, true);

    /// <summary>
    /// Must be called before the index is raised: at index 0 it says "one".
    /// </summary>
    private void SayNextNumber() =>
        audioManagerInstance.PlayCharAudioSourceClip(numberClip[currentReferenceObjectIndex]);

    private void StillCard()
    {
        // Feedback and a lost challenge both lead here, in any challenge, so it acts only while
        // the pulsing set is on the card. The empty set put in below makes a second call do
        // nothing.
        if (Card.States != cardPulseAnimator)
            return;
        Card.SetTrigger(StopPulse);
        Card.States = new AnimationSet();
    }
}
