namespace Tembra.Games.Assessment.Game018;

/// <summary>The two groups of one opportunity, in counting order.</summary>
public sealed record ReferenceShapesData(SceneObject[] leftReferenceObjects, SceneObject[] rightReferenceObjects);

/// <summary>
/// The child counts the left group and then the right one by tapping, and only then is asked the question.
/// </summary>
public sealed class EEGame18_ChallengeController : CheckUpController
{
    private const double FadeTime = 0.5;

    /// <summary>Seconds for which the last number and the whole lit group are left to sink in.</summary>
    private const double CountedPause = 1.3;
    private const int PointedAt = 3;
    private static readonly Vector2 HandOffset = new(0, -0.5f);

    public required ReferenceShapesData[] referenceShapeData;

    /// <summary>From one upwards.</summary>
    public required AudioClip[] numberClips;
    public required SceneObject handPointer;

    public int currentReferenceObjectIndex;
    public bool areLeftReferenceObjectsInteractable;
    public bool areRightReferenceObjectsInteractable;

    /// <summary>The instruction for the group is being, or has been, said again.</summary>
    public bool isReferencePrompt;

    public bool IsCounting => areLeftReferenceObjectsInteractable || areRightReferenceObjectsInteractable;

    protected override bool HasActivity => IsCounting;
    protected override Action? GoOnWithoutChild => SkipCounting;

    private SceneObject[] Left => referenceShapeData[ChallengeId - 1].leftReferenceObjects;
    private SceneObject[] Right => referenceShapeData[ChallengeId - 1].rightReferenceObjects;
    private SceneObject[] Counting => areLeftReferenceObjectsInteractable ? Left : Right;
    private bool IsUntouched => currentReferenceObjectIndex == 0 && !isReferencePrompt;

    public override void UpdateChallengeData()
    {
        isReferencePrompt = false;
        base.UpdateChallengeData();
        ManageOptionColliderActivation(false);
        foreach (var option in Options)
            option.interactionObject.Get<Animator>()?.Speed = Chance.Range(0.6f, 0.7f);
    }

    /// <summary>A signal of the question, which is also said again to a child who counts.</summary>
    public void AllowLeftBearObjectsToInteract()
    {
        if (!IsUntouched)
            return;
        areLeftReferenceObjectsInteractable = true;
        SetTouchable(Left, true);
    }

    public void AllowLeftRefereceObjectsInteraction()
    {
        WaitForCounting();
        if (!IsUntouched || ChallengeId != 1)
            return;
        handPointer.Parent!.Position = Left[Math.Min(PointedAt, Left.Length - 1)].Position + HandOffset;
        handPointer.Active = true;
    }

    public void AllowRightRefereceObjectsInteraction()
    {
        WaitForCounting();
        if (IsUntouched)
            AllowRightBearObjectsToInteract();
    }

    public void AllowRightBearObjectsToInteract()
    {
        areRightReferenceObjectsInteractable = true;
        SetTouchable(Right, true);
    }

    /// <summary>Lights a thing of the group that is being counted, and says its number.</summary>
    public void Count(SceneObject thing)
    {
        PauseTimeline();
        promptOnce = false;
        audioManagerInstance.characterAudioSource?.Stop();
        audioManagerInstance.PlayCharAudioSourceClip(numberClips[currentReferenceObjectIndex]);
        (thing.Require<Collider>().Enabled, thing.Part(OptionPart.Mark).Active, handPointer.Active) = (
            false,
            true,
            false
        );
        if (++currentReferenceObjectIndex == Counting.Length)
            Run(() => InteractedAllReferenceObject(areLeftReferenceObjectsInteractable));
    }

    protected override void OnQuestionAsked(int challenge) => ManageOptionColliderActivation(true);

    public override void PlayMessagePrompt()
    {
        if (!IsCounting)
        {
            base.PlayMessagePrompt();
            return;
        }
        isReferencePrompt = true;
        JumpToSpecificTime(
            areLeftReferenceObjectsInteractable ? Times.challangeStartTime : Times.challangeAutoCompleteTime
        );
    }

    protected override Task AfterTapScored(Answer answer)
    {
        ShowMark(answer.Option);
        answer.Object.Require<Animator>().SetTrigger("bearCelebration_2");
        timeLineControllerInstance.Pause();
        return WaitForSecondAsync(FadeTime);
    }

    private void WaitForCounting()
    {
        PauseTimeline();
        ShowFrontAvatar();
    }

    private async Task InteractedAllReferenceObject(bool isLeftObject)
    {
        await WaitForSecondAsync(CountedPause);
        StopCounting(isLeftObject ? Times.challangeFailedPromptTime : Times.challengeSpecialAnimTime);
    }

    /// <summary>The question's own end is passed over, and with it the signal that opens the options.</summary>
    private void SkipCounting()
    {
        ManageOptionColliderActivation(true);
        StopCounting(Times.challangePromptTime);
    }

    private void StopCounting(double nextSection)
    {
        SetTouchable(Counting, false);
        (currentReferenceObjectIndex, hostTouchCount, handPointer.Active) = (0, 0, false);
        areLeftReferenceObjectsInteractable = areRightReferenceObjectsInteractable = isReferencePrompt = false;
        promptOnce = false;
        ReferenceObjectGlowUpdation(false);
        JumpToSpecificTime(nextSection);
    }

    private void ReferenceObjectGlowUpdation(bool isActive)
    {
        foreach (var thing in Left.Concat(Right))
            thing.Part(OptionPart.Mark).Active = isActive;
    }

    private static void SetTouchable(SceneObject[] group, bool isTouchable)
    {
        foreach (var thing in group)
            thing.Require<Collider>().Enabled = isTouchable;
    }
}
