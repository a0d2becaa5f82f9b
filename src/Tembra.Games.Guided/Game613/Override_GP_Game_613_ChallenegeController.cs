/*
 * Runs the three slots of an addition sum as sub-tasks, counted by the inherited
 * correctAnsGivenForCurrentChallenge. A right drop reaches CountCorrectAnswer, and a third mistake
 * AutoCompleteEquation; both go through FillSlot, which writes the digit, raises the count and has
 * SelectSubTask open the next slot. Once all three are filled, the timeline signals
 * ActivateGreenButton, and SubmitGreenButton then jumps to the challenge's correct part. The
 * scene's signals also start the fades and the first sub-task.
 */
using Tembra.Games.Guided.Sets.TileSums;

namespace Tembra.Games.Guided.Game613;

/// <summary>
/// Two groups of animals and their sum fill three slots, one sub-task after the other. In the free challenge the third
/// wrong drop of a sub-task fills its slot.
/// </summary>
public sealed class Override_GP_Game_613_ChallenegeController : TileSumController
{
    public const int SubTasks = 3;
    private const int PartsOfASubTask = 3;

    /// <summary>By sub-task, the only tile that the stepped challenge offers.</summary>
    public static readonly int[] SteppedTiles = [16, 9, 7];

    public required SubmitButton greenButtonSP;

    /// <summary>For each sub-task its label, its slot and, but for the last, a sign.</summary>
    public required SpriteRenderer[] equationSP;

    /// <summary>By sub-task, the tile that the free challenge needs.</summary>
    public required SpriteRenderer[] answerSprite;
    /// <summary>
    /// SteppedTiles and the index given to FadeOutDigitOnGamePlay refer to this order, not to the
    /// numbers: index 7 holds the 25 that completes 16 + 9.
    /// </summary>
    public required NumberTile[] answerDigitsParents;

    // By challenge.
    public required GP_Game_613_Animal[] animals;
    public required GP_Game_613_RepromptMsgTime[] repromptMsgTimes;
    public required double[] correctAnsTime;

    protected override IReadOnlyList<NumberTile> Tiles => answerDigitsParents;
    public override PlayRules PlayRules { get; } = TileSumRules with { GivesUpOnDrops = true };
    /// <summary>
    /// The count starts again with each sub-task, so mistakes at one slot do not carry over to the
    /// next.
    /// </summary>
    protected override bool GivesUp => ChallengeId == FreeChallenge && wrongAnsGivenCount == WrongAnswerLimit;
    protected override bool MistakesEndChallenge => false;
    private int subtaskCounter => correctAnsGivenForCurrentChallenge;
    private GP_Game_613_Animal Animals => animals[ChallengeId - 1];
    private IEnumerable<SpriteRenderer> Slots => Enumerable.Range(0, SubTasks).Select(SlotOf);

    public SpriteRenderer SlotOf(int subTask) => equationSP[subTask * PartsOfASubTask + 1];

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var slot in Slots)
            slot.Sprite = null;
        greenButtonSP.IsLit = false;
        CloseOptions();
    }

    /// <summary>
    /// With all three slots filled the index is 3, the button's prompt. The first challenge has no
    /// times, so this must not be read there.
    /// </summary>
    protected override double PromptTime => repromptMsgTimes[ChallengeId - 1].subChallengeTime[subtaskCounter];

    public void FadeInData()
    {
        FadeInOutEquation(1);
        FadeTiles(1);
        FadeInOutAnimal(1);
    }

    public void FadeOutData()
    {
        greenButtonSP.IsLit = false;
        FadeTiles(Dimmed);
        FadeInOutAnimal(0);
    }

    public void EndGameCall()
    {
        FadeInOutEquation(0);
        FadeTiles(0);
    }

    public void UpdateTask() => SelectSubTask(subtaskCounter);

    public void FadeOutDigitOnGamePlay(int skip) => FadeTiles(Dimmed, skip);

    public void FadeInDigitOnDemoGamePlay() => FadeTiles(1);

    public void DemoAnswerCelebration(SceneObject at)
    {
        FadeTiles(Dimmed);
        PlayRewardAt(at.Position);
    }

    public void PlayCorrectAnsSound() => audioManagerInstance.PlaySfxAudios(true);

    /// <summary>The demonstration is recorded as answered.</summary>
    public void SetChallenege0Data()
    {
        // No FillSlot ran in the demonstration, so the count is set to full here.
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, "1");
        (challengeCompleted, correctAnsGivenForCurrentChallenge) = (true, SubTasks);
    }

    public void ActivateGreenButton()
    {
        // Withdraws the tiles before input is accepted below, which leaves the button to be
        // tapped.
        OfferTiles(_ => false);
        // All are counted.
        foreach (var animal in Animals.spriteRenderers)
            animal.Owner.Require<Collider>().Enabled = false;
        FadeInOutEquation(1);
        FadeTiles(Dimmed);
        greenButtonSP.IsLit = true;
        AcceptOptionInput();
    }

    public void SubmitGreenButton()
    {
        StopPulse();
        StopWiggleCoroutine();
        SetVariablesForSkipTime();
        PlayRewardAt(greenButtonSP.Owner.Position);
        JumpToSpecificTime(correctAnsTime[ChallengeId - 1]);
    }

    public void StopWiggleCoroutine() => Still(Animals.spriteRenderers);

    protected override void OnCreate()
    {
        base.OnCreate();
        greenButtonSP.Tapped = SubmitGreenButton;
        // An unlit button takes no tap, and a lit one still waits until options can be clicked.
        greenButtonSP.When = () => greenButtonSP.IsLit && StaticGameValues.CanClickGameOptions;
    }

    protected override void CountCorrectAnswer(Answer answer) => FillSlot(answer.Object.Picture().Sprite);

    protected override void OnLost(int challenge)
    {
        StopPulse();
        StopWiggleCoroutine();
    }

    /// <summary>The whole sum is seen while it is explained.</summary>
    protected override Task ShowAnswer()
    {
        FadeInOutEquation(1);
        FadeInOutAnimal(1);
        foreach (var (task, slot) in Slots.Index())
            slot.Sprite = (
                ChallengeId == FreeChallenge ? answerSprite[task] : Tiles[SteppedTiles[task]].dragDigit
            ).Sprite;
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => ClearSum();

    protected override Task OnThirdMistake()
    {
        AutoCompleteEquation();
        return Task.CompletedTask;
    }

    private void AutoCompleteEquation()
    {
        // Read before FillSlot, which moves subtaskCounter on; afterwards it would give the next
        // sub-task's tile, or run past the end at the last one.
        var tile = answerSprite[subtaskCounter];
        FillSlot(tile.Sprite);
        JumpToSpecificTime(
            Options
                .First(option => option.interactionObject == tile.Owner)
                .interactionOptionData.interactionTimeOnTimeline
        );
    }

    private void FillSlot(Sprite? number)
    {
        // The old count picks the slot and the new one the next sub-task: filling the last slot
        // writes to slot 2 and then selects 3.
        SlotOf(correctAnsGivenForCurrentChallenge++).Sprite = number;
        UpdateTask();
    }

    /// <summary>Lights the sub-task's animals and its part of the equation, and opens its slot.</summary>
    private void SelectSubTask(int task)
    {
        wrongAnsGivenCount = hostTouchCount = 0;
        StopWiggleCoroutine();
        // At 3 no index matches, so every slot is closed before the return below.
        foreach (var (index, slot) in Slots.Index())
            slot.Owner.Require<Collider>().Enabled = index == task;
        if (task == SubTasks)
            return;
        var (isSum, isStepped) = (task == SubTasks - 1, ChallengeId == SteppedChallenge);
        FadeGroup(Animals.spriteRenderers[..Animals.FirstGroup], isSum || task == 0 ? 1 : Dimmed);
        FadeGroup(Animals.spriteRenderers[Animals.FirstGroup..], isSum || task == 1 ? 1 : Dimmed);
        // Whole division maps parts 0 to 2, 3 to 5 and 6 to 7 to their sub-tasks. At the sum, the
        // free challenge lights the whole equation, the stepped one just the last part.
        foreach (var (index, part) in equationSP.Index())
            Fade(part, index / PartsOfASubTask == task || (isSum && !isStepped) ? 1 : Dimmed, FadeTime);
        if (isStepped)
            FadeTiles(Dimmed, SteppedTiles[task]);
        OfferTiles(tile => !isStepped || tile == SteppedTiles[task]);
    }

    private void ClearSum()
    {
        // The slots are faded separately because FadeOutData leaves the equation alone; its labels
        // and signs stay in view.
        FadeOutData();
        foreach (var slot in Slots)
            Fade(slot, 0, FadeTime);
    }

    private void FadeInOutEquation(float alpha) => Array.ForEach(equationSP, part => Fade(part, alpha, FadeTime));

    private void FadeInOutAnimal(float alpha) => FadeGroup(Animals.spriteRenderers, alpha);
}
