/*
 * Puts a counting activity before each question. The timeline calls
 * AllowRefereceObjectsInteraction, taps arrive through CountObject, and the last one leads after a
 * short delay to GoOnToQuestion, which clears the counting state and jumps to the question. The
 * intro counts by itself in TutorialReferenceObjectInteraction and leaves the child's tap count
 * alone. While areReferenceObjectsInteractable is true, a message prompt repeats the request to
 * count. In challenge 1 the first card pulses after the question, until feedback or a timeout.
 */
namespace Tembra.Games.Guided.Game079;

/// <summary>Before each question the child counts the things by tapping them. The intro shows how, on ten.</summary>
public sealed class GPGame079_ChallengeController : ChallengeController
{
    public const int DemonstratedCount = 10;
    public const string PulseTrigger = "pulseCard";
    private const double FadeTime = 0.5;
    private const double PointingTime = 0.3;
    private const double NumberTime = 1.5;
    private const double ClosingDelay = 0.9;
    private const float CountedAlpha = 0.6f;
    private const float maxScaleOfReferenceObject = 1.02f;
    private const float HandOffsetX = -0.3f;

    /// <summary>In counting order, all under one parent.</summary>
    public required SceneObject[] referenceObjects;

    /// <summary>By challenge.</summary>
    public required int[] referenceObjectsCount;

    /// <summary>From "one" on.</summary>
    public required AudioClip[] numberClip;

    /// <summary>It is moved by its parent.</summary>
    public required SceneObject handPointer;
    public required AnimationSet tutShipFloatAnimator;
    public required AnimationSet cardPulseAnimator;
    public required double tutCountEndJumpTime;

    public bool areReferenceObjectsInteractable;

    /// <summary>
    /// Indexed by the number itself, whereas numberClip begins with "one" at index 0: numbers[3]
    /// goes with numberClip[2].
    /// </summary>
    private readonly Sprite[] numbers = Badges.UpTo(DemonstratedCount);
    private int currentReferenceObjectIndex;
    private bool isReferencePrompt;
    /// <summary>
    /// The first card's own animations while the pulse stands in for them, and null when there is
    /// nothing to put back.
    /// </summary>
    private AnimationSet? cardAnimations;

    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { FeedbackDelay = 0.5 };
    protected override bool MistakesEndChallenge => false;
    protected override bool HasActivity => areReferenceObjectsInteractable;
    protected override Action? GoOnWithoutChild => GoOnToQuestion;
    /// <summary>
    /// Challenge 0 is the intro. A count must not exceed DemonstratedCount, because the badges go
    /// no further.
    /// </summary>
    private int Count => ChallengeId == 0 ? DemonstratedCount : referenceObjectsCount[ChallengeId - 1];
    private Animator Fleet => referenceObjects[0].Parent!.Require<Animator>();
    private Animator FirstCard => OptionObject(0).Parent!.Require<Animator>();

    public void TutorialReferenceObjectInteraction() =>
        Run(async () =>
        {
            PauseTimeline();
            // Each number takes 0.3 + 1.5 = 1.8 seconds, so the whole demonstration lasts about
            // 18.
            foreach (var (index, thing) in referenceObjects[..DemonstratedCount].Index())
            {
                PointAt(thing, -1);
                await WaitForSecondAsync(PointingTime);
                Number(thing, index + 1);
                await WaitForSecondAsync(NumberTime);
                Fade(thing, CountedAlpha, FadeTime);
            }
            handPointer.Active = false;
            ReferenceObjectUpdation(FadeTime);
            JumpToSpecificTime(tutCountEndJumpTime);
        });

    public void AllowRefereceObjectsInteraction()
    {
        // The pause comes before the check because a repeated counting prompt leads here too. The
        // timeline has to stop then as well, but opening everything again would make counted
        // things tappable a second time.
        PauseTimeline();
        if (currentReferenceObjectIndex > 0 || isReferencePrompt)
            return;
        ShowFrontAvatar();
        areReferenceObjectsInteractable = true;
        OpenObjects(index => index < Count);
        // In round 3 the scene lowers the hand by 0.8 under its parent, so 0.5 there comes out at
        // the same height as the default -0.3.
        PointAt(
            referenceObjects[0],
            ChallengeId switch
            {
                1 => -1.5f,
                3 => 0.5f,
                _ => -0.3f,
            }
        );
    }

    /// <summary>One step of the child's count, whichever thing it begins with.</summary>
    public void CountObject(SceneObject thing)
    {
        if (!areReferenceObjectsInteractable || currentReferenceObjectIndex >= Count)
            return;
        PauseTimeline();
        promptOnce = false;
        Number(thing, ++currentReferenceObjectIndex);
        Fade(thing, CountedAlpha, FadeTime);
        thing.Require<Collider>().Enabled = handPointer.Active = false;
        if (currentReferenceObjectIndex == Count)
            InteractedAllReferenceObjects();
    }

    public void InteractedAllReferenceObjects()
    {
        // From here on HasActivity is false and a message prompt no longer asks for counting,
        // although the question waits for the delay.
        areReferenceObjectsInteractable = false;
        After(ClosingDelay, GoOnToQuestion);
    }

    public void ReferenceObjectUpdation(double fadeTime)
    {
        // The range is the full Count and not the number of taps, so this also works after an
        // unfinished count.
        foreach (var thing in referenceObjects[..Count])
        {
            thing.ScaleTo(1, fadeTime);
            Fade(thing, 1, fadeTime);
            Fade(thing.Badge(), 0, fadeTime);
        }
    }

    public override void UpdateChallengeData()
    {
        if (ChallengeId == 1)
            Fleet.States = new AnimationSet();
        // Counting comes before answering: a tap on a thing counts only while
        // StaticGameValues.CanClickGameOptions is false.
        CloseOptions();
        base.UpdateChallengeData();
    }

    public override void QuestionFinished()
    {
        // Without the null check, a repeated question would store the pulse as the card's own
        // animations and lose the real ones.
        if (ChallengeId == 1 && cardAnimations is null)
        {
            (cardAnimations, FirstCard.States) = (FirstCard.States, cardPulseAnimator);
            FirstCard.SetTrigger(PulseTrigger);
        }
        base.QuestionFinished();
    }

    public override void PlayMessagePrompt()
    {
        if (areReferenceObjectsInteractable)
            PromptCounting();
        else
            base.PlayMessagePrompt();
    }

    protected override void OnStart()
    {
        Fleet.States = tutShipFloatAnimator;
        base.OnStart();
    }

    protected override void TimeOut()
    {
        StopCardPulse();
        base.TimeOut();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        StopCardPulse();
        return base.PlayFeedback(answer);
    }

    private void PromptCounting()
    {
        isReferencePrompt = true;
        // The scene keeps the start of the counting prompt in this field, and the start of the
        // real question in challangeFailedPromptTime.
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    private void GoOnToQuestion()
    {
        currentReferenceObjectIndex = hostTouchCount = 0;
        areReferenceObjectsInteractable = isReferencePrompt = promptOnce = handPointer.Active = false;
        // Uncounted things are closed too, since GoOnWithoutChild can lead here before the count
        // is complete.
        OpenObjects(_ => false);
        ReferenceObjectUpdation(FadeTime);
        JumpToSpecificTime(Times.challangeFailedPromptTime);
    }

    private void StopCardPulse()
    {
        if (cardAnimations is not null)
            (FirstCard.States, cardAnimations) = (cardAnimations, null);
    }

    /// <summary>It wears its number, so that a thing which has paled is seen to be counted and not gone.</summary>
    private void Number(SceneObject thing, int number)
    {
        // With quick taps, the new number cuts off the one before instead of sounding over it.
        audioManagerInstance.characterAudioSource?.Stop();
        audioManagerInstance.PlayCharAudioSourceClip(numberClip[number - 1]);
        (thing.Badge().Sprite, thing.Badge().Alpha) = (numbers[number], 1);
        thing.ScaleTo(maxScaleOfReferenceObject, FadeTime);
    }

    private void PointAt(SceneObject thing, float offsetY) =>
        (handPointer.Parent!.Position, handPointer.Active) = (thing.Position + new Vector2(HandOffsetX, offsetY), true);

    private void OpenObjects(Func<int, bool> isOpen)
    {
        foreach (var (index, thing) in referenceObjects.Index())
            thing.Require<Collider>().Enabled = isOpen(index);
    }
}
