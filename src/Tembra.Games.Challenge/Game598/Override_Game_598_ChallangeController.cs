namespace Tembra.Games.Challenge.Game598;

/// <summary>
/// Number tiles fill the four boxes of a sum. A wrong one goes in a poof, and the third ends the challenge. After the
/// last, a tap on the host moves the ending on.
/// </summary>
public sealed class Override_Game_598_ChallangeController : ChallengeController
{
    public const int Groups = 3;

    private const int LastChallenge = 5;
    private const float Dimmed = 0.3f;
    private const double FadeTime = 0.25;
    private const double VanishTime = 0.2;
    private const double ReturnDelay = 0.3;
    private const double GlideDelay = 0.1;
    private const double ClosingDelay = 0.7;

    public required FigureMaterial Game_598_Material;
    public required List<SpriteRenderer> NumberSpriteRenderer;

    /// <summary>The three signs, and then the boxes.</summary>
    public required List<SpriteRenderer> AnswerBoxSpriteRenderer;
    public required List<SpriteRenderer> AnswerBoxNumberSpriteRenderer;

    /// <summary>By challenge.</summary>
    public required List<CalculationBox> calculationBox;
    public required Poof poofObject;
    public required double QaroJumpTime;

    private bool touchHostOnce;

    /// <summary>The place, among its tile's targets, of the box that was filled last.</summary>
    private int targetObjectIndex = -1;

    /// <summary>The game waits for the tap on the host.</summary>
    public bool StartQaroTouch { get; set; }

    public void FadeInNumberAndANswerBoxes() =>
        FadeEach(NumberSpriteRenderer.Concat(AnswerBoxSpriteRenderer), 1, FadeTime);

    public void FadeOutNumberAndAnswerBoxes()
    {
        FadeEach(AnswerBoxSpriteRenderer.Concat(AnswerBoxNumberSpriteRenderer), 0, FadeTime);
        if (ChallengeId == LastChallenge)
            FadeEach(NumberSpriteRenderer, 0, FadeTime);
    }

    public void WiggleObject(SceneObject obj) => Wiggles.Shake(obj);

    public void HandGestureRequiredbool(bool handGestureRequired) =>
        Owner.Require<CharacterAnimator>().IsHandGestureRequired = handGestureRequired;

    public void HandGestureTurnOff() => HandGestureRequiredbool(false);

    public void FadeAvatarAndHost(bool fadeout) => FigureMaterial.Fade(this, fadeout, Game_598_Material);

    public void StopWiggleCoroutine()
    {
        foreach (var animal in calculationBox[ChallengeId - 1].animals)
            animal.Require<Game_598_AnimalInteraction>().ResetRotation();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (Tile(optionObj).AnswerGiven && DropAnswer(sequenceId, collidingObj).IsCorrect)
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
        else if (ChallengeId == StaticGameValues.ChallengeCount && !touchHostOnce && StartQaroTouch)
        {
            (touchHostOnce, StartQaroTouch) = (true, false);
            StaticGameValues.StampTouch();
            JumpToSpecificTime(QaroJumpTime);
        }
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        HandGestureRequiredbool(true);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        var sum = calculationBox[challenge - 1];
        for (var box = 0; box < Groups; box++)
        {
            AnswerBoxNumberSpriteRenderer[box].Sprite = sum.equationboxSprites[box];
            AnswerBoxSpriteRenderer[Groups + box].Sprite = sum.ansBoxBorderSprite[box];
        }
        foreach (var option in Options)
            Tile(option.interactionObject).AnswerGiven = false;
        (targetObjectIndex, Rules.totalCorrectOptionsInEachChallenge) = (-1, Groups + 1);
    }

    /// <summary>The box is closed to every other tile, and every other box to this tile.</summary>
    protected override void OnCorrect(Answer answer)
    {
        Tile(answer.Object).AnswerGiven = true;
        targetObjectIndex = answer.Option.IndexOfTarget(answer.Target!.targetObject);
        foreach (var option in Options)
        foreach (var box in option.targetObjData.Where(box => box != answer.Target))
            box.isCorrectTarget &= option != answer.Option && box.targetObject != answer.Target.targetObject;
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
            PlayRewardAt(answer.Option.targetObjData[targetObjectIndex].targetObject!.Position);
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
        PlayWrongSound(answer);
        poofObject.PlayAt(answer.Object.Position);
        Fade(answer.Object, 0, VanishTime);
        await WaitForSecondAsync(ReturnDelay);
        Fade(answer.Object, 1, seconds: 0);
        ArriveHome(answer.Object, reopenInput: false);
        await WaitForSecondAsync(WrongDropDelay);
        if (wrongAnsGivenCount < WrongAnswerLimit)
        {
            StaticGameValues.CanClickGameOptions = wrongAnsGivenCount == WrongAnswerLimit - 1;
            JumpToSpecificTime(
                correctAnsGivenForCurrentChallenge < 1
                    ? Times.challangeFailedPromptTime
                    : Times.challangeAutoCompleteTime
            );
            return;
        }
        isChallengeTimeOut = true;
        RecordNoAnswer();
        StopWiggleCoroutine();
        FadeEach(NumberSpriteRenderer, Dimmed, FadeTime);
        JumpToSpecificTime(Times.challangeSkiptTime);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        Tile(option).HeldState.Active = false;
        base.ArriveHome(option, reopenInput);
    }

    private static Override_Game_598_InteractionManager Tile(SceneObject tile) =>
        tile.Require<Override_Game_598_InteractionManager>();
}
