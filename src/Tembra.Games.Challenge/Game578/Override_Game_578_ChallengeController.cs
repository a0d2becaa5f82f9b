/*
 * Keeps track of which picture lies in which container, and checks the whole set at once when the
 * green button is tapped. A drop passes through ScoreCorrectDrop, which stores the placement and
 * closes the container. Once the list is as long as answerData, CorrectAnsReactionAfterDrag brings
 * in the button, whose tap leads to IterateDraggedObjects and from there to TakeBack or Accept.
 * The list and the containers' colliders have to change together, which is why removals go through
 * TakeOut.
 */
namespace Tembra.Games.Challenge.Game578;

/// <summary>A container, and the option that belongs in it.</summary>
public sealed record AnswerData(SceneObject name, int sequenceId);

/// <summary>A container, and the option that the child has put in it.</summary>
public sealed record DraggedObjectData(SceneObject name, SceneObject optionobj, int sequenceID);

/// <summary>
/// Four tapped questions, and then the four seasons are put into containers and checked with the green button.
/// </summary>
public sealed class Override_Game_578_ChallengeController : ChallengeTapController
{
    /// <summary>
    /// Counted from one like ChallengeId, so its entry in challengeInfoHolder is at index 4.
    /// </summary>
    public const int SortingChallenge = 5;

    private const double QuestionFade = 1;
    private const double FadeTime = 0.35;
    private const double WrongSoundTime = 0.3;

    public required SceneObject opp5Questions;
    public required IReadOnlyList<SceneObject> opp5QuestionsChild;
    public required IReadOnlyList<AnswerData> answerData;

    /// <summary>By option of the sorting challenge: the section that names its season.</summary>
    public required IReadOnlyList<double> seasonPromptTime;
    public required double greenButtonTime;
    public required double incorrectAnswerTime;
    public required PoofingButton greenButton;

    /// <summary>Fades the avatar.</summary>
    public required FigureMaterial fadeInOutMaterial;

    /// <summary>
    /// Holds at most one entry per picture, because AddUniqueDraggedObjectData takes out the
    /// earlier one first. AreAllPlaced relies on this when it compares counts.
    /// </summary>
    public readonly List<DraggedObjectData> draggedObjectDataList = [];

    /// <summary>By option of the sorting challenge: its home.</summary>
    public Vector2[] initialPositionObjects = [];

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { SkipFadeTime = FadeTime };

    /// <summary>
    /// Looks at the number of placements, not at whether they are right: with four answers it turns
    /// true at the fourth picture, even if all four are in the wrong place.
    /// </summary>
    private bool AreAllPlaced => draggedObjectDataList.Count == answerData.Count;

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        (optionObj.Active, optionObj.Scale) = (
            Options[objID].interactionOptionData.shouldStayVisible,
            effectManagerInstance.initialObjScale
        );
        // After Accept has ended the challenge, a late landing restores the picture's look but
        // leaves the button and the input alone.
        if (challengeCompleted)
            return;
        if (AreAllPlaced)
            JumpToGreenBtn();
        else
            greenButton.Hide();
        Options[objID].tappedOnce = true;
        audioManagerInstance.PlaySfxAudios(true);
        AcceptOptionInput();
    }

    public override void SkipAnimFinished()
    {
        if (ChallengeId == SortingChallenge)
            Fade(greenButton.greenButtonGameObject, 0, PoofingButton.GrowTime);
        base.SkipAnimFinished();
    }

    public DraggedObjectData? PlacementOf(SceneObject picture) =>
        draggedObjectDataList.Find(placement => placement.optionobj == picture);

    /// <summary>Sends a picture to its home, and frees the container that it lay in.</summary>
    public void MoveObjToAPositionNew(int sequenceId)
    {
        // Both are read before TakeOut shortens the list. With four of four placed, AreAllPlaced
        // would already be false afterwards, and the prompt about the button would not be ended.
        var (picture, wasReady) = (OptionObject(sequenceId), AreAllPlaced);
        // A picture that lay in no container gives false here, so the button is left as it is.
        if (TakeOut(picture))
            GreenBtnPromptFinished();
        // The host may still be speaking of the button, which is going.
        if (wasReady)
            PromptFinished();
        effectManagerInstance.initialObjPos = initialPositionObjects[sequenceId];
        SendHome(picture, reopenInput: true);
    }

    public void playSeasonSounds(int sequenceId) => JumpToSpecificTime(seasonPromptTime[sequenceId]);

    public void BeckonToButton() => greenButton.Beckon(this);

    public void GreenBtnPromptFinished() => Run(() => greenButton.PoofAway(this));

    /// <summary>The green button's check.</summary>
    public void IterateDraggedObjects()
    {
        if (!AreAllPlaced)
            return;
        SetVariablesBeforeAnswerCheck();
        // FindAll makes a list of its own, so TakeBack can remove placements from
        // draggedObjectDataList while it walks through the wrong ones.
        var wrong = draggedObjectDataList.FindAll(placement => !CompareAnswers(placement));
        Run(() => wrong.Count > 0 ? TakeBack(wrong) : Accept());
    }

    public void FadeoutOpp5() => FadeEach(opp5QuestionsChild, 0, QuestionFade);

    public void FadeOutAvatar() => FigureMaterial.Fade(this, fadeout: true, fadeInOutMaterial);

    public void FadeInAvatar() => FigureMaterial.Fade(this, fadeout: false, fadeInOutMaterial);

    /// <summary>Before anything moves: as the pictures come, they are still on their way.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        // Indexed by option, as sequenceId is, so a picture's home can be looked up directly with
        // its number.
        initialPositionObjects =
        [
            .. challengeInfoHolder[SortingChallenge - 1]
                .optionInfoHolder.Select(option => option.interactionObject.Position),
        ];
    }

    /// <summary>
    /// A fade of zero seconds to full opacity: the options are there at once.
    /// </summary>
    protected override void RevealOptions() => FadeOptions(_ => true, 0, 1);

    protected override void OnOptionsShown(int challenge)
    {
        if (challenge != SortingChallenge)
            return;
        opp5Questions.Active = true;
        FadeEach(opp5QuestionsChild, 1, QuestionFade);
    }

    /// <summary>The seasons that are still missing go under their trees.</summary>
    protected override async Task ShowAnswer()
    {
        if (ChallengeId != SortingChallenge)
        {
            await base.ShowAnswer();
            return;
        }
        // Pictures that are still placed stay where they are. After a failed check TakeBack has
        // removed the wrong ones from the list, so those are moved here too. The wait starts them
        // 0.35 seconds apart.
        foreach (var (container, season) in answerData)
            if (PlacementOf(OptionObject(season)) is null)
            {
                OptionObject(season).Require<TransformAnimation>().MoveTo(container.Position);
                await WaitForSecondAsync(FadeTime);
            }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == SortingChallenge)
            FadeoutOpp5();
    }

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer) => PlayRewardAt(answer.Object.Position);

    /// <summary>Any container takes any picture. Whether it is the right one is left to the check.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        var container = answer.Target!.targetObject!;
        AddUniqueDraggedObjectData(new(container, answer.Object, answer.Index));
        // Has to follow the line above, which opens the picture's former container. If a picture
        // goes back into the same container, the reverse order would leave it open although it is
        // full.
        MakeTargetOccupied(container, true);
        Celebrate();
        correctAnsGivenForCurrentChallenge++;
        RecordAnswer(answer);
    }

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.targetObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    private static void MakeTargetOccupied(SceneObject container, bool occupied) =>
        container.Require<Collider>().Enabled = !occupied;

    /// <summary>
    /// Records compare by value, so a newly made AnswerData is found if both container and option
    /// match. Option 2 in container C is right if answerData holds the pair (C, 2).
    /// </summary>
    private bool CompareAnswers(DraggedObjectData placement) =>
        answerData.Contains(new(placement.name, placement.sequenceID));

    private void AddUniqueDraggedObjectData(DraggedObjectData placement)
    {
        TakeOut(placement.optionobj);
        draggedObjectDataList.Add(placement);
    }

    /// <summary>
    /// Opens the container and drops the entry in one step, and returns whether the picture had
    /// been placed at all.
    /// </summary>
    private bool TakeOut(SceneObject picture)
    {
        if (PlacementOf(picture) is not { } placement)
            return false;
        MakeTargetOccupied(placement.name, false);
        return draggedObjectDataList.Remove(placement);
    }

    private void JumpToGreenBtn() =>
        Run(async () =>
        {
            // PoofIn asks again after the cloud has risen. A picture pulled out in those 0.2
            // seconds makes the answer false, and then neither the button nor its prompt appears.
            if (await greenButton.PoofIn(this, stillWanted: () => AreAllPlaced && StaticGameValues.CanClickGameOptions))
                JumpToSpecificTime(greenButtonTime);
        });

    private async Task TakeBack(List<DraggedObjectData> IncorrectAnswerData)
    {
        audioManagerInstance.PlaySfxAudios(false);
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(WrongSoundTime);
        GreenBtnPromptFinished();
        foreach (var placement in IncorrectAnswerData)
        {
            WiggleOption(placement.optionobj);
            WiggleOption(placement.name);
        }
        // The wrong pictures stay in the list and in their containers until the wiggle is over,
        // and go home after that.
        await WaitForSecondAsync(PlayRules.WiggleTime);
        IncorrectAnswerData.ForEach(MoveToinitial);
        wrongSelectedOnce = true;
        // Counts failed checks, not pictures: three misplaced seasons in one check add one.
        if (++wrongAnsGivenCount >= WrongAnswerLimit)
            SkipAfter3WrongAns();
        else
            JumpToSpecificTime(incorrectAnswerTime);
    }

    private void MoveToinitial(DraggedObjectData placement)
    {
        TakeOut(placement.optionobj);
        placement.optionobj.Require<TransformAnimation>().MoveTo(initialPositionObjects[placement.sequenceID]);
    }

    private async Task Accept()
    {
        PlayRewardAt(greenButton.greenButtonGameObject.Position);
        JumpToSpecificTime(Options[1].interactionOptionData.interactionTimeOnTimeline);
        await WaitForSecondAsync(FadeTime);
        Fade(greenButton.greenButtonGameObject, 0, FadeTime);
        // From here on Tap in the interaction manager ignores the pictures and the button.
        challengeCompleted = true;
        CountSuccess();
    }
}
