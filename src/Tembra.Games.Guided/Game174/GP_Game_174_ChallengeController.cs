namespace Tembra.Games.Guided.Game174;

/// <summary>The timeline plays on while the child chooses, and a right answer brings the shape of a thing.</summary>
public sealed class GP_Game_174_ChallengeController : ChallengeController
{
    public const int ChallengeCount = 3;
    private const double ShapeDelay = 1;

    public required float fadeduraiton;
    public float fadeHalfValue = 0.5f;
    public required AudioClip shapeSparkleAudiClip;

    // By challenge. The question mark gives way to the shape.
    public required IReadOnlyList<ParticleEmitter> sparkles;
    public required IReadOnlyList<SpriteRenderer> questionMarks;
    public required IReadOnlyList<SpriteRenderer> correctAnswerShapes;
    public required IReadOnlyList<ParticleEmitter> shapeSparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        };

    /// <summary>Once the child has had a go, idleness ends the challenge too.</summary>
    protected override bool MistakesEndChallenge =>
        base.MistakesEndChallenge && wrongAnsGivenCount is 0 or WrongAnswerLimit;

    protected override void OnQuestionAsked(int challenge) => PlayOn();

    /// <summary>The child may still find the right answer, and is reminded and moved on as before its first.</summary>
    protected override void OnMistakeExplained(int challenge) => challengeCompleted = false;

    public void FadeInSprite(SpriteRenderer picture) => Fade(picture, 1, fadeduraiton);

    public void FadeHalfSprite(SpriteRenderer picture) => Fade(picture, fadeHalfValue, fadeduraiton);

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

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        await HighlightShapeOverObject();
    }

    private async Task HighlightShapeOverObject()
    {
        var index = ChallengeId - 1;
        await WaitForSecondAsync(ShapeDelay);
        var (shape, answer) = (correctAnswerShapes[index], Options.First(option => option.IsCorrect));
        var place = shape.Owner.Position;
        shape.Owner.Position = answer.interactionObject.Position;
        FadeInSprite(shape);
        Fade(questionMarks[index], 0, fadeduraiton);
        await shape.Owner.MoveTo(place, fadeduraiton);
        shapeSparkles[index].Play();
        audioManagerInstance.PlayAudioClip(shapeSparkleAudiClip);
    }
}
