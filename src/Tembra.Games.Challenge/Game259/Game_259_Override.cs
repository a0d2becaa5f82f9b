namespace Tembra.Games.Challenge.Game259;

/// <summary>
/// Each challenge has two right options. The first is only marked, and the second brings the feedback.
/// </summary>
public sealed class Game_259_Override : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5, ClearsMarks = true };

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override void CountCorrectAnswer(Answer answer)
    {
        base.CountCorrectAnswer(answer);
        if (HasAllCorrectAnswers)
            return;
        promptOnce = false;
        AcceptOptionInput();
    }

    /// <summary>
    /// Whether a section follows is settled at the tap, so that two quick right taps do not both start it.
    /// </summary>
    protected override async Task FollowUp(Answer answer)
    {
        if (answer.IsCorrect && !HasAllCorrectAnswers)
            return;
        await WaitForSecondAsync(FeedbackDelay);
        await PlayFeedback(answer);
        SetVariablesBeforeAnswerCheck();
    }
}
