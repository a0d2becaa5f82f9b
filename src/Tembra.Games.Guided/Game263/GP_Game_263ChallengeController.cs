namespace Tembra.Games.Guided.Game263;

/// <summary>
/// A drag game of three challenges, in the last of which letting go beside the target is a mistake too.
/// </summary>
public sealed class GP_Game_263ChallengeController : GuidedDragController
{
    public const int StrictChallenge = 3;

    private const int SpecialChallenge = 2;

    private static readonly PlayRules Lenient = PlayRules.GuidedDrag with
    {
        Mouths = Mouths.FirstAtEnd,
        WrongAnswers = WrongAnswerRule.AlwaysCounted,
        ThirdWrongAnswer = GiveUpRule.Passed,
    };

    private static readonly PlayRules Strict = Lenient with { StrayDropIsWrong = true };

    public override PlayRules PlayRules => ChallengeId == StrictChallenge ? Strict : Lenient;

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
        timeLineControllerInstance.Pause();
        timeLineControllerInstance.playableDirector.Time = Times.challengeSpecialAnimTime;
    }

    protected override void ReactToWrongAnswer() { }

    /// <summary>Under the challenge's own number, unlike every other answer.</summary>
    protected override void RecordStrayDrop(Answer answer) =>
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, $"{answer.Index + 1}");

    protected override void CarryToTarget(Answer answer)
    {
        if (StaticGameValues.ShouldCorrectObjMoveToTarget)
            TransformAnimation.Fly(
                answer.Object,
                answer.Target!.spriteObject!.Position,
                withScaling: false,
                _ => Land(answer)
            );
        else
            Land(answer);
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers)
            return base.FollowUpDrop(answer);
        CorrectAnswerFinished();
        return Task.CompletedTask;
    }
}

/// <summary>A block, for which another block is no place to be dropped.</summary>
public sealed class GP_Game_263InteractionManager : GameOption<GP_Game_263ChallengeController>;
