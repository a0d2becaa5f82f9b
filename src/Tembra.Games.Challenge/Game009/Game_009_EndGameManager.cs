namespace Tembra.Games.Challenge.Game009;

/// <summary>
/// The thing that the child may tap at the end. Without a tap the game goes on by itself after a while.
/// </summary>
public sealed class Game_009_EndGameManager : Tappable
{
    public required double endGameSeqTime;

    private bool allowEndGameInteraction;

    public override bool IsOpen => allowEndGameInteraction;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;
    private static TimeLineManager timeLineManager => World.Find<TimeLineManager>()!;

    public void EndGameStarted()
    {
        timeLineManager.Pause();
        TakeTaps(true);
        Watch.Await(StartEndGameAnimation);
    }

    protected override void Act()
    {
        Watch.Done();
        StartEndGameAnimation();
    }

    private void StartEndGameAnimation()
    {
        timeLineManager.PauseAndJumpToTime(endGameSeqTime);
        TakeTaps(false);
    }

    private void TakeTaps(bool on)
    {
        allowEndGameInteraction = on;
        Get<Collider>()?.Enabled = on;
    }
}
