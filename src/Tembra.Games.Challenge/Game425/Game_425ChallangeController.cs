/*
 * Decides when the door is full by counting covered cells. A dropped shape reports its cells
 * through AddShape and then asks CheckForDDCorrectAnswer, which either ends the round or reopens
 * input; a shape that is picked up or displaced takes its cells off through RemoveShape. OnUpdate
 * ends a round in which no shape has been carried for too long. A tap on the host empties the
 * board and jumps to one of two hints in turn.
 */
namespace Tembra.Games.Challenge.Game425;

/// <summary>
/// Shapes must cover a board within a time limit. No answer is wrong, and the host clears the board to give a hint.
/// </summary>
public sealed class Game_425ChallangeController : ChallengeController
{
    public int gridCellCount = 9;

    /// <summary>In seconds.</summary>
    public float timeForOpprtunity = 60;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;
    public required ParticleEmitter sparkleEffect;
    public required AudioClip socketSound;
    public required AudioClip popSound;

    /// <summary>The boards, by challenge.</summary>
    public required IReadOnlyList<SceneObject> oppParents;

    /// <summary>
    /// When the time limit last began to run. Carrying a shape keeps moving it forward, so the
    /// limit measures time without a carried shape, not the length of the round.
    /// </summary>
    private double OppStartTime;
    /// <summary>
    /// Correct only while each shape takes off as many cells as it added: 4 + 3 gives 7, and
    /// lifting the shape of 3 leaves 4.
    /// </summary>
    private int currentCellCount;

    /// <summary>The first of the two hints was the last one given.</summary>
    private bool firstHint;

    protected override int HostReplaysPerChallenge => int.MaxValue;

    public void AddShape(int cellCount)
    {
        currentCellCount += cellCount;
        audioManagerInstance.PlayAudioClip(socketSound);
    }

    public void RemoveShape(int cellCount) => currentCellCount -= cellCount;

    public void SwitchToFirstMouthResolver() => this.SpeakWith(firstMoutResolver);

    public void SwitchToSecondMouthResolver() => this.SpeakWith(secondMoutResolver);

    /// <summary>
    /// Goes straight to the base method and so skips the pop sound, which the override below plays
    /// for a shape that was dropped in vain.
    /// </summary>
    public void FlyHome(Vector2 home, SceneObject shape, bool reopenInput) =>
        base.MoveObjToAPosition(home, shape, reopenInput);

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        audioManagerInstance.PlayAudioClip(popSound);
        FlyHome(pos, objToMove, setOppVariable);
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        OppStartTime = Clock.Time;
    }

    /// <summary>
    /// AddShape must have run for the dropped shape before this. Shapes under it have been
    /// displaced by then, so no square counts twice, and 5 + 4 = 9 can only mean a full board. With
    /// fewer cells the round simply goes on.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (currentCellCount != gridCellCount)
        {
            AcceptOptionInput();
            return;
        }
        sparkleEffect.Play();
        ScoreCorrectDrop(TapAnswer(sequenceId, isCorrect: true));
        CorrectAnsReactionAfterDrag(optionObj, sequenceId);
    }

    public override void RecordAnswer(Answer answer) => base.RecordAnswer(answer with { Index = -1 });

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        SwitchToFirstMouthResolver();
    }

    protected override void OnQuestionAsked(int challenge) => OppStartTime = Clock.Time;

    protected override void OnUpdate()
    {
        RemindIfIdle();
        // Whoever still moves shapes may finish. Touches that move none keep no round open that no mistake can end.
        if (Pointer.IsCarrying)
            OppStartTime = Clock.Time;
        else if (IsWaiting && Clock.Time - OppStartTime > timeForOpprtunity)
            TimeOut();
    }

    protected override void OnOptionsShown(int challenge)
    {
        (currentCellCount, firstHint) = (0, false);
        // Challenges count from 1. The third hides board 1 and shows board 2. The first has no
        // predecessor, so the index is held at 0 and board 0 is hidden and then shown, which is
        // why hiding must come first.
        oppParents[Math.Max(0, challenge - 2)].Active = false;
        oppParents[challenge - 1].Active = true;
    }

    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.ResetLayerOfOption(option);
        // A shape displaced by the last drop may still be flying when the door is solved, and its
        // arrival must not reopen input then.
        if (reopenInput && !challengeCompleted)
            AcceptOptionInput();
    }

    /// <summary>The shapes need not lie where they are about to be shown.</summary>
    protected override void OnLost(int challenge) => ClearBoard();

    protected override void AnswerHostTap()
    {
        // Clearing comes before the jump, so that no shape covers a place the hint is about to
        // show.
        ClearBoard();
        // The flag is false at the start of a challenge, so the first tap gives the hint with one
        // shape, the second the one with all shapes, and the third the first again.
        JumpToSpecificTime(firstHint ? Times.challengeSpecialAnimTime : Times.challangeAutoCompleteTime);
        firstHint = !firstHint;
    }

    private void ClearBoard()
    {
        // Displace ignores shapes that are not on the board. The others take off their own cells,
        // which brings the count back to zero.
        foreach (var option in Options)
            option.interactionObject.Require<Game_425InteractionManager>().Displace();
    }
}
