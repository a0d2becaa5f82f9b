/*
 * Moves right foods from a shelf to a plate and goes on once enough have landed. A right tap runs
 * through CheckForCorrectAnswer: Pick reopens input if more foods are wanted, the tap is scored
 * after the sparkle, and MoveFood flies the food and jumps along the timeline on landing. In the
 * last challenge SetIsCorrect turns the other food of a pair wrong, and after a loss
 * SetSelectedFoodActive settles what is open. The sparkling count and hasMovedOn keep overlapping
 * taps and flights from being taken twice.
 */
namespace Tembra.Games.Challenge.Game434;

/// <summary>
/// Right foods fly onto a plate. The last challenge offers two pairs, and one food of each is enough.
/// </summary>
public sealed class Game_434_ChallengeController : ChallengeController
{
    public const string WiggleTrigger = "Wiggle";
    public const int ChoiceChallenge = 5;

    /// <summary>
    /// The options of that challenge in the order of <see cref="endPlateFood"/>: two fruits, two vegetables.
    /// </summary>
    public static readonly int[] Alternatives = [Strawberry, 5, BellPepper, 3];

    private const int Strawberry = 0;
    private const int BellPepper = 4;
    private const double SparkleTime = 0.3;
    private const double FoodFadeTime = 0.35;
    private const double ServingTime = 0.5;
    private const double EatingTime = 0.75;

    public required Sprite pepper;
    public required Sprite StrawberryBerry;
    public required ParticleEmitter sparkle;
    public required SceneObject Plate;
    public required SceneObject[] endPlateFood;
    public required SceneObject[] opp5Parent;

    // By challenge.
    public required SceneObject[] answerOptionParent;
    public required SceneObject[] inPlateOptionParent;
    public required SceneObject[][] oppFoodItems;

    private bool pickedStrawberry;
    private bool pickedPepper;
    private bool hasAnswered;
    /// <summary>
    /// Set by the landing that moves the timeline on, or by a loss, so that later landings in the
    /// same challenge do not jump again.
    /// </summary>
    private bool hasMovedOn;

    /// <summary>Right foods that have been tapped and are not counted yet.</summary>
    private int sparkling;

    // What the child has chosen already in the last challenge.
    public bool HasFruit => endPlateFood[..2].Any(food => food.Active);
    public bool HasVegetable => endPlateFood[2..].Any(food => food.Active);

    private bool IsChoice => ChallengeId == ChoiceChallenge;

    /// <summary>There the prompt knows what the child still has to choose.</summary>
    public override bool PromptsAfterMistakesIn(int challenge) => challenge == ChoiceChallenge;

    protected override void OnChallengeStarting(int challenge)
    {
        hasMovedOn = false;
        // Challenges count from 1 and the arrays from 0, so the current groups are at challenge -
        // 1 and the previous ones at challenge - 2. The first challenge has none before it.
        if (challenge > 1)
            inPlateOptionParent[challenge - 2].Active = answerOptionParent[challenge - 2].Active = false;
        answerOptionParent[challenge - 1].Active = inPlateOptionParent[challenge - 1].Active = true;
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            // Stops the inviting wiggle, and the flag keeps it from starting if the question ends
            // after this tap.
            CancelCalls();
            hasAnswered = true;
            if (!IsCorrectTap(itemSeqId))
            {
                base.CheckForCorrectAnswer(itemSeqId);
                return;
            }
            var answer = TapAnswer(itemSeqId, isCorrect: true);
            Pick(answer);
            await WaitForSecondAsync(SparkleTime);
            // The count goes down even if the challenge is over by now; the score is then left
            // alone. Otherwise ScoreCorrectTap takes over the tap that sparkling stood for.
            sparkling--;
            if (answer.Challenge != ChallengeId || challengeCompleted)
                return;
            ScoreCorrectTap(answer);
            answer.Option.tappedOnce = true;
            uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
                itemSeqId,
                answer.Data.shouldStayVisible
            );
            if (HasAllCorrectAnswers)
                FadeRemainingOptions(answer);
            await WaitForSecondAsync(FeedbackDelay);
            MoveFood(itemSeqId);
        });

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            FadeOutOptionsInPlate();
            // At 0.75 seconds the wait outlasts the 0.35 second fade of the foods on the plate.
            await WaitForSecondAsync(EatingTime);
            if (IsChoice)
                DeactiveOpp5Food();
            base.CorrectAnswerFinished();
        });

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge == 1 && !hasAnswered)
            Every(1, WiggleOpt1, firstAfter: 0.5);
    }

    protected override void OnLost(int challenge)
    {
        CancelCalls();
        hasMovedOn = true;
        if (IsChoice)
            SetSelectedFoodActive();
    }

    protected override async Task ShowAnswer()
    {
        // In the last challenge this relies on SetSelectedFoodActive having left one right food
        // per pair, or two foods would fly to the same slot.
        foreach (var (index, _) in Options.Index().Where(option => option.Item.IsCorrect))
        {
            MoveFood(index);
            await WaitForSecondAsync(ServingTime);
        }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeOutOptionsInPlate();
        if (IsChoice)
            SetParent();
    }

    public void FadeInAnswerOption() => FadeOptions(_ => true, FoodFadeTime, 1);

    public void FadeOutAnswerOption() => FadeAllOptions(FoodFadeTime);

    protected override void OnWrong(Answer answer) => Wiggle(answer.Option);

    /// <summary>
    /// In the last challenge the times come from the scene, which gives foods that can turn wrong
    /// their own correction.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        IsChoice ? answer.Data.overrideQuestionTimeOnTimeline : base.FeedbackTime(answer);

    private static void Wiggle(OptionDataContainer option) =>
        option.interactionObject.Require<Animator>().SetTrigger(WiggleTrigger);

    private void WiggleOpt1()
    {
        foreach (var option in Options)
            Wiggle(option);
    }

    /// <summary>The next food can be tapped while this one sparkles, unless this one fills the plate.</summary>
    private void Pick(Answer answer)
    {
        timeLineControllerInstance.Pause();
        // The food cannot be tapped again while input is open for the next one.
        answer.Object.Require<Collider>().Enabled = false;
        sparkle.PlayAt(answer.Object.Position);
        if (IsChoice)
            SetIsCorrect(answer.Index);
        // SetIsCorrect lowers the rule's total with each pick, so the last challenge takes its
        // goal from the number of pairs: 4 / 2 = 2.
        var wanted = IsChoice ? Alternatives.Length / 2 : Rules.totalCorrectOptionsInEachChallenge;
        SetVariablesBeforeAnswerCheck();
        // With two wanted, a first tap gives 0 + 1 and input reopens. A second tap gives 2,
        // whether the first is still sparkling or already counted, and input stays shut.
        if (correctAnsGivenForCurrentChallenge + ++sparkling < wanted)
            AcceptOptionInput();
    }

    private void SetIsCorrect(int id)
    {
        var place = Array.IndexOf(Alternatives, id);
        if (place < 0)
            return;
        // One right food fewer remains per pick, so from four the total falls to two, which two
        // scored picks then meet.
        Rules.totalCorrectOptionsInEachChallenge--;
        // Flipping the lowest bit gives the other place of a pair: 0 and 1, 2 and 3. Picking the
        // pepper, at place 2, turns the broccoli at place 3 wrong.
        var partner = Options[Alternatives[place ^ 1]].interactionOptionData;
        (partner.isCorrect, partner.shouldStayVisible, endPlateFood[place].Active) = (false, true, true);
        // The shared slot starts with the second food of its pair, so it needs another picture
        // when the first is picked.
        if (id is Strawberry or BellPepper)
            Options[id].targetObjData[0].targetObject!.Picture().Sprite = id == Strawberry ? StrawberryBerry : pepper;
        pickedStrawberry |= id == Strawberry;
        pickedPepper |= id == BellPepper;
    }

    /// <summary>Of a pair that the child has not chosen from, the second food is served.</summary>
    private void SetSelectedFoodActive()
    {
        // Leaves one right food per pair. If the strawberry was not picked it turns wrong and the
        // banana is served, which also holds if the child chose the banana. If it was picked, the
        // banana is wrong already.
        foreach (var (place, isPicked) in ((int, bool)[])[(0, pickedStrawberry), (2, pickedPepper)])
        {
            Options[Alternatives[place]].interactionOptionData.isCorrect = isPicked;
            endPlateFood[isPicked ? place : place + 1].Active = true;
        }
    }

    private void MoveFood(int ansId)
    {
        var (option, slot) = (Options[ansId], Options[ansId].targetObjData[0]);
        TransformAnimation.Fly(
            option.interactionObject,
            slot.targetObject!.Position,
            withScaling: false,
            food =>
            {
                // The picture on the plate appears as the flying food vanishes, so the one seems
                // to become the other.
                slot.spriteObject?.Active = true;
                food.Active = false;
                // Two foods can be in the air at once. The first to land after the last one is
                // scored makes the jump, and the other finds hasMovedOn set.
                if (!HasAllCorrectAnswers || hasMovedOn)
                    return;
                hasMovedOn = true;
                JumpToSpecificTime(option.interactionOptionData.interactionTimeOnTimeline);
            }
        );
    }

    private void FadeOutOptionsInPlate()
    {
        if (!IsChoice)
            FadeEach(oppFoodItems[ChallengeId - 1], 0, FoodFadeTime);
    }

    /// <summary>
    /// Under Plate, these pictures no longer depend on the groups that DeactiveOpp5Food switches
    /// off.
    /// </summary>
    private void SetParent() => Array.ForEach(oppFoodItems[ChoiceChallenge - 1], food => food.Reparent(Plate));

    private void DeactiveOpp5Food() => Array.ForEach(opp5Parent, group => group.Active = false);
}
