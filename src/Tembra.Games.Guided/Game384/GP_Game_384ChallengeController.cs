/*
 * Runs a round in three stages counted by StageCount: 0 is the door, 1 the tap on what was behind
 * it, 2 the drag. BeginStage hands the correct mark from the door to option 1, and the overrides
 * below mostly branch on the stage. The lists that the scene fills have no entry for challenge 1,
 * so they are read at ChallengeId - 2.
 */
using Tembra.Games.Guided.Sets.ThreeStages;

namespace Tembra.Games.Guided.Game384;

/// <param name="IncorrectJumpTimingsAfterDoorOpen">Follows a wrong tap once the first stage is done.</param>
public sealed record OppOptions(StageJumps Stages, double IncorrectJumpTimingsAfterDoorOpen);

/// <summary>Tapped in the first two stages, and dragged in the third.</summary>
public sealed class GP_Game_384InteractionManager : TouchLoggingOption<GP_Game_384ChallengeController>
{
    protected override bool IsDraggable => Game.GameType == GameCatagoryType.DragDrop;
}

/// <summary>
/// The child taps a door, taps what is behind it, and drags that to its place. Challenge 2 gives hints.
/// </summary>
public sealed class GP_Game_384ChallengeController : ThreeStageController
{
    /// <summary>
    /// The index in Options, so the scene must offer this option second in each round.
    /// </summary>
    public const int OptionBehindDoor = 1;
    public const string HandIn = "QaroHand_In";
    public const string HandOut = "QaroHand_Out";

    // By challenge, from 2.
    public required IReadOnlyList<SceneObject> AnswerPositionObjects;
    public required IReadOnlyList<OppOptions> OpportunityJumps;
    public required AudioClip TriumphAudio;
    public required Animator HandAnim;

    protected override int TappedStages => 2;
    /// <summary>
    /// Challenge 2 reads entry 0 and challenge 3 entry 1. Challenge 1 would give -1, so this may be
    /// read only from challenge 2 on.
    /// </summary>
    protected override StageJumps Jumps => OpportunityJumps[ChallengeId - 2].Stages;

    public override void QuestionFinished()
    {
        if (ChallengeId == 1)
            HandAnim.SetTrigger(HandIn);
        base.QuestionFinished();
    }

    protected override void OnPromptFinished()
    {
        // Stage 1 is the tap on the thing behind the door. The holder is rocked, not the option
        // itself, and BeginStage stops it.
        if (ChallengeId == HintedChallenge && StageCount == 1)
            Wiggles.Rock(OptionObject(OptionBehindDoor).Parent, Wiggler.ShakeTime);
        base.OnPromptFinished();
    }

    public override void Celebrate()
    {
        // Opening the door is only a step on the way, so it gets no cheer.
        if (StageCount > 0)
            base.Celebrate();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (StageCount == 0)
            return;

        // A tap has no target and sparkles where the option is; a drop sparkles where the placed
        // object will appear.
        SparkleAt(answer.Target is null ? answer.Object.Position : AnswerPositionObjects[ChallengeId - 2].Position);
        if (StageCount == TappedStages)
            audioManagerInstance.PlayAudioClip(TriumphAudio);
    }

    // The door's own sound is the timeline's.
    protected override void PlayCorrectSound(Answer answer)
    {
        if (StageCount > 0)
            base.PlayCorrectSound(answer);
    }

    protected override void BeginStage()
    {
        base.BeginStage();
        // The rocking of the stage before has to end here. The mark must move before the colliders
        // are switched off below, because that step spares only the option marked correct.
        Wiggles.StopAll();
        MoveCorrectMarkTo(OptionBehindDoor);
        FadeInOptionSprites(Options[OptionBehindDoor]);
        if (ChallengeId == HintedChallenge)
            HandAnim.SetTrigger(HandOut);
        // In the drag stage the doors stay in sight but can no longer be touched.
        if (StageCount == TappedStages)
            foreach (var door in Options.Where(option => !option.IsCorrect))
                door.interactionObject.Require<Collider>().Enabled = false;
    }

    /// <summary>The flower stands in its vase by then.</summary>
    protected override void OnLost(int challenge) => OptionObject(OptionBehindDoor).Active = false;

    protected override double FeedbackTime(Answer answer) =>
        StageCount == 0
            ? Times.challangeFailedPromptTime
            : OpportunityJumps[ChallengeId - 2].IncorrectJumpTimingsAfterDoorOpen;

    protected override void SettleOption(Answer answer)
    {
        // The dragged object gives way to the one already standing in place: the option is hidden
        // unless its data keeps it visible, and the placed object is shown.
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        (answer.Object.Active, AnswerPositionObjects[ChallengeId - 2].Active) = (!answer.Data.shouldStayVisible, true);
    }
}
