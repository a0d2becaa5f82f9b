/*
 * Handles dragging where a right option stays on its target. A drop counts for the nearest free
 * target; a right one closes that target and flies into place, and FollowUpDrop then ends the
 * challenge or opens the next step. In challenge 2, currentOppNextSeq picks the option that rocks,
 * its highlight and its prompt, so correctSeqOpp2, opp2Highlight and opp2PrompJump must share one
 * order. SetStep has to switch the old step off before that index changes, or its highlight would
 * stay on.
 */
namespace Tembra.Games.Guided.Game081;

/// <summary>
/// Options stay on their targets, which are then closed to the others. Challenge 2 asks for them one at a time, though
/// the child may take another first.
/// </summary>
public sealed class GP_Game_081_ChallengeController : GuidedDragController
{
    public const int InOrder = 2;
    private const double QuickTime = 0.2;
    private static readonly Vector2 PlacedScale = new(1.02f);

    public required ParticleEmitter[] opp1sparkle;

    /// <summary>By target: where a right option comes to lie.</summary>
    public required SceneObject[] targetObj;

    // By step of challenge 2.
    public required SceneObject[] correctSeqOpp2;
    public required SceneObject[] opp2Highlight;
    public required double[] opp2PrompJump;

    /// <summary>
    /// Kept from one challenge to the next, which does no harm as long as each round brings option
    /// objects of its own.
    /// </summary>
    private readonly HashSet<SceneObject> placed = [];
    /// <summary>
    /// The first step whose option is not yet placed, or -1 when none is left, which SetStep passes
    /// over.
    /// </summary>
    private int currentOppNextSeq;

    public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { SkipFadeTime = null };

    protected override int DemoHeadStart => 1;

    public void SparkleAndFunSound(int id)
    {
        opp1sparkle[id].Play();
        audioManagerInstance.PlaySfxAudios(true);
    }

    /// <summary>A rocking option hangs straight again.</summary>
    public static void HoldStill(SceneObject option)
    {
        var rocking = option.Parent!.Require<Animator>();
        // Switching the Animator off alone would leave the option tilted at the angle where the
        // rocking stopped.
        rocking.Reset();
        rocking.Enabled = false;
    }

    public override void PlayMessagePrompt() => PlayPrompt();

    public override void PlayHostCharacterPrompt() => PlayPrompt();

    protected override void OnChallengeStarting(int challenge)
    {
        currentOppNextSeq = 0;
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        SetStep(isOpen: true);
    }

    /// <summary>Whatever the option was let go on, it counts for the nearest of the targets that are free.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone) =>
        base.DropAnswer(index, IsDemonstrating ? zone : CheckDistanceAndTransform(OptionObject(index), index));

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        // Each option has its own records of the same targets in the same order, so closing target
        // 1 means marking entry 1 in all of them.
        foreach (var option in Options)
            option.targetObjData[TargetIndex(answer)].isOccupied = true;
    }

    protected override void CarryToTarget(Answer answer)
    {
        answer.Object.ScaleTo(PlacedScale, QuickTime);
        MoveObject(answer, targetObj[TargetIndex(answer)]);
    }

    protected override void FillTarget(Answer answer)
    {
        Fade(answer.Target?.targetObject, 0, QuickTime);
        SparkleAt(answer.Object.Position);
    }

    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override Task FollowUpDrop(Answer answer)
    {
        SetStep(isOpen: false);
        placed.Add(answer.Object);
        // If the child places option 1 first, step 0 stays current. Once option 0 follows, the
        // search goes straight to 2.
        currentOppNextSeq = Array.FindIndex(correctSeqOpp2, option => !placed.Contains(option));
        if (HasAllCorrectAnswers)
            return base.FollowUpDrop(answer);
        SetStep(isOpen: true);
        if (ChallengeId == InOrder)
            PlayPrompt();
        AcceptOptionInput();
        return Task.CompletedTask;
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        // Picking the option up stopped its rocking, so its return starts it again, but only if it
        // is the one now asked for.
        if (ChallengeId == InOrder && !IsLost && option == correctSeqOpp2[currentOppNextSeq])
            option.Parent!.Require<Animator>().Enabled = true;
    }

    protected override void OnLost(int challenge)
    {
        // SetStep only stops the Animator, so the option is put straight here as well.
        if (challenge == InOrder)
            HoldStill(correctSeqOpp2[currentOppNextSeq]);
        SetStep(isOpen: false);
    }

    private static int TargetIndex(Answer answer) => Array.IndexOf(answer.Option.targetObjData, answer.Target);

    /// <summary>
    /// Distance has no limit, so a drop far from the targets still counts for one. The result is
    /// null when no target is free.
    /// </summary>
    private SceneObject? CheckDistanceAndTransform(SceneObject optionObj, int seqId) =>
        Options[seqId]
            .targetObjData.Where(target => !target.isOccupied)
            .Select(target => target.targetObject)
            .MinBy(zone => Vector2.DistanceSquared(zone!.Position, optionObj.Position));

    private void MoveObject(Answer answer, SceneObject targetObject) =>
        TransformAnimation.Fly(answer.Object, targetObject.Position, withScaling: false, _ => Land(answer));

    private void PlayPrompt() =>
        JumpToSpecificTime(ChallengeId == InOrder ? opp2PrompJump[currentOppNextSeq] : Times.challangePromptTime);

    private void SetStep(bool isOpen)
    {
        if (ChallengeId != InOrder || correctSeqOpp2.ElementAtOrDefault(currentOppNextSeq) is not { } option)
            return;
        option.Parent!.Require<Animator>().Enabled = isOpen;
        opp2Highlight[currentOppNextSeq].Active = isOpen;
    }
}
