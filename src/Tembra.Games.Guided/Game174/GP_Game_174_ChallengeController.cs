namespace Tembra.Games.Guided.Game174;

/// <summary>The pictures of one challenge.</summary>
public sealed record SpriteList(IReadOnlyList<SpriteRenderer> sprites);

/// <summary>The timeline plays on while the child chooses, and a right answer brings the shape of a thing.</summary>
public sealed class GP_Game_174_ChallengeController : ChallengeController
{
    public const int ChallengeCount = 3;
    private const double ShapeDelay = 1;

    public required float fadeduraiton;
    public float fadeOutValue;
    public float fadeHalfValue = 0.5f;
    public required AudioClip shapeSparkleAudiClip;

    /// <summary>The options of the first challenge, and those of the others.</summary>
    public required IReadOnlyList<SceneObject> optionItems;

    // By challenge. The second of a challenge's sprites gives way to its shape.
    public required IReadOnlyList<SceneObject> opportunityItems;
    public required IReadOnlyList<SpriteList> opportunitySprites;
    public required IReadOnlyList<ParticleEmitter> sparkles;
    public required IReadOnlyList<SpriteRenderer> correctAnswerShapes;
    public required IReadOnlyList<ParticleEmitter> shapeSparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        };

    /// <summary>Once the child has had a go, idleness ends the challenge too.</summary>
    protected override bool MistakesEndChallenge =>
        base.MistakesEndChallenge && wrongAnsGivenCount is 0 or WrongAnswerLimit;

    protected override void OnFeedbackOver(int challenge) => RefreshOppportunityItems();

    protected override void OnQuestionAsked(int challenge) => PlayOn();

    /// <summary>The child may still find the right answer, and is reminded and moved on as before its first.</summary>
    protected override void OnMistakeExplained(int challenge) => challengeCompleted = false;

    public override void SkipAnimFinished()
    {
        RefreshOppportunityItems();
        base.SkipAnimFinished();
    }

    public void FadeInSprite(SpriteRenderer picture) => Fade(picture, 1, fadeduraiton);

    public void FadeOutSprite(SpriteRenderer picture) => Fade(picture, fadeOutValue, fadeduraiton);

    public void FadeHalfSprite(SpriteRenderer picture) => Fade(picture, fadeHalfValue, fadeduraiton);

    public void FadeCurrentOpportunitSprites()
    {
        foreach (var picture in opportunitySprites[ChallengeId - 1].sprites)
            FadeOutSprite(picture);
    }

    /// <summary>Taking part is all that this game asks: any answer earns full marks.</summary>
    protected override void OnAnswer(Answer answer) =>
        uniGameControllerInstance.successfullCompleteChallenges = ChallengeCount;

    protected override void CountSuccess() { }

    protected override void OnCorrect(Answer answer)
    {
        Run(HighlightShapeOverObject);
        sparkles[ChallengeId - 1].Play();
    }

    protected override void OnWrong(Answer answer) => challengeCompleted = true;

    protected override void FadeWrongAnswer(Answer answer)
    {
        if (wrongAnsGivenCount < WrongAnswerLimit - 1)
            base.FadeWrongAnswer(answer);
    }

    private async Task HighlightShapeOverObject()
    {
        var index = ChallengeId - 1;
        await WaitForSecondAsync(ShapeDelay);
        FadeInSprite(correctAnswerShapes[index]);
        FadeOutSprite(opportunitySprites[index].sprites[1]);
        await WaitForSecondAsync(fadeduraiton);
        shapeSparkles[index].Play();
        audioManagerInstance.PlayAudioClip(shapeSparkleAudiClip);
    }

    private void RefreshOppportunityItems()
    {
        foreach (var (index, items) in opportunityItems.Index())
            items.Active = index == ChallengeId;
        (optionItems[0].Active, optionItems[1].Active) = (false, true);
    }
}
