namespace Tembra.Games.Challenge.Game564;

/// <summary>
/// Objects are dropped on two children, and the green button hands the sharing in. A wrong one starts over.
/// </summary>
public sealed class Override_Game_564_ChallengeController : HandInController
{
    public const int BunchesChallenge = 2;
    public const int WearingChallenge = 3;

    private const int LastChallenge = 5;
    private const float Dimmed = 0.5f;
    private const double FlashTime = 0.2;
    private const double SmileTime = 0.5;

    public required SharingChildren children;
    public required FigureMaterial AvatarSprites;

    /// <summary>By challenge. The green button is each challenge's last option, and has no entry.</summary>
    public required BoolCarrier[] boolCarrier;
    public required SceneObject greenButton;

    private readonly int[] objEachChildrenHave = new int[2];
    private Vector2[] initialPosin = [];
    private Routine? waking;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            TimesOut = false,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
            RefreshesOptionsAfterCorrect = false,
        };

    private BoolCarrier Carrier => boolCarrier[ChallengeId - 1];
    private bool correctCheck => Carrier.isRight.All(isRight => isRight);
    private IEnumerable<SceneObject> Objects => Options.SkipLast(1).Select(option => option.interactionObject);

    /// <summary>Nothing is left to give: the sharing can only be handed in.</summary>
    public bool HasGivenAll => objEachChildrenHave.Sum() == Carrier.isRight.Length;

    public bool HasGivenSome => objEachChildrenHave.Sum() > 0;

    public static bool SharesEqually(int challenge) => challenge is 1 or 4;

    public void ChildHandUp() => children.RaiseHands(ChallengeId);

    public void ChildHandDown() => children.LowerHands(ChallengeId);

    public void ChildSmile() => children.ChildAnimationPlay(SharingChildren.Smile(ChallengeId));

    public void FadeAvatar(bool fadeout) => FigureMaterial.Fade(this, fadeout, AvatarSprites);

    public void FadeInAllOptions() =>
        FadeEach(ChallengeId == BunchesChallenge ? Objects.SelectMany(bunch => bunch.Children) : Objects, 1);

    public void EndGameAnimationPlay() => FadeOutGreenButton();

    public void FadeInGreenButton() =>
        waking = Run(async () =>
        {
            Fade(greenButton, 1);
            await WaitForSecondAsync(FadeSpeed);
            greenButton.Require<Collider>().Enabled = !challengeCompleted;
        });

    public void FadeOutGreenButton() => PutAwayGreenButton(Dimmed);

    public void GreenButtonEffect() =>
        Run(async () =>
        {
            greenButton.Part(Controls.GreenButtonPressed.Name).Active = true;
            await WaitForSecondAsync(FlashTime);
            greenButton.Part(Controls.GreenButtonPressed.Name).Active = false;
        });

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        if (answer.Target is not { } child)
        {
            SendHome(optionObj, reopenInput: true);
            return;
        }
        Carrier.isRight[sequenceId] = answer.IsCorrect;
        objEachChildrenHave[answer.Option.IndexOfTarget(collidingObj)]++;
        children.RaiseHands(ChallengeId, collidingObj);
        ScaleAnswers(optionObj, Carrier.finalScale[sequenceId]);
        optionObj.Require<Collider>().Enabled = false;
        PauseTimeline();
        TransformAnimation.Fly(
            optionObj,
            child.spriteObject!.Position,
            withScaling: false,
            placed =>
            {
                effectManagerInstance.ResetLayerOfOption(placed);
                ResetVerablesAfterDragDrop();
            }
        );
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            foreach (var thing in Objects)
                thing.Require<InteractionManager>().AbandonDrag();
            if (IsCorrectTap(itemSeqId))
            {
                InternalObjActivate();
                FadeOutGreenButton();
                ChildSmile();
                await WaitForSecondAsync(SmileTime);
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void OnQuestionAsked(int challenge) => greenButton.Require<ObjPulse>().StopPulsing();

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        if (greenButton.Require<Collider>().Enabled)
            greenButton.Require<ObjPulse>().StartPulsing();
    }

    protected override void OnMistakeExplained(int challenge) => ManageOptionColliderActivation(true);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        PutAwayGreenButton(0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        initialPosin = [.. Objects.Select(thing => thing.LocalPosition)];
        Array.Clear(objEachChildrenHave);
    }

    protected override bool IsSolved =>
        SharesEqually(ChallengeId)
            ? objEachChildrenHave is [> 0 and var first, var second] && first == second
            : correctCheck;

    protected override void OnCorrect(Answer answer) => PlayRewardAt(greenButton.Position);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer)
    {
        if (ChallengeId is not (WearingChallenge or LastChallenge))
            ChildHandDown();
        ResetAllObjPositions();
        ResetBoolCarrier();
    }

    protected override void ReactToWrongAnswer() { }

    protected override double UnsolvedTime => Options[ansId].targetObjData[0].targetObjIntTime;

    /// <summary>Both children get what they should have.</summary>
    protected override async Task ShowAnswer()
    {
        FadeOutGreenButton();
        children.RaiseHands(ChallengeId);
        foreach (var (thing, scale) in Options.SkipLast(1).Zip(Carrier.finalScale))
        {
            var place = thing.targetObjData.First(child => child.isCorrectTarget).spriteObject!;
            MoveAnswer(thing.interactionObject, place.LocalPosition);
            ScaleAnswers(thing.interactionObject, scale);
        }
        await WaitForSecondAsync(FadeSpeed);
        InternalObjActivate();
        ChildSmile();
    }

    /// <summary>
    /// The friends keep their last toys. The first option lists everything that belongs to its challenge.
    /// </summary>
    protected override void FadeCorrectOptions()
    {
        if (ChallengeId != LastChallenge)
            FadeEach(Options[0].FadingSprites(), 0);
    }

    protected override void OnChallengeEnding(int challenge) => ChildHandDown();

    private void InternalObjActivate()
    {
        foreach (var (thing, shown) in Objects.Zip(Carrier.targetObj))
            (thing.Active, shown.Active) = (false, true);
        if (ChallengeId != BunchesChallenge)
            return;
        foreach (var option in Options.SkipLast(1))
        {
            FadeEach(option.interactionObject.Children, 0, seconds: 0);
            var landed = option.targetObjData.First(child => child.isCorrectTarget).spriteObject!;
            landed.Active = true;
            FadeEach(landed.Children, 1, seconds: 0);
        }
    }

    private void ResetAllObjPositions()
    {
        foreach (var (thing, home) in Objects.Zip(initialPosin))
        {
            MoveAnswer(thing, home);
            ScaleAnswers(thing, Vector2.One);
        }
        Array.Clear(objEachChildrenHave);
    }

    private void ResetBoolCarrier() => Array.Clear(Carrier.isRight);

    private void ScaleAnswers(SceneObject thing, Vector2 scale) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(thing, FadeSpeed, scale.X, scale.Y));

    private void MoveAnswer(SceneObject thing, Vector2 position) =>
        StartRoutine(() =>
            VisualEffetManager.Blend(
                thing,
                FadeSpeed,
                part => thing.LocalPosition = Vector2.Lerp(thing.LocalPosition, position, part)
            )
        );

    private void PutAwayGreenButton(float alpha)
    {
        waking?.Stop();
        Fade(greenButton, alpha);
        greenButton.Require<Collider>().Enabled = false;
    }
}
