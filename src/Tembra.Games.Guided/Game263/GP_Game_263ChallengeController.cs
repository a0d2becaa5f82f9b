/*
 * Adapts the guided drag game to three challenges. A right answer in challenge 2 moves the
 * timeline to a time that the scene supplies, and a drop finishes the answer here unless all
 * answers are in.
 */
namespace Tembra.Games.Guided.Game263;

/// <summary>A drag game of three challenges.</summary>
public sealed class GP_Game_263ChallengeController : GuidedDragController
{
    /// <summary>
    /// Game263Scene takes its RoundCount from this, so the two stay equal.
    /// </summary>
    public const int Challenges = 3;

    private const int SpecialChallenge = 2;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.FirstAtEnd,
            ThirdWrongAnswer = GiveUpRule.Passed,
        };

    public override void StartEndGameAnimation()
    {
        LipSync.IsHandGestureRequired = false;
        base.StartEndGameAnimation();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (IsDemonstrating)
            PlayCorrectSound(answer);
        if (ChallengeId != SpecialChallenge)
            return;
        // Jumps to challengeSpecialAnimTime, which the scene sets to the start of the round's
        // Correct steps.
        timeLineControllerInstance.Pause();
        timeLineControllerInstance.playableDirector.Time = Times.challengeSpecialAnimTime;
    }

    protected override void ReactToWrongAnswer() { }

    /// <summary>
    /// Land runs from the callback, once the flight is over.
    /// </summary>
    protected override void CarryToTarget(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    protected override Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers)
            return base.FollowUpDrop(answer);
        // The base follow-up is skipped on this path, so the answer is finished here.
        CorrectAnswerFinished();
        return Task.CompletedTask;
    }
}

/// <summary>A block, for which another block is no place to be dropped.</summary>
public sealed class GP_Game_263InteractionManager : GameOption<GP_Game_263ChallengeController>;
