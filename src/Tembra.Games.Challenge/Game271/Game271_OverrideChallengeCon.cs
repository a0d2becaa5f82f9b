/*
 * Decides what becomes of a beaker that is tapped, dropped or left over when the answer is shown.
 * Outside the sorting challenge it mostly adds a glide to the target and leaves the judging to the
 * base class. In the sorting challenge, DragDropBeakersToTarget judges a drop by the two placed
 * lists in OppTwoData, and CorrectAnsReactionForTarget adds the beaker on arrival and checks
 * whether the challenge is done. SortAll continues from the same lists when the answer has to be
 * shown, so they must match what stands on the shelves.
 */
namespace Tembra.Games.Challenge.Game271;

/// <summary>
/// A right beaker, tapped or dragged, ends up on its target. In the second challenge six are sorted onto two shelves.
/// </summary>
public sealed class Game271_OverrideChallengeCon : ChallengeController
{
    public const int Sorting = 2;
    public const string UpperName = "Purple";

    private const int LastChallengeThatFades = 3;
    private const double DropHold = 0.5;
    private const double GlideTime = 0.7;

    public required OppTwoInfo OppTwoData;

    private int optUpDraggedCount => OppTwoData.PlacedObj_Up.Count;

    private int optDownDraggedCount => OppTwoData.PlacedObj_Down.Count;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            FeedbackDelay = 0.5,
        };

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (ChallengeId == Sorting)
            DragDropBeakersToTarget(optionObj, collidingObj, sequenceId);
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void OnLost(int challenge) => this.EmptyHands();

    /// <summary>Where all are sorted, none is wrong in itself.</summary>
    protected override void ClearMistakes()
    {
        // Sorting options are all marked as not correct, so the base clearing is kept away from
        // them.
        if (ChallengeId != Sorting)
            base.ClearMistakes();
    }

    protected override async Task ShowAnswer()
    {
        if (ChallengeId == Sorting)
            SortAll();
        else
            foreach (var option in Options.Where(option => option.IsCorrect))
                Glide(option.interactionObject, option.targetObjData[0].targetObject!);
        // The glides are not awaited themselves; this pause gives them time before the caller goes
        // on.
        await WaitForSecondAsync(GlideTime);
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        var target = answer.Option.targetObjData[0];
        // The target's own sprite, if it has one, appears only when the beaker arrives.
        Glide(answer.Object, target.targetObject!, () => target.spriteObject?.Active = true);
    }

    /// <summary>Only a tap fades, and only in the earlier challenges.</summary>
    protected override void FadeWrongAnswer(Answer answer)
    {
        // A null Target marks a tap; a wrong drop keeps its look in any challenge.
        if (answer.Target is null && ChallengeId <= LastChallengeThatFades)
            base.FadeWrongAnswer(answer);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // From challenge 4 on, a tapped answer fades the other options here; drops and challenges
        // 1 to 3 follow the base rule.
        if (answer.Target is null && ChallengeId > LastChallengeThatFades)
            FadeOtherOptions(answer.Index);
        else
            base.FadeRemainingOptions(answer);
    }

    protected override void PlaceOption(Answer answer) =>
        Glide(answer.Object, answer.Target!.targetObject!, () => Land(answer));

    protected override void SettleOption(Answer answer)
    {
        // The collider goes off so that a settled beaker cannot be picked up again.
        this.SetDown(answer.Object, answer.Object.Position);
        (answer.Object.Active, answer.Object.Require<Collider>().Enabled) = (answer.Data.shouldStayVisible, false);
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, DropHold);

    private static void Glide(SceneObject beaker, SceneObject place, Action? arrived = null) =>
        TransformAnimation.Fly(beaker, place.Position, withScaling: false, _ => arrived?.Invoke());

    /// <summary>
    /// The first beaker on a shelf decides which kind belongs there, and so which does not belong on the other.
    /// </summary>
    private void DragDropBeakersToTarget(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A negative index means that the drop missed both shelves. The beaker goes home, input
        // reopens and no mistake is noted.
        int shelf = Options[sequenceId].IndexOfTarget(collidingObj);
        if (shelf < 0)
        {
            SendHome(optionObj, reopenInput: true);
            return;
        }
        var (placed, slots, other) =
            shelf == 0
                ? (OppTwoData.PlacedObj_Up, OppTwoData.TargetObj_Up, OppTwoData.PlacedObj_Down)
                : (OppTwoData.PlacedObj_Down, OppTwoData.TargetObj_Down, OppTwoData.PlacedObj_Up);
        // An occupied shelf accepts only the name of its first beaker. An empty one accepts
        // whatever the other shelf does not hold, and with both empty null differs from any name.
        // So if Green lands on the upper shelf first, Purple is refused there but accepted below.
        if (placed is [var first, ..] ? first.Name == optionObj.Name : other.FirstOrDefault()?.Name != optionObj.Name)
        {
            timeLineControllerInstance.Pause();
            // The count before this beaker joins is the index of its slot: 0 for the first, 2 for
            // the third.
            Glide(optionObj, slots[placed.Count], () => CorrectAnsReactionForTarget(placed, optionObj));
            return;
        }
        // Play goes on after a mistake, but this flag makes the finished challenge be recorded as
        // wrong.
        wrongSelectedOnce = true;
        SendHome(optionObj, Rules.canClickDuringWrongAnswerPrompt);
        JumpToSpecificTime(Options[sequenceId].interactionOptionData.interactionTimeOnTimeline);
    }

    private void CorrectAnsReactionForTarget(List<SceneObject> shelf, SceneObject beaker)
    {
        // Joins the list before input reopens and before the check, since the next slot and the
        // total are both read from it.
        shelf.Add(beaker);
        AcceptOptionInput();
        CheckAllBeakersSorted();
        audioManagerInstance.PlaySfxAudios(true);
        this.SetDown(beaker, beaker.Position);
        beaker.Require<Collider>().Enabled = false;
    }

    private void CheckAllBeakersSorted()
    {
        // With six beakers, the fifth still returns here and the sixth completes the challenge.
        if (optUpDraggedCount + optDownDraggedCount < Options.Count)
            return;
        challengeCompleted = true;
        CountSuccess();
        QuestionAnswerResult(ChallengeId, wrongSelectedOnce ? ChallengeRecorder.Wrong : ChallengeRecorder.Right, "1");
        PlayAvatarAnimation(CelebrationTrigger);
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    /// <summary>The others join those that the child has put on a shelf.</summary>
    private void SortAll()
    {
        var (up, down) = (OppTwoData.PlacedObj_Up, OppTwoData.PlacedObj_Down);
        // The upper shelf keeps the kind it already holds and otherwise defaults to UpperName. If
        // it is empty and Purple already stands below, the other name is taken, so that the
        // child's choice is carried on.
        var upper = up.FirstOrDefault()?.Name ?? UpperName;
        if (up.Count == 0 && down is [var first, ..] && first.Name == upper)
            upper = Options.First(option => option.interactionObject.Name != first.Name).interactionObject.Name;
        // The spread copies both lists, so adding to them in the loop does not change which
        // beakers are left out.
        foreach (var beaker in Options.Select(option => option.interactionObject).Except([.. up, .. down]))
        {
            var (shelf, slots) =
                beaker.Name == upper ? (up, OppTwoData.TargetObj_Up) : (down, OppTwoData.TargetObj_Down);
            Glide(beaker, slots[shelf.Count]);
            // Added at once, not on arrival, because the beakers glide together and the next one
            // needs the raised count to get a slot of its own.
            shelf.Add(beaker);
        }
    }
}
