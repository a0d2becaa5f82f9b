namespace Tembra.Games.Challenge.Game343;

/// <summary>The two kinds of one challenge, and how many there are of each.</summary>
public sealed record TargetInfoHolder(Sprite LSprite, Sprite RSprite, int draggedObjLeft, int draggedObjRight);

/// <summary>
/// The child sorts two kinds of things into two groups, where no drop is wrong, and is then asked about them.
/// </summary>
public sealed class Game343_ChallengeOverride : ChallengeController
{
    private const double SortingStep = 0.4;

    public required SceneObject LeftTarget;
    public required SceneObject RightTarget;
    public required SceneObject[] DraggedObj1;
    public required SceneObject[] DraggedObj2;

    // The pictures of each group, in the order in which they fill.
    public required SceneObject[] LeftTargetObj;
    public required SceneObject[] RightTargetObj;

    // By challenge.
    public required double[] QuestionStartTime;
    public required TargetInfoHolder[] TargetList;

    public bool draggedComplete;
    public int LCount;
    public int RCount;

    // An empty group has no kind.
    public override PlayRules PlayRules => PlayRules.Marked;

    protected override bool HasActivity => IsUnderWay && !draggedComplete;
    protected override Action? GoOnWithoutChild => () => Run(GoOnToQuestion);

    private Sprite? LeftKind => LCount > 0 ? LeftTargetObj[0].Picture().Sprite : null;
    private Sprite? RightKind => RCount > 0 ? RightTargetObj[0].Picture().Sprite : null;

    public Sprite? KindIn(SceneObject basket) => basket == LeftTarget ? LeftKind : RightKind;

    public void DraggedObjEnable()
    {
        DraggedObj1On(TargetList[0]);
        DraggedObj2On(TargetList[0]);
    }

    public void OppIntro()
    {
        PauseTimeline();
        WaitForAnswer();
    }

    /// <summary>
    /// A thing joins the group of its kind, or starts one where it is dropped if that side is still free.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        Sort(optionObj, collidingObj);
        ArriveHome(optionObj, reopenInput: true);

        var kinds = TargetList[ChallengeId - 1];
        if (LCount + RCount < kinds.draggedObjLeft + kinds.draggedObjRight)
            return;
        Run(GoOnToQuestion);
    }

    /// <summary>What the child has left hanging is first sorted as she has begun.</summary>
    private async Task GoOnToQuestion()
    {
        SetVariablesBeforeAnswerCheck();
        draggedComplete = true;
        foreach (var fruit in DraggedObj1.Concat(DraggedObj2).Where(fruit => fruit.Active))
        {
            fruit.Require<InteractionManager>().AbandonDrag();
            Sort(fruit, LeftTarget);
            await WaitForSecondAsync(SortingStep);
        }
        JumpToSpecificTime(QuestionStartTime[ChallengeId - 1]);
    }

    private void Sort(SceneObject optionObj, SceneObject? collidingObj)
    {
        var kind = optionObj.Picture().Sprite;
        var goesLeft =
            kind == LeftKind
            || (kind != RightKind && LeftKind is null && (collidingObj == LeftTarget || RightKind is not null));
        MoveObjToTargetObjPosition(goesLeft ? LeftTargetObj[LCount++] : RightTargetObj[RCount++], optionObj);
    }

    public override void UpdateInteractionOptionData()
    {
        (LCount, RCount, draggedComplete) = (0, 0, false);
        base.UpdateInteractionOptionData();
        ManageOptionColliderActivation(false);
        OpenBaskets(false);
        DraggedObj1On(TargetList[ChallengeId - 1]);
        DraggedObj2On(TargetList[ChallengeId - 1]);
    }

    protected override void OnQuestionAsked(int challenge)
    {
        ManageOptionColliderActivation(true);
        OpenBaskets(true);
    }

    protected override void OnFeedbackOver(int challenge)
    {
        HighlightOff();
    }

    protected override void OnMistakeExplained(int challenge) => HighlightOff();

    protected override double PromptTime =>
        draggedComplete ? Times.challangePromptTime : Times.challangeFailedPromptTime;

    protected override void OnWrong(Answer answer) => ShowMark(answer.Option);

    /// <summary>The last baskets stay full for the farewell.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge < TargetList.Length)
            TargetObjOff();
    }

    /// <summary>Those beyond the count are hidden, since a skipped challenge leaves some behind.</summary>
    private static void Show(SceneObject[] things, Sprite kind, int count)
    {
        foreach (var (index, thing) in things.Index())
            (thing.Picture().Sprite, thing.Active) = (kind, index < count);
    }

    private void DraggedObj1On(TargetInfoHolder kinds) => Show(DraggedObj1, kinds.LSprite, kinds.draggedObjLeft);

    private void DraggedObj2On(TargetInfoHolder kinds) => Show(DraggedObj2, kinds.RSprite, kinds.draggedObjRight);

    private void MoveObjToTargetObjPosition(SceneObject ObjPos, SceneObject objToMove)
    {
        audioManagerInstance.PlaySfxAudios(true);
        (ObjPos.Picture().Sprite, ObjPos.Active, objToMove.Active) = (objToMove.Picture().Sprite, true, false);
    }

    /// <summary>A full basket can be tapped, too.</summary>
    private void OpenBaskets(bool open)
    {
        foreach (var basket in (SceneObject[])[LeftTarget, RightTarget])
            basket.Require<Collider>().TakesPointer = open;
    }

    private void HighlightOff() => HideMarks(_ => true);

    private void TargetObjOff()
    {
        foreach (var picture in LeftTargetObj.Concat(RightTargetObj))
            picture.Active = false;
    }
}
