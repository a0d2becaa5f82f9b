namespace Tembra.Games.Guided.Game086;

/// <summary>The pictures of one challenge.</summary>
public sealed record SpriteContainer(IReadOnlyList<SpriteRenderer> sprites);

/// <summary>A tap game in which having a go is enough: any answer completes its challenge and earns full marks.</summary>
public sealed class GP_Game_086_ChallengeController : ChallengeController
{
    public const int GradedChallenges = 3;

    private const double ContentDelay = 1;

    public required IReadOnlyList<SpriteRenderer> itemBoxes;
    public required ParticleEmitter sparkles;

    // By challenge.
    public required IReadOnlyList<SpriteContainer> allSprites;
    public required IReadOnlyList<SceneObject> opportunityContent;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            FeedbackDelay = 0,
        };

    /// <summary>Once the child has had a go, idleness ends the challenge too.</summary>
    protected override bool MistakesEndChallenge =>
        base.MistakesEndChallenge && wrongAnsGivenCount is 0 or WrongAnswerLimit;

    public override void IntroFinished()
    {
        base.IntroFinished();
        FadeBoxes(1);
    }

    /// <summary>The child may still find the right answer, and is reminded and moved on as before its first.</summary>
    protected override void OnMistakeExplained(int challenge) => challengeCompleted = false;

    protected override void OnFeedbackOver(int challenge)
    {
        FadeSprites(0);
        HandleOpportunityObjects();
    }

    public override void SkipAnimFinished()
    {
        FadeSprites(0);
        base.SkipAnimFinished();
        HandleOpportunityObjects();
    }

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

    private void FadeBoxes(float alpha)
    {
        foreach (var box in itemBoxes)
            Fade(box, alpha);
    }

    private void FadeSprites(float alpha)
    {
        foreach (var picture in allSprites[ChallengeId - 1].sprites)
            Fade(picture, alpha);
    }

    private void HandleOpportunityObjects() =>
        After(
            ContentDelay,
            () =>
            {
                foreach (var (index, content) in opportunityContent.Index())
                    content.Active = ChallengeId == index + 1;
            }
        );
}
