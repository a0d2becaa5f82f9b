/*
 * Runs a board of four slots that take number tiles: three for boxes of fruit and one for their
 * sum. A slot's sprite is the only record of whether it is filled, so the count is read from the
 * slots on demand. Drops reach FillTarget, numbers carried away reach RemoveDummyObject, and
 * OnUpdate then notices a full or no longer full board and switches the green button. In the
 * stepped challenge every fill also runs ChallengeWeDoo, which opens the next slot and tile.
 * Pressing the button moves the timeline on.
 */
using Tembra.Games.Guided.Sets.TileSums;

namespace Tembra.Games.Guided.Game598;

/// <summary>Three boxes of fruit and their sum fill four slots.</summary>
public sealed class Override_GP_Game_598_ChallangeController : TileSumController
{
    /// <summary>
    /// A timeline position that PromptAfterWrongAnswer jumps to, whereas the green button's time is
    /// handed out by FeedbackTime.
    /// </summary>
    public const double WrongAnswerPromptTime = 309.83;
    public const double GreenButtonPromptTime = 336.33;

    /// <summary>By slot, the tile that is placed in the demonstration, and in the stepped challenge.</summary>
    public static readonly int[] DemoTiles = [6, 4, 5, 15],
        SteppedTiles = [8, 3, 7, 18];

    public required SubmitButton gpGame598greenButton;

    /// <summary>Each box of fruit, followed by its sign.</summary>
    public required SpriteRenderer[] equationSpriteRenderers;
    /// <summary>
    /// Three boxes, then the sum. DemoTiles and SteppedTiles have one entry per slot in this order,
    /// the last being the sum of the others, as in 8 + 3 + 7 = 18.
    /// </summary>
    public required SpriteRenderer[] answerSpriteRenderers;
    /// <summary>
    /// The order matters: DemoTiles, SteppedTiles and localSeqId are positions in this array.
    /// </summary>
    public required Digit_GP_Game_598[] gpGame598Digits;

    /// <summary>What an empty slot shows.</summary>
    public required Sprite nullSprite;

    // By challenge.
    public required GP_Game_598_Fruit[] fruits;
    /// <summary>
    /// Within a challenge the times go by the number of slots filled from the left, so four slots
    /// can ask for entries 0 to 4.
    /// </summary>
    public required RePromptTime[] rePromptTime;
    public required double[] greenButtonPressTimeOnTimeLine;

    /// <summary>The tile that was picked up last.</summary>
    public int localSeqId;

    /// <summary>
    /// Set by ChallengeWeDoo, so it is null until the stepped challenge has begun.
    /// </summary>
    private SceneObject? correctPulseOption;
    /// <summary>
    /// The state last applied to the button. HandleGreenButton compares the board with it to act on
    /// changes alone.
    /// </summary>
    private bool greenButtonActivated;

    protected override IReadOnlyList<NumberTile> Tiles => gpGame598Digits;
    public override PlayRules PlayRules { get; } =
        TileSumRules with
        {
            GivesUpOnDrops = true,
            ThirdWrongAnswer = new(),
        };
    private int challengeID => ChallengeId - 1;
    /// <summary>
    /// Stops at a gap: with slots 0 and 2 filled this yields one slot, while FilledSlots counts
    /// two.
    /// </summary>
    private IEnumerable<SpriteRenderer> SlotsToTheFirstEmpty =>
        answerSpriteRenderers.TakeWhile(slot => slot.Sprite != nullSprite);
    private int FilledSlots => answerSpriteRenderers.Count(slot => slot.Sprite != nullSprite);

    /// <summary>
    /// The slots must be emptied before ChallengeWeDoo, which takes its step from the number of
    /// filled ones, and the options closed before it offers its tile.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        CloseOptions();
        foreach (var slot in answerSpriteRenderers)
            slot.Sprite = nullSprite;
        FadeAllFruits(1);
        FadeInOutAnswerSprite(1);
        FadeInOutEquationsSprite(1);
        OpenSlots(_ => challenge == FreeChallenge);
        if (challenge == SteppedChallenge)
            ChallengeWeDoo();
    }

    public override void QuestionFinished()
    {
        if (greenButtonActivated)
            StartPulse(gpGame598greenButton.Owner);
        else if (
            ChallengeId == SteppedChallenge
            && correctPulseOption is not null
            && gpGame598Digits[localSeqId].isBeingDrag
        )
            StartPulse(correctPulseOption);
        base.QuestionFinished();
    }

    protected override double PromptTime => rePromptTime[challengeID].promptTime[SlotsToTheFirstEmpty.Count()];

    public void DemoPlayFadeIn() => FadeTiles(1);

    public void Challange3FadeInDigit() => FadeTiles(1);

    /// <summary>
    /// With all four slots filled there is no next tile, and the index would run past DemoTiles.
    /// </summary>
    public void BeginDigitDragDemoChallenge()
    {
        if (FilledSlots < DemoTiles.Length)
            FadeTiles(Dimmed, DemoTiles[FilledSlots]);
    }

    /// <summary>
    /// Fills from the left, one slot per call: the first call puts tile 6 into slot 0. It needs an
    /// empty slot, as a call on a full board would index past the array.
    /// </summary>
    public void DemoAnswerPlay()
    {
        answerSpriteRenderers[FilledSlots].Sprite = Tiles[DemoTiles[FilledSlots]].dragDigit.Sprite;
        FadeTiles(1);
        // FilledSlots is counted afresh here and includes the number just placed, so the fourth
        // call lights the button.
        gpGame598greenButton.IsLit = FilledSlots == DemoTiles.Length;
    }

    /// <summary>
    /// Marking the challenge completed also makes HandleGreenButton treat the board as no longer
    /// full, which puts the button out at the next update.
    /// </summary>
    public void CelebrateCorrectAnswer()
    {
        challengeCompleted = true;
        FadeTiles(Dimmed);
        audioManagerInstance.PlaySfxAudios(true);
        PlayRewardAt(gpGame598greenButton.Owner.Position);
    }

    public void GreenButtonPress()
    {
        SetVariablesForSkipTime();
        FadeTiles(Dimmed);
        PlayRewardAt(gpGame598greenButton.Owner.Position);
        JumpToSpecificTime(greenButtonPressTimeOnTimeLine[challengeID]);
    }

    /// <summary>
    /// Called by a slot after its number has been dropped. The count is taken from the board again,
    /// so it holds wherever the number went.
    /// </summary>
    public void RemoveDummyObject(SceneObject removeObj)
    {
        // The host may be asking for the green button, which is about to go dark.
        if (greenButtonActivated && StaticGameValues.CanClickGameOptions)
        {
            PauseTimeline();
            WaitForAnswer();
        }
        removeObj.Picture().Sprite = nullSprite;
        // PickUp has set localSeqId to the tile whose sprite the slot showed, so it is that tile
        // that can be used again.
        Options[localSeqId].tappedOnce = false;
        correctAnsGivenForCurrentChallenge = FilledSlots;
    }

    public void FadeAllFruits(float fValue) => FadeGroup(fruits[challengeID].Boxes.SelectMany(box => box), fValue);

    public void StopFruitWiggle() => Still(fruits[challengeID].Boxes.SelectMany(box => box));

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        Vanish(objToMove, setOppVariable);

    /// <summary>
    /// Leaves the challenge as completed with a full count, even if slots are still empty, and the
    /// completed mark keeps HandleGreenButton from lighting the button again.
    /// </summary>
    protected override void OnFeedbackOver(int challenge)
    {
        FadeTiles(Dimmed);
        FadeInOutAnswerSprite(0);
        FadeAllFruits(0);
        (challengeCompleted, correctAnsGivenForCurrentChallenge) = (true, answerSpriteRenderers.Length);
        gpGame598greenButton.IsLit = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        gpGame598greenButton.Tapped = GreenButtonPress;
        // Evaluated when asked, so it follows the current state of the button.
        gpGame598greenButton.When = () => greenButtonActivated && StaticGameValues.CanClickGameOptions;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (ChallengeId >= SteppedChallenge)
            HandleGreenButton();
    }

    protected override void PromptAfterWrongAnswer() => JumpToSpecificTime(WrongAnswerPromptTime);

    /// <summary>
    /// Left empty because FillTarget and RemoveDummyObject set the count from the slots. Adding one
    /// per answer would go wrong once a number is carried out again.
    /// </summary>
    protected override void CountCorrectAnswer(Answer answer) { }

    /// <summary>A full board leads to the green button, without a word of praise before it.</summary>
    protected override double FeedbackTime(Answer answer) =>
        ChallengeId == FreeChallenge && FilledSlots == answerSpriteRenderers.Length
            ? GreenButtonPromptTime
            : base.FeedbackTime(answer);

    /// <summary>A word of praise keeps nobody from the next number.</summary>
    protected override async Task FollowUpDrop(Answer answer)
    {
        await base.FollowUpDrop(answer);
        if (ChallengeId == FreeChallenge && !challengeCompleted)
            AcceptOptionInput();
    }

    /// <summary>
    /// The sprite has to be set first, since both the count and the next step are derived from it.
    /// </summary>
    protected override void FillTarget(Answer answer)
    {
        answer.Target!.targetObject!.Picture().Sprite = answer.Object.Picture().Sprite;
        correctAnsGivenForCurrentChallenge = FilledSlots;
        if (ChallengeId == SteppedChallenge)
            ChallengeWeDoo();
    }

    /// <summary>Lights the next slot with its box and its tile, and shuts all the others.</summary>
    private void ChallengeWeDoo()
    {
        // With one slot filled, step is 1: slot 1, box 1 and tile 3 are lit, and the equation
        // picture at index 2, because signs stand between the boxes. Once all boxes are counted,
        // everything but the tiles is lit for the sum.
        var (step, boxes) = (FilledSlots, fruits[challengeID].Boxes);
        // Done before the return, so that on a full board, where no slot has index 4, every slot
        // is shut.
        OpenSlots(slot => slot == step);
        if (step == SteppedTiles.Length)
            return;
        var isSum = step == boxes.Length;
        StopFruitWiggle();
        foreach (var (index, box) in boxes.Index())
            FadeGroup(box, isSum || index == step ? 1 : Dimmed);
        FadeTiles(Dimmed, SteppedTiles[step]);
        OfferTiles(tile => tile == SteppedTiles[step]);
        FadeInOutEquationsSprite(isSum ? 1 : Dimmed, skip: 2 * step);
        FadeInOutAnswerSprite(isSum ? 1 : Dimmed, skip: step);
        (correctPulseOption, hostTouchCount) = (Tiles[SteppedTiles[step]].dragDigit.Owner, 0);
    }

    private void HandleGreenButton()
    {
        var isFull = FilledSlots == answerSpriteRenderers.Length && !challengeCompleted;
        if (isFull != greenButtonActivated)
            GreenButtonActivator(isFull);
    }

    /// <summary>
    /// In the stepped challenge the tiles are withdrawn as well. In the free one they stay in play,
    /// since numbers may still be moved and the button go dark again.
    /// </summary>
    private void GreenButtonActivator(bool isActive)
    {
        gpGame598greenButton.IsLit = greenButtonActivated = isActive;
        StopPulse();
        StopFruitWiggle();
        if (!isActive || ChallengeId != SteppedChallenge)
            return;
        FadeTiles(Dimmed);
        OfferTiles(_ => false);
    }

    private void OpenSlots(Func<int, bool> isOpen)
    {
        foreach (var (index, slot) in answerSpriteRenderers.Index())
            slot.Owner.Require<Collider>().Enabled = isOpen(index);
    }

    private void FadeInOutAnswerSprite(float fValue, int skip = -1) => FadeAllBut(answerSpriteRenderers, fValue, skip);

    private void FadeInOutEquationsSprite(float fValue, int skip = -1) =>
        FadeAllBut(equationSpriteRenderers, fValue, skip);

    /// <summary>
    /// A skip of -1 matches no index, so all the pictures get the same alpha.
    /// </summary>
    private void FadeAllBut(SpriteRenderer[] pictures, float alpha, int skip)
    {
        foreach (var (index, picture) in pictures.Index())
            Fade(picture, index == skip ? 1 : alpha, FadeTime);
    }
}
