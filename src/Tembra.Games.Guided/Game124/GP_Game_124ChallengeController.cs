/*
 * Runs three basket challenges on shared bookkeeping: correctAnsOpp holds what is in the basket
 * and remainingOptions what is still out, and both are reset as a challenge starts. A drop is
 * scored by ScoreCorrectDrop, flown by CarryToTarget and finished by CorrectAnsReactionAfterDrag;
 * LeaveOutside takes it back. In challenge 3 a drop brings no verdict, and
 * CheckForCorrectAnsGivenCount compares the count with the total instead. OnUpdate keeps its own
 * hint and give-up times for challenge 2 and leaves the others to the base class.
 */
namespace Tembra.Games.Guided.Game124;

/// <summary>
/// The child counts things into a basket, and may take them out again. Challenge 2 counts along and ends with the
/// last one; in challenge 3 the child says with a button when there are enough.
/// </summary>
public sealed class GP_Game_124ChallengeController : GuidedDragController
{
    public const int CountingAlong = 2;
    public const int HandingIn = 3;
    private const double HintAfter = 5;
    private const double SkipAfter = 15;
    private const double PickingTime = 0.3;

    /// <summary>By challenge: how many belong in the basket.</summary>
    public static readonly IReadOnlyList<int> Totals = [5, 10, 7];

    public required double Opp3CorrectAnsTime;
    public required double Opp3IncorrcetAnsTime;
    public required SpriteRenderer basket;

    /// <summary>By challenge.</summary>
    public required Sprite[] BasketSprite;

    /// <summary>"One", "two" and so on.</summary>
    public required AudioClip[] CounterAudio;

    /// <summary>Points from wherever its parent is put.</summary>
    public required SceneObject QaroHand;
    public required SceneObject button;

    /// <summary>The things in the basket.</summary>
    private readonly List<SceneObject> correctAnsOpp = [];
    private readonly List<SceneObject> remainingOptions = [];

    private static readonly PlayRules BasketRules = PlayRules.GuidedDrag with
    {
        Mouths = Mouths.FirstAtEnd,
        GivesUpOnDrops = false,
        SkipFadeTime = 0.3,
        ThirdWrongAnswer = GiveUpRule.Passed,
    };

    /// <summary>The last number is heard out before the praise.</summary>
    private PlayRules CountingAlongRules => field ??= BasketRules with { FeedbackDelay = CounterAudio[^1].Length };

    public override PlayRules PlayRules => ChallengeId == CountingAlong ? CountingAlongRules : BasketRules;
    /// <summary>
    /// Gives 4, one short of the five in challenge 1.
    /// </summary>
    protected override int DemoHeadStart => Totals[0] - 1;

    public int PosCounter => correctAnsOpp.Count;

    /// <summary>
    /// OnUpdate switches the button's collider by this, and the check tests it again, so a press
    /// that arrives after completion does nothing.
    /// </summary>
    private bool TakesSubmission =>
        ChallengeId == HandingIn && StaticGameValues.CanClickGameOptions && !challengeCompleted;

    public bool IsInBasket(SceneObject item) => correctAnsOpp.Contains(item);

    /// <summary>A thing has been let go outside the basket, and no longer counts if it was in it.</summary>
    public void LeaveOutside(SceneObject item)
    {
        // Remove gives false for a thing that was not in the basket; returning then keeps the
        // count from falling for it.
        if (!correctAnsOpp.Remove(item))
            return;
        correctAnsGivenForCurrentChallenge--;
        remainingOptions.Add(item);
    }

    public void CheckForCorrectAnsGivenCount() =>
        Run(async () =>
        {
            if (!TakesSubmission)
                return;
            // Only the exact number is right: against a total of 7, both 6 and 8 are wrong.
            var isRight = correctAnsGivenForCurrentChallenge == Rules.totalCorrectOptionsInEachChallenge;
            SetVariablesBeforeAnswerCheck();
            QuestionAnswerResult(ChallengeId, isRight ? ChallengeRecorder.Right : ChallengeRecorder.Wrong, "1");
            audioManagerInstance.PlaySfxAudios(isRight);
            if (isRight)
            {
                challengeCompleted = true;
                ManageOptionColliderActivation(false);
                CountSuccess();
                sparkle?.Play();
                JumpToSpecificTime(Opp3CorrectAnsTime);
                return;
            }
            wrongAnsGivenCount++;
            if (!GivesUp)
            {
                JumpToSpecificTime(Opp3IncorrcetAnsTime);
                return;
            }
            await OnThirdMistake();
        });

    protected override void OnChallengeStarting(int challenge)
    {
        Rules.totalCorrectOptionsInEachChallenge = Totals[challenge - 1];
        basket.Sprite = BasketSprite[challenge - 1];
        // PosCounter is the size of this list, so leftovers from the last challenge would shift
        // the spoken numbers.
        correctAnsOpp.Clear();
        remainingOptions.Clear();
        AddOptionsInList();
    }

    protected override void OnUpdate()
    {
        button.Require<Collider>().Enabled = TakesSubmission;
        if (ChallengeId != CountingAlong)
        {
            base.OnUpdate();
            return;
        }
        if (challengeCompleted || !canStartWaitForAnswer)
            return;
        var idle = IdleTime;
        // The hint comes after more than 5 idle seconds and sets promptOnce. From then on only the
        // 15-second limit counts, and giving up there still carries CountsSuccess.
        if (!promptOnce && idle > HintAfter)
            PointAtRemainingOption();
        else if (promptOnce && idle > SkipAfter)
            Run(() => GiveUp(GiveUpRule.Skipped with { CountsSuccess = true }));
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        // Nothing is judged or recorded yet, since things can still be taken out before the button
        // is pressed.
        if (ChallengeId == HandingIn)
        {
            correctAnsGivenForCurrentChallenge++;
            return;
        }
        CountCorrectAnswer(answer);
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Right, $"{answer.Index + 1}");
        if (!IsDemonstrating)
            return;
        SparkleAt(basket.Owner.Position);
        PlayCorrectSound(answer);
    }

    protected override void CarryToTarget(Answer answer)
    {
        timeLineControllerInstance.Pause();
        // PosCounter is read before the thing is added: with two in the basket it is 2, which
        // picks the third clip. Adding first would announce one too many and run past the ten
        // clips at the tenth thing.
        if (ChallengeId == CountingAlong)
            audioManagerInstance.PlayAudioClip(CounterAudio[PosCounter]);
        correctAnsOpp.Add(answer.Object);
        remainingOptions.Remove(answer.Object);
        answer.Object.Scale = effectManagerInstance.initialObjScale;
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: false,
            item => CorrectAnsReactionAfterDrag(item, answer.Index)
        );
    }

    /// <summary>
    /// Called when the flight ends. An unfinished challenge goes back to waiting for an answer; in
    /// challenge 2 the praise for the last thing starts here, after it has landed.
    /// </summary>
    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        effectManagerInstance.ResetLayerOfOption(optionObj);
        if (!challengeCompleted)
            WaitForAnswer();
        else if (ChallengeId == CountingAlong)
        {
            var answer = TapAnswer(objID, isCorrect: true);
            PlayCorrectSound(answer);
            sparkle?.Play();
            Run(() => FollowUpDrop(answer));
        }
    }

    /// <summary>The basket comes to hold as many as were asked for.</summary>
    protected override async Task ShowAnswer()
    {
        var wanted = Totals[ChallengeId - 1];
        // With 7 wanted and 9 in the basket, the last two go back to Start and Take(-2) yields
        // nothing; with 4 in it, none go back and three more are fetched. Awaiting each move makes
        // them go one by one.
        foreach (var item in correctAnsOpp.Skip(wanted))
            await item.MoveTo(item.Require<GP_Game_124InteractionManager>().Start, PickingTime);
        foreach (var option in Options.Where(option => !IsInBasket(option.interactionObject)).Take(wanted - PosCounter))
            await option.interactionObject.MoveTo(option.targetObjData[0].spriteObject!.Position, PickingTime);
    }

    private void AddOptionsInList() => remainingOptions.AddRange(Options.Select(option => option.interactionObject));

    /// <summary>
    /// Challenge 2 offers ten things and wants ten, so there is something left to pick until all
    /// are in.
    /// </summary>
    private void PointAtRemainingOption()
    {
        SetVariablesBeforeAnswerCheck();
        promptOnce = true;
        QaroHand.Parent!.Position = Chance.Pick(remainingOptions).Position;
        PlayFailedOptionPrompt();
    }
}
