namespace Tembra.Games.Challenge.Game086;

/// <summary>The thing that is tapped at each step of the ending. A step that is not tapped starts by itself.</summary>
public sealed class Game_086_EndGameScript : Tappable
{
    public double[] endGameSeqTime = [];

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private ChallengeController game = null!;
    private int endGameChallengeID;
    private bool allowEndGameInteraction;

    public override bool IsOpen => allowEndGameInteraction;

    public void EndGameStarted()
    {
        game.ShowFrontAvatar();
        game.timeLineControllerInstance.Pause();
        Owner.Require<Collider>().Enabled = allowEndGameInteraction = true;
        Watch.Await(StartEndGameAnimation);
        if (endGameChallengeID == 0 && game.Rules.tutorialHandObject is { } hand)
            (hand.Position, hand.Active) = (Owner.Position, true);
    }

    protected override void OnCreate() => game = World.Find<ChallengeController>()!;

    protected override void Act()
    {
        Watch.Done();
        StartEndGameAnimation();
    }

    private void StartEndGameAnimation()
    {
        Owner.Require<Collider>().Enabled = allowEndGameInteraction = false;
        game.timeLineControllerInstance.PauseAndJumpToTime(endGameSeqTime[endGameChallengeID++]);
        game.Celebrate();
        game.Rules.tutorialHandObject?.Active = false;
    }
}
