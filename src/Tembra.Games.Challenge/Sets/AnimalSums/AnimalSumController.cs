namespace Tembra.Games.Challenge.Sets.AnimalSums;

/// <summary>
/// Number tiles fill the boxes of a sum about groups of animals, and a wrong one goes in a poof. After the last
/// challenge, a tap on the host moves the ending on.
/// </summary>
public abstract class AnimalSumController : ChallengeController
{
    private const int LastChallenge = 5;
    private const float Dimmed = 0.3f;
    private const double FadeTime = 0.25;
    private const double VanishTime = 0.2;
    private const double ReturnDelay = 0.3;
    private const double GlideDelay = 0.1;
    private const double ClosingDelay = 0.7;

    public required List<SpriteRenderer> NumberSpriteRenderer;

    public required List<SpriteRenderer> AnswerBoxNumberSpriteRenderer;
    public required Poof poofObject;
    public required double QaroJumpTime;

    private bool hasTouchedHost;

    /// <summary>The box that was filled last.</summary>
    private SceneObject? lastBox;

    /// <summary>The game waits for the tap on the host.</summary>
    public bool StartQaroTouch { get; set; }

    /// <summary>A number has just been put here that belongs in another box of the sum.</summary>
    public SceneObject? MixedUpBox { get; private set; }

    /// <summary>The signs, and then the boxes.</summary>
    protected abstract List<SpriteRenderer> Equation { get; }

    /// <summary>Those of the current challenge.</summary>
    protected abstract SceneObject[] Animals { get; }

    /// <summary>Whether the child may go on while the mistake that was just made is being corrected.</summary>
    protected abstract bool ReopensAfterMistake { get; }

    public void FadeInNumberAndANswerBoxes() => FadeEach(NumberSpriteRenderer.Concat(Equation), 1, FadeTime);

    public void WiggleObject(SceneObject obj) => Wiggles.Shake(obj);

    public void StopWiggleCoroutine()
    {
        foreach (var animal in Animals)
            animal.Require<CountingAid>().ResetRotation();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (DropAnswer(sequenceId, collidingObj) is { IsCorrect: true } answer && IsPlaced(answer))
            CorrectAnsReactionAfterDrag(optionObj, sequenceId);
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        MoveObjToAPositionNew(pos, objToMove, setOppVariable);

    public void MoveObjToAPositionNew(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        Run(async () =>
        {
            await WaitForSecondAsync(GlideDelay);
            base.MoveObjToAPosition(pos, objToMove, setOppVariable);
        });

    public override void PlayHostPrompt()
    {
        if (timeLineControllerInstance.isTimelinePaused && StaticGameValues.CanClickGameOptions)
            base.PlayHostPrompt();
        else if (ChallengeId == StaticGameValues.ChallengeCount && !hasTouchedHost && StartQaroTouch)
        {
            (hasTouchedHost, StartQaroTouch) = (true, false);
            JumpToSpecificTime(QaroJumpTime);
        }
    }

    /// <summary>Gives the box of each group its border and its first picture.</summary>
    protected void StartSum(Sprite[] pictures, Sprite[] borders)
    {
        var groups = pictures.Length;
        for (var box = 0; box < groups; box++)
            (AnswerBoxNumberSpriteRenderer[box].Sprite, Equation[groups + box].Sprite) = (pictures[box], borders[box]);
        foreach (var option in Options)
            Tile(option.interactionObject).AnswerGiven = false;
        Rules.totalCorrectOptionsInEachChallenge = groups + 1;
    }

    /// <summary>Whether a right tile lies in that box already.</summary>
    protected virtual bool IsPlaced(Answer answer) => Tile(answer.Object).AnswerGiven;

    /// <summary>Whether a tile that has filled one box may fill another.</summary>
    protected virtual bool ReusesTiles => false;

    protected override void OnCorrect(Answer answer) => Claim(answer);

    /// <summary>The box is closed to every other tile, and usually every other box to this tile.</summary>
    protected void Claim(Answer answer)
    {
        Tile(answer.Object).AnswerGiven = answer.Target!.isOccupied = true;
        lastBox = answer.Target.targetObject;
        foreach (var option in Options)
        foreach (var box in option.targetObjData.Where(box => box != answer.Target))
            box.isCorrectTarget &= option == answer.Option ? ReusesTiles : box.targetObject != lastBox;
    }

    protected override void FillTarget(Answer answer)
    {
        var number = answer.Target!.spriteObject!.Picture();
        number.Sprite = answer.Object.Picture().Sprite;
        Fade(number, 1, seconds: 0);
    }

    protected override void SettleOption(Answer answer)
    {
        if (HasAllCorrectAnswers)
        {
            StopWiggleCoroutine();
            PlayRewardAt(lastBox!.Position);
        }
        base.SettleOption(answer);
        Tile(answer.Object).HeldState.Active = false;
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            PromptFinished();
            return;
        }
        FadeEach(NumberSpriteRenderer, Dimmed, FadeTime);
        await WaitForSecondAsync(ClosingDelay);
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        MixedUpBox = answer.Option.IsCorrect ? answer.Target?.targetObject : null;
        PlayWrongSound(answer);
        poofObject.PlayAt(answer.Object.Position);
        Fade(answer.Object, 0, VanishTime);
        await WaitForSecondAsync(ReturnDelay);
        Fade(answer.Object, 1, seconds: 0);
        ArriveHome(answer.Object, reopenInput: false);
        await WaitForSecondAsync(WrongDropDelay);
        if (wrongAnsGivenCount >= WrongAnswerLimit)
        {
            await OnThirdMistake();
            return;
        }
        if (ReopensAfterMistake)
            AcceptOptionInput();
        JumpToSpecificTime(
            correctAnsGivenForCurrentChallenge < 1 ? Times.challangeFailedPromptTime : Times.challangeAutoCompleteTime
        );
    }

    protected override void OnLost(int challenge) => StopWiggleCoroutine();

    protected override void OnChallengeEnding(int challenge)
    {
        FadeEach(Equation.Concat(AnswerBoxNumberSpriteRenderer), 0, FadeTime);
        FadeEach(NumberSpriteRenderer, challenge == LastChallenge ? 0 : Dimmed, FadeTime);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        Tile(option).HeldState.Active = false;
        base.ArriveHome(option, reopenInput);
    }

    private static SumTile Tile(SceneObject tile) => tile.Require<SumTile>();
}
