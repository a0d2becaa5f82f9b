namespace Tembra.Games.Guided.Sets.ThreeStages;

public enum GameCatagoryType
{
    DragDrop,
    OptionSelection,
}

/// <summary>Where the sections of one challenge's stages start.</summary>
/// <param name="OppPromptInactivityJumpTimings">By stage: its prompt.</param>
/// <param name="OppPromptCorrectJumpTimings">By stage: what plays once it is done.</param>
public sealed record StageJumps(
    IReadOnlyList<double> OppPromptInactivityJumpTimings,
    IReadOnlyList<double> OppPromptCorrectJumpTimings
);

/// <summary>
/// Every challenge has three stages, tapped at first and then dragged. Three wrong answers skip only their own stage.
/// </summary>
public abstract class ThreeStageController : GuidedController
{
    public const int Stages = 3;

    /// <summary>The stages of this challenge that were skipped.</summary>
    public int skipCount;

    /// <summary>Where the child has pulled what she was only to choose, if the next stage asks for just that.</summary>
    private SceneObject? broughtTo;

    /// <summary>How many stages are done, by an answer or by a skip.</summary>
    public int StageCount => correctAnsGivenForCurrentChallenge + skipCount;
    public GameCatagoryType GameType =>
        StageCount < TappedStages ? GameCatagoryType.OptionSelection : GameCatagoryType.DragDrop;
    public override bool HasAllCorrectAnswers => StageCount >= Stages;
    protected override bool LiesRightly => HasAllCorrectAnswers;

    protected abstract int TappedStages { get; }
    protected abstract StageJumps Jumps { get; }
    protected static readonly PlayRules ThreeStageRules = PlayRules.GuidedDrag with
    {
        Mouths = Mouths.FirstAtEnd,
        ThirdWrongAnswer = GiveUpRule.TimedOut with { MarksTimeOut = false },
        GivesUpOnDrops = true,
        RefreshesOptionsAfterCorrect = false,
        RefreshesOptionsAtEnd = false,
    };

    public override PlayRules PlayRules => ThreeStageRules;

    protected override double PromptTime => Jumps.OppPromptInactivityJumpTimings[StageCount];

    protected override Task OnThirdMistake() => SkipStage(PlayRules.ThirdWrongAnswer!.Value);

    protected override void TimeOut() => Run(() => SkipStage(GiveUpRule.TimedOut));

    /// <summary>
    /// The game does the current stage for the child, who then goes on. Only the last one ends the challenge.
    /// </summary>
    private async Task SkipStage(GiveUpRule rule)
    {
        // A reminder that is still playing must not end in the middle of this.
        timeLineControllerInstance.Pause();
        SetVariablesBeforeAnswerCheck();
        if (GameType == GameCatagoryType.DragDrop)
            await PlaceRightOption();
        skipCount++;
        if (HasAllCorrectAnswers)
        {
            await GiveUp(rule with { CountsSuccess = true });
            return;
        }
        Score(rule);
        BeginStage();
        PlayStageDone();
    }

    private async Task PlaceRightOption()
    {
        var (index, option) = Options.Index().First(entry => entry.Item.IsCorrect);
        var answer = new Answer(ChallengeId, index, option, IsCorrect: true, option.targetObjData[0]);
        var isPlaced = false;
        Carry(
            answer,
            () =>
            {
                FillTarget(answer);
                SettleOption(answer);
                isPlaced = true;
            }
        );
        await Wait.Until(() => isPlaced);
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        broughtTo =
            Pointer.WentUp && !Pointer.IsTap && StageCount == TappedStages - 1
                ? Array
                    .Find(
                        Options[itemSeqId].targetObjData,
                        target =>
                            target.isCorrectTarget
                            && target.targetObject!.Require<Collider>().Contains(Pointer.Position)
                    )
                    ?.targetObject
                : null;
        base.CheckForCorrectAnswer(itemSeqId);
    }

    protected override void Demonstrate(int option) => CheckForCorrectAnswer(option);

    protected override void OnChallengeStarting(int challenge)
    {
        skipCount = 0;
        SetKeyboardMode();
    }

    /// <summary>A stage is done, and the next one is made ready.</summary>
    protected virtual void BeginStage()
    {
        wrongAnsGivenCount = 0;
        SetKeyboardMode();
    }

    protected void MoveCorrectMarkTo(int index)
    {
        foreach (var (place, option) in Options.Index())
            option.interactionOptionData.isCorrect = place == index;
    }

    protected override Task FollowUp(Answer answer)
    {
        if (!IsDemonstrating)
            return base.FollowUp(answer);

        BeginStage();
        return Task.CompletedTask;
    }

    protected override void PlaceOption(Answer answer) => Carry(answer, () => Land(answer));

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            return base.PlayFeedback(answer);

        BeginStage();
        if (broughtTo is { } place)
        {
            broughtTo = null;
            CheckForDDCorrectAnswer(answer.Object, place, answer.Index);
        }
        else
            PlayStageDone();
        return Task.CompletedTask;
    }

    protected virtual void PlayStageDone() => JumpToSpecificTime(Jumps.OppPromptCorrectJumpTimings[StageCount - 1]);

    private static void Carry(Answer answer, Action arrived) =>
        TransformAnimation.Fly(
            answer.Object,
            (answer.Target!.spriteObject ?? answer.Target.targetObject!).Position,
            withScaling: false,
            _ => arrived()
        );

    private void SetKeyboardMode()
    {
        foreach (var option in Options)
            option.interactionObject.Tag =
                GameType == GameCatagoryType.DragDrop ? FocusTags.GameOptionsDD : FocusTags.GameOptionsOS;
    }
}
