namespace Tembra.Games.Challenge.HelpBooks;

/// <summary>A tap game with a book that explains things when it is tapped. A skip only fades the options.</summary>
public abstract class HelpBookController : ChallengeTapController
{
    protected static readonly PlayRules HelpBookRules = PlayRules.RewardHold with
    {
        CorrectHold = 1,
        GiveUpDelay = 0.1,
    };

    public override PlayRules PlayRules => HelpBookRules;
    protected override double SkipDelay => SkipFadeTime;

    public void BookInteractionDone()
    {
        canStartWaitForAnswer = false;
        PauseTimeline();
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }
}
