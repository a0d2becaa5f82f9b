namespace Tembra.Games.Challenge.Game625;

/// <summary>The child answers questions about a book's pictures, and may tap the book to hear what they show.</summary>
public sealed class Override_Game_625_ChallengeController : ChallengeTapController
{
    /// <summary>A tap on the book has started its section, which has not yet ended.</summary>
    private bool bookInteracted;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { SkipFadeTime = 0.5 };

    public void AfterBookInteraction()
    {
        bookInteracted = true;
        PauseTimeline();
        JumpToSpecificTime(Times.challangeFailedPromptTime);
    }

    public void BookPrompt()
    {
        if (!bookInteracted)
            return;
        bookInteracted = false;
        QuestionFinished();
    }

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);
}
