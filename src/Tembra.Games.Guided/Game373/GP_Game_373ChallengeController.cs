namespace Tembra.Games.Guided.Game373;

/// <summary>
/// A card covers part of the question until the first mistake. Prompts and feedback differ before and after that.
/// </summary>
public sealed class GP_Game_373ChallengeController : GuidedController
{
    /// <summary>By challenge, from 2: the feedback for a right answer given while the card is still there.</summary>
    public required IReadOnlyList<double> CorrectNonSfxJump;
    public required SceneObject cardObj;

    private bool incorrectAnsGiven;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Mark,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
        };

    protected override double PromptTime =>
        incorrectAnsGiven ? Times.challangeFailedPromptTime : Times.challangePromptTime;

    public void IncorretAnswerGiven() => incorrectAnsGiven = true;

    protected override void OnChallengeStarting(int challenge) => (cardObj.Active, incorrectAnsGiven) = (true, false);

    protected override double FeedbackTime(Answer answer) =>
        (answer.IsCorrect, incorrectAnsGiven) switch
        {
            (true, false) => CorrectNonSfxJump[ChallengeId - 2],
            (true, true) => base.FeedbackTime(answer),
            (false, false) => Times.challangeAutoCompleteTime,
            (false, true) => Times.challengeSpecialAnimTime,
        };
}
