namespace Tembra.Games.Guided.Game481;

/// <summary>
/// The child answers from the first challenge on. The right option rocks as a hint, and flies to its place.
/// </summary>
public sealed class ChallengeController_GP_Game481_Override : ChallengeController
{
    private const int UnhintedChallenge = 3;
    private const double OneRock = 0.2;
    private const double FlightDelay = 0.6;
    private const float targetScale = 1.2f;
    private const double timeToLerp = 0.3;

    /// <summary>By challenge, what shows the answer in place.</summary>
    public required IReadOnlyList<SceneObject> correctAnswer;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            Cheer = Cheer.Plain | Cheer.Reward,
            WrongAnswers = WrongAnswerRule.Counted,
            StopsWiggles = StopsWiggles.All,
            ThirdWrongAnswer = GiveUpRule.TimedOut with { CountsSuccess = true },
        };

    public void Enlarge(SceneObject thing) => thing.ScaleTo(thing.Scale * targetScale, timeToLerp);

    public void RockOnce(SceneObject thing) => Wiggles.Shake(thing, OneRock, cycles: 1);

    protected override void OnQuestionAsked(int challenge) => HintIn(challenge);

    /// <summary>A child who errs needs the hint all the more.</summary>
    protected override void OnMistakeExplained(int challenge) => HintIn(challenge);

    protected override void OnCorrect(Answer answer)
    {
        var place = correctAnswer[answer.Challenge - 1];
        answer.Object.ScaleTo(targetScale, timeToLerp);
        After(
            FlightDelay,
            () =>
                answer
                    .Object.Require<TransformAnimation>()
                    .MoveTo(place.Position, withScaling: true, _ => place.Active = true)
        );
    }

    protected override void OnWrong(Answer answer) => RockOnce(answer.Object);

    private void HintIn(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect && challenge != UnhintedChallenge))
            Wiggles.Rock(option.interactionObject, Wiggler.ShakeTime);
    }
}
