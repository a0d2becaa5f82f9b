/*
 * Controls five block activities, with ChallengeId choosing the path in nearly every method. Drops
 * for the row and the gap are left to the base class, with overrides for judging, placing and
 * refusing. Drops for the groups and the stack only record where the blocks lie, in Opp2Data and
 * Opp4Data, and wake the green button; pressing it calls CheckForCorrectAnswer, which judges the
 * whole arrangement by LiesRightly. OnStart must run before any block is moved, because it stores
 * the homes that later returns depend on.
 */
namespace Tembra.Games.Challenge.Game263;

/// <summary>
/// Five things to do with blocks: a row, two groups, a question about them, a stack and a gap in a pattern.
/// </summary>
public sealed class Game263_ChallengeConOverride : ChallengeController
{
    /// <summary>
    /// Challenge numbers count from one, so ObjectsOf subtracts one to index the challenge list.
    /// </summary>
    public const int Row = 1;
    public const int Groups = 2;
    public const int WhichGroup = 3;
    public const int Stack = 4;
    public const int Gap = 5;
    public const int BlockCount = 6;
    public const string BlueName = "B";

    private const float Dimmed = 0.6f;
    private const double FadeTime = 0.5;
    private const double DropHold = 0.5;

    public required OppInfoHolder OppList;
    public required Opp2Info Opp2Data;
    public required Opp4Info Opp4Data;
    public required SceneObject greenButton;

    /// <summary>The feedback of the third challenge for a right answer, and for a wrong one.</summary>
    public required double interactionTime1;
    public required double interactionTime2;

    /// <summary>The green button has been made to pulse in this challenge.</summary>
    private bool objpulsing;

    /// <summary>
    /// Set when the row refuses a block, and cleared by MoveIncorrectOpt once that block has been
    /// sent home.
    /// </summary>
    private SceneObject? refusedBlock;

    /// <summary>The blocks in the row, or on the stack.</summary>
    public int optDraggedCount => ChallengeId == Stack ? Opp4Data.PlacedObj.Count : OppList.IsPlaced.Count;

    public bool HasPlacedAll =>
        (ChallengeId == Groups ? optLDraggedCount + optRDraggedCount : optDraggedCount) == BlockCount;

    private int optLDraggedCount => Opp2Data.PlacedObj_Left.Count(block => block is not null);

    private int optRDraggedCount => Opp2Data.PlacedObj_Right.Count(block => block is not null);

    /// <summary>
    /// Either kind may go in either box. Three blocks on each side and a single name on the left
    /// are enough, since there are three of each kind and the right box must then hold the other. A
    /// stack must match from the foot up and in full: SequenceEqual also fails on a shorter one.
    /// </summary>
    protected override bool LiesRightly =>
        ChallengeId switch
        {
            Groups => (optLDraggedCount, optRDraggedCount) == (BlockCount / 2, BlockCount / 2)
                && Opp2Data.PlacedObj_Left.OfType<SceneObject>().DistinctBy(block => block.Name).Count() == 1,
            Stack => Opp4Data.PlacedObj.Select(block => block.Name).SequenceEqual(Opp4Data.CompareObj),
            _ => base.LiesRightly,
        };

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            FeedbackDelay = 0.5,
        };

    protected override void OnStart()
    {
        base.OnStart();
        // Read before play, while each block still lies at its home. The list follows the option
        // order, so a block's id is its index here.
        Opp4Data.InitialPos = [.. ObjectsOf(Stack).Select(block => block.Position)];
    }

    /// <summary>Only the next place of the tower is marked, or a child would copy it from its top.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The number of stacked blocks is also the index of the next free level. With none placed
        // the lowest slot shows, and with all six placed no slot does.
        for (var level = 0; level < Opp4Data.TargetObj.Length; level++)
            Opp4Data.TargetObj[level].Picture().Enabled = level == Opp4Data.PlacedObj.Count;
    }

    public int GetObjID(int seqId) => Options[seqId].interactionOptionData.optionId - 1;

    public override void UpdateChallengeData()
    {
        // The flags are settled before the base method runs, so that it works with the answer that
        // fits the child's sorting.
        if (ChallengeId == WhichGroup)
            DecideCorrectOrIncorrectOpt();
        base.UpdateChallengeData();
    }

    public override void UpdateInteractionOptionData()
    {
        objpulsing = false;
        SetVariablesBeforeAnswerCheck();
        // These two challenges are answered without the button, so it goes to its pressed look,
        // stops taking presses and fades away.
        if (ChallengeId is WhichGroup or Gap)
        {
            greenButton.Require<ObjPulse>().StopPulsing();
            (PressedLook(greenButton).Active, greenButton.Require<Collider>().Enabled) = (true, false);
            FadeGreenButton(greenButton, FadeTime, 0);
        }
        base.UpdateInteractionOptionData();
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        // Blocks a second hand-in while this one is being judged, because the button's Release
        // checks the collider. AwaitNextBlock enables it again.
        greenButton.Require<Collider>().Enabled = false;
        if (ChallengeId is Groups or Stack)
            CorrectIncorrectAnswerReaction(LiesRightly);
        else
            base.CheckForCorrectAnswer(itemSeqId);
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // Groups and stacks have no right or wrong single drop, so they bypass the base class's
        // judgement and only record the block.
        if (ChallengeId == Groups)
            DragdropObjectToMultipleTarget(optionObj, collidingObj, sequenceId);
        else if (ChallengeId == Stack)
            DragDropObjectToMatchPattern(optionObj, collidingObj, sequenceId);
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        // Undoes the dimming that PlayFeedback applied, so the blue blocks are fully visible for
        // the next try.
        if (ChallengeId == WhichGroup)
            fadeInBlueBlocks();
    }

    public Game263_InteractionOverride? GetTopObjectFromStack()
    {
        // Null on an empty stack, which is what ends the loop in
        // MoveObjToInitialPosAfterIncorrect.
        if (Opp4Data.PlacedObj is not [.., var top])
            return null;
        Opp4Data.PlacedObj.Remove(top);
        // A stacked block does not take the pointer itself; off the stack it must be reachable
        // again.
        top.Require<Collider>().TakesPointer = true;
        return top.Require<Game263_InteractionOverride>();
    }

    public void moveObjectToItsSpecifiedPos(SceneObject block, int sequenceId) =>
        MoveObjToAPosition(
            effectManagerInstance.initialObjPos = Opp4Data.InitialPos[GetObjID(sequenceId)],
            block,
            true
        );

    /// <summary>
    /// Shows the button dimmed and not pressed. Its collider is left alone, so it still cannot be
    /// used until AwaitNextBlock wakes it.
    /// </summary>
    public void fadeInGreenButton(SceneObject Button) =>
        (Button.Picture().Alpha, PressedLook(Button).Active) = (Dimmed, false);

    public void MoveIncorrectOpt()
    {
        // Does nothing when no refused block is waiting. Input reopens with the return only if the
        // rules allow clicks during the prompt.
        if (refusedBlock is { } refused)
            SendHome(refused, Rules.canClickDuringWrongAnswerPrompt);
        refusedBlock = null;
    }

    /// <summary>The gap's block has one target, and a drop on anything else is a wrong drop on that.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        if (ChallengeId != Gap)
            return base.DropAnswer(index, zone);
        var target = Options[index].targetObjData[0];
        return new(ChallengeId, index, Options[index], zone == target.targetObject, target);
    }

    protected override void PlaceOption(Answer answer)
    {
        if (ChallengeId != Row)
        {
            TransformAnimation.Fly(answer.Object, answer.Target!.targetObject!.Position, false, _ => Land(answer));
            return;
        }
        // FillRow enters the block and gives its slot. The timeline is then held, and either the
        // feedback plays if the row is complete or the next block may be dragged.
        this.SetDown(answer.Object, FillRow(answer.Index));
        timeLineControllerInstance.Pause();
        if (challengeCompleted)
            JumpToSpecificTime(FeedbackTime(answer));
        else
            AcceptOptionInput();
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        if (ChallengeId != Row)
        {
            await base.RefuseDrop(answer);
            return;
        }
        timeLineControllerInstance.Pause();
        // The wrong block rests on the next free slot while it is explained: with one block
        // placed, that is index 1. It is not entered in IsPlaced, so the slot stays free.
        this.SetDown(refusedBlock = answer.Object, OppList.TargetObjOppWise[optDraggedCount].Position);
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        JumpToSpecificTime(WrongDropTime(answer));
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, DropHold);

    protected override Task PlayFeedback(Answer answer)
    {
        if (ChallengeId == WhichGroup)
        {
            // Only the yellow blocks keep their full strength while the chosen box is marked.
            fadeOutBlueBlocks(Dimmed);
            ShowMark(answer.Option, answer.IsCorrect);
        }
        return base.PlayFeedback(answer);
    }

    protected override double FeedbackTime(Answer answer) =>
        ChallengeId != WhichGroup ? base.FeedbackTime(answer)
        : answer.IsCorrect ? interactionTime1
        : interactionTime2;

    protected override void OnLost(int challenge) => this.EmptyHands();

    /// <summary>Where all the blocks make up the answer, none of them is a mistake.</summary>
    protected override void ClearMistakes()
    {
        if (ChallengeId is not (Groups or Stack))
            base.ClearMistakes();
    }

    protected override void ClearOptions()
    {
        // In the other challenges the blocks stay where they were put; the sorted ones are needed
        // for the question that follows.
        if (ChallengeId is WhichGroup or Gap)
            base.ClearOptions();
    }

    /// <summary>Lays the blocks out as they should be.</summary>
    protected override Task ShowAnswer()
    {
        // Blocks already in the row are skipped, so FillRow uses only the slots still free. For
        // the groups, Enter first takes a block out of both boxes, so at most five others remain
        // and one of six places is free. In the tower, the id is the level.
        foreach (var (index, option) in Options.Index())
        {
            var (block, id) = (option.interactionObject, GetObjID(index));
            if (ChallengeId == Row && option.IsCorrect && !OppList.IsPlaced.Contains(id))
                block.Position = FillRow(index);
            else if (ChallengeId == Groups)
                block.Position = Opp2Data.Enter(block, left: block.Name != BlueName);
            else if (ChallengeId == Stack)
                block.Position = StackPlace(block, id);
        }
        return ChallengeId is WhichGroup or Gap ? base.ShowAnswer() : Task.CompletedTask;
    }

    private static SceneObject PressedLook(SceneObject button) => button.Part(HandInOption.Pressed.Name);

    private void DecideCorrectOrIncorrectOpt()
    {
        // The groups were accepted only with one kind on the left, so any block there tells which
        // kind it is. If it is not blue, option 0, the left box, becomes the right answer. With an
        // empty left box the flags stay as they are.
        if (Opp2Data.PlacedObj_Left.LastOrDefault(block => block is not null) is not { } last)
            return;
        Options[0].interactionOptionData.isCorrect = last.Name != BlueName;
        Options[1].interactionOptionData.isCorrect = last.Name == BlueName;
    }

    /// <summary>The green button's answer, for which the challenge's first option stands.</summary>
    private void CorrectIncorrectAnswerReaction(bool tempIsCorr)
    {
        var answer = TapAnswer(0, tempIsCorr);
        SetVariablesBeforeAnswerCheck();
        audioManagerInstance.PlaySfxAudios(tempIsCorr);
        RecordAnswer(answer);
        if (tempIsCorr)
        {
            CountCorrectAnswer(answer);
            JumpToSpecificTime(FeedbackTime(answer));
            return;
        }
        // Remembered so that AwaitNextBlock no longer lets the button pulse, and so that in the
        // groups a single move is enough to wake it.
        wrongSelectedOnce = true;
        // A wrong tower is taken down and built anew, while wrongly sorted blocks stay in their
        // boxes to be moved one by one.
        if (ChallengeId == Stack)
            MoveObjToInitialPosAfterIncorrect();
        (greenButton.Picture().Alpha, objpulsing) = (Dimmed, false);
        JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
    }

    private void DragdropObjectToMultipleTarget(SceneObject block, SceneObject? hit, int sequenceId)
    {
        // Index 0 is the left box and 1 the right. A negative index means the block was let go
        // outside both, and it is sent home.
        int group = Options[sequenceId].IndexOfTarget(hit);
        if (group < 0)
            SendHome(block, reopenInput: true);
        else
            this.SetDown(block, Opp2Data.Enter(block, left: group == 0));
        AwaitNextBlock(wakesButton: HasPlacedAll || wrongSelectedOnce);
    }

    private void DragDropObjectToMatchPattern(SceneObject block, SceneObject? hit, int sequenceId)
    {
        if (Options[sequenceId].IndexOfTarget(hit) < 0)
            moveObjectToItsSpecifiedPos(block, sequenceId);
        else
        {
            // The place is taken before the block is added, because the count must still be that
            // of the blocks below: with two stacked, the third goes to level 2.
            this.SetDown(block, StackPlace(block, optDraggedCount));
            Opp4Data.PlacedObj.Add(block);
            // From now on a finger reaches it through the stack.
            block.Require<Collider>().TakesPointer = false;
        }
        AwaitNextBlock(wakesButton: HasPlacedAll);
    }

    private void MoveObjToInitialPosAfterIncorrect()
    {
        // Takes blocks off from the top until none is left, and puts each back at the home that
        // its id points to.
        while (GetTopObjectFromStack() is { } block)
            block.Owner.Position = Opp4Data.InitialPos[block.id];
    }

    /// <summary>
    /// Ends every drop in the groups and the stack: holds the timeline and reopens input, then
    /// makes the button usable if asked. Pulsing starts once per challenge at most, and not after a
    /// mistake.
    /// </summary>
    private void AwaitNextBlock(bool wakesButton)
    {
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        if (!wakesButton)
            return;
        (greenButton.Picture().Alpha, greenButton.Require<Collider>().Enabled) = (1, true);
        if (objpulsing || wrongSelectedOnce)
            return;
        greenButton.Require<ObjPulse>().StartPulsing();
        objpulsing = true;
    }

    /// <summary>Takes the next slot of the row for an option, which cannot be dragged again.</summary>
    private Vector2 FillRow(int index)
    {
        // The id is added first, so the count includes this block: the first one makes it 1 and
        // gets slot 0.
        OppList.IsPlaced.Add(GetObjID(index));
        OptionObject(index).Require<Collider>().Enabled = false;
        return OppList.TargetObjOppWise[optDraggedCount - 1].Position;
    }

    private Vector2 StackPlace(SceneObject block, int level)
    {
        // The block takes over its slot's drawing order, so a higher block is drawn over the one
        // below it.
        block.Require<SortingGroup>().Order = Opp4Data.TargetObj[level].Picture().Order;
        return Opp4Data.TargetObj[level].Position;
    }

    private void FadeGreenButton(SceneObject button, double seconds, float alpha) => Fade(button, alpha, seconds);

    /// <summary>
    /// The alpha is the value to end at, so fadeInBlueBlocks passes 1 to bring the blocks back.
    /// They are found among the options of the groups challenge, whatever the current one is.
    /// </summary>
    private void fadeOutBlueBlocks(float alpha) =>
        FadeEach(ObjectsOf(Groups).Where(block => block.Name == BlueName), alpha, FadeTime);

    private void fadeInBlueBlocks() => fadeOutBlueBlocks(1);

    private IEnumerable<SceneObject> ObjectsOf(int challenge) =>
        challengeInfoHolder[challenge - 1].optionInfoHolder.Select(option => option.interactionObject);
}
