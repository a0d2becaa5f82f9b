namespace Tembra.Games.Guided.Game086;

/// <summary>
/// A tap game in which having a go is enough: any answer completes its challenge and earns full marks.
/// </summary>
public sealed class GP_Game_086_ChallengeController : ChallengeController
{
    public const int GradedChallenges = 3;

    public required ParticleEmitter sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            FeedbackDelay = 0,
        };

    /// <summary>Once the child has had a go, idleness ends the challenge too.</summary>
    protected override bool MistakesEndChallenge =>
        base.MistakesEndChallenge && wrongAnsGivenCount is 0 or WrongAnswerLimit;

    /// <summary>The child may still find the right answer, and is reminded and moved on as before its first.</summary>
    protected override void OnMistakeExplained(int challenge) => challengeCompleted = false;

    protected override void OnCorrect(Answer answer) => sparkles.PlayAt(answer.Object.Position);

    protected override void OnWrong(Answer answer)
    {
        challengeCompleted = true;
        CountSuccess();
    }

    protected override void PlayWrongSound(Answer answer)
    {
        if (ChallengeId > 1)
            base.PlayWrongSound(answer);
    }

    protected override void CountSuccess()
    {
        if (challengeCompleted)
            uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;
    }
}
