namespace Tembra.Games.Guided.Game339;

/// <summary>A number line. What follows an answer depends on whether it is the challenge's first.</summary>
public sealed class GP_Game_339_ChallengeController : GuidedController
{
    public const int MarkedChallenge = 2;
    public const int MarkedOption = 8;
    private const float PaleNumber = 0.4f;

    /// <summary>The answers of this challenge that have had their feedback.</summary>
    private int wrongAnsCount;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    protected override double PromptTime =>
        wrongAnsGivenCount > 0 ? Times.challangePromptTime : Times.challengeSpecialAnimTime;

    protected override void OnChallengeStarting(int challenge)
    {
        // Later on, the numbers are on the line already.
        if (challenge == 1)
            FadeCurrentFrames();
        wrongAnsCount = 0;
        HideMarks(_ => true);
    }

    protected override void OpenChallenge(int challenge)
    {
        if (challenge == MarkedChallenge)
            ShowMark(Options[MarkedOption]);
        base.OpenChallenge(challenge);
    }

    /// <summary>The number that the question started from is no longer the one to look at.</summary>
    protected override void OnCorrect(Answer answer) => HideMarks(option => option != answer.Option);

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        wrongAnsCount++;
    }

    /// <summary>One more or one less shows only beside the other numbers.</summary>
    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, SkipFadeTime, PaleNumber);

    protected override double FeedbackTime(Answer answer) =>
        wrongAnsCount == 0 ? base.FeedbackTime(answer)
        : answer.IsCorrect ? Times.challangeAutoCompleteTime
        : Times.challangeFailedPromptTime;
}
