namespace Tembra.Games.Challenge.HelpBooks;

/// <summary>A tap game with a book that explains things when it is tapped. A skip only fades the options.</summary>
public abstract class HelpBookController : RewardHoldController
{
    protected override double CorrectHold => 1;
    protected override double GiveUpDelay => 0.1;
    protected override double SkipDelay => SkipFadeTime;

    public void BookInteractionDone()
    {
        canStartWaitForAnswer = false;
        PauseTimeline();
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }
}
