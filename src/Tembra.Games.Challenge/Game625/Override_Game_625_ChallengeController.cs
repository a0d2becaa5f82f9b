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

    /// <summary>Who touches the friends while the book tells of them only follows it, unless that is the answer.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (!bookInteracted || Options[itemSeqId].IsCorrect || Pointer.TakenByKey is not null)
            base.CheckForCorrectAnswer(itemSeqId);
    }

    /// <summary>It breaks the telling off.</summary>
    protected override void OnAnswer(Answer answer) => bookInteracted = false;

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeSpeed, 1);
}
