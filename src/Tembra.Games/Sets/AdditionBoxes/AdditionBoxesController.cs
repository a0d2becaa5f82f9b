namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>The child fills the two boxes of a sum with the sizes of two groups, and hands it in.</summary>
public abstract class AdditionBoxesController : GreenButtonController
{
    private const double FadeInTime = 0.35;
    private const double FadeOutTime = 0.5;
    private const double FillTime = 0.8;

    public required AdditionBoard board;

    /// <summary>
    /// Seconds for which both boxes may stay filled before the child is reminded of the green button.
    /// </summary>
    public float timer = 6;

    public NumberBox[] Boxes => field ??= [board.numberL, board.numberR];

    protected static readonly PlayRules AdditionBoxesRules = GreenButtonRules with { JudgesEveryRelease = true };

    public override PlayRules PlayRules => AdditionBoxesRules;

    /// <summary>A child who does nothing is not asked for ever.</summary>
    protected override bool MistakesEndChallenge => false;

    /// <summary>Whether the same number may stand in both boxes.</summary>
    protected virtual bool AllowsDouble => false;

    protected override bool CanSubmit => bothBoxAreOccupied;
    protected override bool IsSolved => !Boxes.Any(IsMistake);

    private bool correctAnsGiven => challengeCompleted && !isChallengeTimeOut;
    private bool bothBoxAreOccupied => board.numberL.IsFilled && board.numberR.IsFilled;

    /// <summary>Only the button is left to press, and its reminder takes the place of prompt and time-out.</summary>
    protected override bool HasActivity => bothBoxAreOccupied && !challengeCompleted;
    protected override double PromptDelay => HasActivity ? timer : base.PromptDelay;

    protected override void PlayIdlePrompt()
    {
        if (HasActivity)
            CallButtonPromp();
        else
            base.PlayIdlePrompt();
    }

    protected override void OnUpdate()
    {
        if (correctAnsGiven)
            greenButton.IsDown = true;
        base.OnUpdate();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        var data = board.buttonsData[challenge - 1];
        ShowGroup(board.buttonsGridL, data.buttonSpritesL, data.leftButtonCount);
        ShowGroup(board.buttonsGridR, data.buttonSpritesR, data.rightButtonCount);
        board.additionAnsDigit.Picture().Sprite = data.total;
        Fade(board.additionAnsDigit, 1, FadeInTime);
        ResetLists();
        greenButton.IsDown = false;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (Array.Find(Boxes, box => box.dashedBoxObj == collidingObj) is not { } box)
        {
            CallNumberPoof(optionObj);
            return;
        }
        var other = box == board.numberL ? board.numberR : board.numberL;
        if (Options[sequenceId].IsCorrect && other.previousNo != sequenceId)
            Celebrate();
        TransformAnimation.Fly(optionObj, box.dashedBoxObj.Position, withScaling: false, _ => Place(sequenceId, box));
    }

    /// <summary>
    /// A number that is let go on a box goes there, and what lay there comes in its place. Elsewhere it is gone.
    /// </summary>
    /// <returns>Whether anything lies in its own box afterwards.</returns>
    public bool Move(NumberBox box)
    {
        var target = Boxes
            .Where(other => box.Owner.Touches(other.dashedBoxObj))
            .MinBy(other => Vector2.Distance(other.dashedBoxObj.Position, box.Owner.Position));
        if (target == box)
            return true;
        var (own, other) = (box.previousNo, target?.previousNo ?? NumberBox.Empty);
        if (target is null)
            board.Poof.PlayAt(box.Owner.Position);
        else
        {
            target.Fill(own, board.numberSprites[own]);
            audioManagerInstance.PlayAudioClip(board.fittingSound);
        }
        if (other == NumberBox.Empty)
            box.Clear();
        else
            box.Fill(other, board.numberSprites[other]);
        return box.IsFilled;
    }

    public void ResetAfterPrompt()
    {
        greenButton.StopPulsing();
        PauseTimeline();
        WaitForAnswer();
    }

    public void WiggleBoxes() => Array.ForEach(Boxes, box => Wiggles.Shake(box.dashedBoxObj));

    public void FadeOutAllData()
    {
        FadeAllOptions(FadeOutTime);
        foreach (
            var thing in (SceneObject[])
                [
                    .. board.buttonsGridL,
                    .. board.buttonsGridR,
                    board.numberL.Owner,
                    board.numberR.Owner,
                    board.additionAnsDigit,
                ]
        )
            Fade(thing, 0, FadeOutTime);
        Array.ForEach(Boxes, box => box.whiteObj.Active = false);
        if (ChallengeId == challengeInfoHolder.Count)
            FadeAtEnd();
    }

    protected override void ClearOptions() => FadeOutAllData();

    protected override void CallCorrectAns()
    {
        Run(PutUnderGroups);
        base.CallCorrectAns();
    }

    /// <summary>Either order is right, but in the end each number stands under what it counts.</summary>
    private async Task PutUnderGroups()
    {
        if (!IsUnderItsGroup(board.numberL))
            await board.numberL.Owner.Picture().ChangePlaces(board.numberR.Owner.Picture());
    }

    protected override void OnLost(int challenge)
    {
        foreach (var box in Boxes.Where(box => box.IsFilled && IsMistake(box)).ToList())
        {
            board.Poof.PlayAt(box.Owner.Position);
            box.Clear();
        }
    }

    /// <summary>The numbers that are missing come up in their boxes.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        var data = board.buttonsData[ChallengeId - 1];
        List<int> missing = [data.leftButtonCount - 1, data.rightButtonCount - 1];
        Array.ForEach(Boxes, box => missing.Remove(box.previousNo));
        foreach (var (box, option) in Boxes.Where(box => !box.IsFilled).ToList().Zip(missing))
        {
            _ = OptionObject(option).Play(Motions.Pulse);
            await WaitForSecondAsync(FillTime);
            box.Fill(option, board.numberSprites[option]);
            audioManagerInstance.PlayAudioClip(board.fittingSound);
        }
        await PutUnderGroups();
    }

    protected override void TakeBackMistakes()
    {
        foreach (var box in Boxes.Where(IsMistake).ToList())
        {
            var option = OptionObject(box.previousNo);
            box.ReturnTo(option, () => Wiggles.Shake(option));
        }
    }

    /// <summary>A wrong number, or one that stands in both boxes and belongs under the other group.</summary>
    private bool IsMistake(NumberBox box) =>
        !Options[box.previousNo].IsCorrect
        || (!AllowsDouble && board.numberL.previousNo == board.numberR.previousNo && !IsUnderItsGroup(box));

    private bool IsUnderItsGroup(NumberBox box)
    {
        var data = board.buttonsData[ChallengeId - 1];
        return box.previousNo + 1 == (box == board.numberL ? data.leftButtonCount : data.rightButtonCount);
    }

    private void CallNumberPoof(SceneObject copy)
    {
        board.Poof.PlayAt(copy.Position);
        ArriveHome(copy, reopenInput: true);
    }

    private void Place(int option, NumberBox box)
    {
        box.Fill(option, board.numberSprites[option]);
        audioManagerInstance.PlayAudioClip(board.fittingSound);
        ArriveHome(OptionObject(option), reopenInput: true);
    }

    private void CallButtonPromp()
    {
        greenButton.StartPulsing();
        JumpToSpecificTime(board.buttonPrompt[ChallengeId - 1]);
    }

    private void ResetLists() => Array.ForEach(Boxes, box => box.Clear());

    private void FadeAtEnd() => Array.ForEach(board.ObjToFadeAtEnd, thing => Fade(thing, 0, FadeOutTime));

    private void ShowGroup(SceneObject[] grid, Sprite picture, int count)
    {
        foreach (var item in grid.Take(count))
        {
            item.Picture().Sprite = picture;
            Fade(item, 1, FadeInTime);
        }
    }
}
