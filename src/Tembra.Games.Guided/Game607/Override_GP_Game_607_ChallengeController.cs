/*
 * Runs a drag game in which tiles fill an outline, on top of a base class that handles the drags
 * and their answers. The end of a prompt or of a correction arms both the rocking hint and the
 * minute; OnUpdate then advances the clock, and a wrong drop disarms it. While isDragging is set
 * the hint cannot start, countsMinute gates the clock, and elapsedTime survives a pause and
 * returns to zero when a target is filled. The option class at the end stops the hint before its
 * base handles the pick-up.
 */
namespace Tembra.Games.Guided.Game607;

/// <summary>
/// The child drags tiles into an outline: one in each of the first two challenges, and then six. Challenge 3 has a
/// minute for each, and any finished outline earns the game's full marks.
/// </summary>
public sealed class Override_GP_Game_607_ChallengeController : GuidedDragController
{
    public const int TimedChallenge = 3;
    private const int TilesOfWholeOutline = 6;
    private const double Minute = 60;
    private const double spriteFadeDuration = 0.5;

    /// <summary>By challenge.</summary>
    public required SpriteRenderer[] topShapeOutlines;
    public required SceneObject optionForInfiniteWiggle;

    private bool isDragging;

    /// <summary>The minute is being counted. A wrong drop pauses it until its correction is over.</summary>
    private bool countsMinute;
    private double elapsedTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Demonstration = Demonstration.Jumps,
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = new() { Record = GiveUpRecord.UnderChallenge },
        };

    /// <summary>
    /// From challenge 3 on this is false whatever the base says; there CalculateMinute starts
    /// OnThirdMistake by the clock.
    /// </summary>
    protected override bool GivesUp => base.GivesUp && ChallengeId < TimedChallenge;

    /// <summary>
    /// Challenges count from 1 and the array from 0, so challenge 3 reads index 2.
    /// </summary>
    private SpriteRenderer Outline => topShapeOutlines[ChallengeId - 1];

    public void FadeInTopShapeOutline() => Fade(Outline, 1, spriteFadeDuration);

    public void FadeInOptions() => FadeOptions(_ => true, spriteFadeDuration, 1);

    public void CheckOppOneAnswer(int sequenceId) => base.Demonstrate(sequenceId);

    public void PlayRewardAnimationForOppOne() => PlayRewardAt(topShapeOutlines[0].Owner.Position);

    public void Wiggle(SceneObject optionTransform) => Wiggles.Shake(optionTransform);

    /// <summary>The child has picked a tile up.</summary>
    public override void StopInfiniteWiggle()
    {
        Wiggles.StopAll();
        isDragging = true;
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        CheckForInfiniteWiggle();
        CheckForSkipSequence();
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        CheckForInfiniteWiggle();
        CheckForSkipSequence();
    }

    /// <summary>
    /// Wrong answers bypass the base and are reported by position counted from 1: the tile with
    /// index 0 is written as "1".
    /// </summary>
    public override void RecordAnswer(Answer answer)
    {
        if (answer.IsCorrect)
            base.RecordAnswer(answer);
        else
            QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, $"{answer.Index + 1}");
    }

    protected override void OnChallengeStarting(int challenge)
    {
        isDragging = false;
        if (challenge >= TimedChallenge)
            Rules.totalCorrectOptionsInEachChallenge = TilesOfWholeOutline;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        CalculateMinute();
    }

    protected override void Demonstrate(int option) => CheckOppOneAnswer(option);

    protected override void OnWrong(Answer answer)
    {
        if (countsMinute)
            GameLog.Write("Calculation stopped.");
        countsMinute = false;
    }

    protected override void CountSuccess()
    {
        // An outline that still lacks tiles, or one filled in a demonstration, brings neither
        // reward nor marks.
        if (!challengeCompleted || IsDemonstrating)
            return;
        PlayRewardAt(Outline.Owner.Position);
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
    }

    protected override void CarryToTarget(Answer answer) => Land(answer);

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        // Without its collider a filled place can no longer be hit by the next tile, and that tile
        // gets a full minute.
        answer.Target?.targetObject?.Require<Collider>().Enabled = false;
        elapsedTime = 0;
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        // As long as places are empty, the base's follow-up is skipped and input simply reopens;
        // the tile that completes the outline goes to the base.
        if (HasAllCorrectAnswers)
            return base.FollowUpDrop(answer);
        WaitForAnswer();
        return Task.CompletedTask;
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        // Has to come before the check, which would otherwise still see a drag and leave the hint
        // at rest.
        isDragging = false;
        CheckForInfiniteWiggle();
    }

    protected override Task ShowAnswer() => FillPlaces();

    private void CheckForInfiniteWiggle()
    {
        if (ChallengeId == HintedChallenge && !isDragging)
            Wiggles.Rock(optionForInfiniteWiggle);
    }

    private void CheckForSkipSequence() => countsMinute = ChallengeId == TimedChallenge;

    private void CalculateMinute()
    {
        countsMinute &= !challengeCompleted;
        // The sum sits inside the condition, so time runs only while countsMinute holds, but it
        // does run during a drag. If the minute ends with a tile in hand, nothing happens until
        // the tile is let go, and a correct drop sets the clock back first.
        if (!countsMinute || (elapsedTime += Clock.Delta) < Minute || !StandsOpen || Pointer.IsCarrying)
            return;
        GameLog.Write("A minute has passed.");
        Run(OnThirdMistake);
    }
}

/// <summary>A tile that stops the hint as it is picked up.</summary>
public sealed class Override_GP_Game_607_InteractionManager : GameOption<Override_GP_Game_607_ChallengeController>
{
    protected override void PickUp()
    {
        Game.StopInfiniteWiggle();
        base.PickUp();
    }
}
