namespace Tembra.Games.Challenge.Sets.HelpBooks;

/// <summary>A book that explains things when it is tapped, for as long as the options take taps.</summary>
public abstract class HelpBook : Tappable
{
    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => BookInteractionDone(World.Find<ChallengeController>()!);

    private static void BookInteractionDone(ChallengeController game)
    {
        game.PauseTimeline();
        game.JumpToSpecificTime(game.Times.challengeSpecialAnimTime);
    }
}
