namespace Tembra.Games.Challenge.Game009;

/// <summary>
/// The thing that the child may tap at the end. Without a tap the game goes on by itself after a while.
/// </summary>
public sealed class Game_009_EndGameManager : Tappable
{
    public required int maxDurationOfEndGame;
    public required double endGameSeqTime;

    private bool allowEndGameInteraction;

    public override bool IsOpen => allowEndGameInteraction;

    private static TimeLineManager timeLineManager => World.Find<TimeLineManager>()!;

    public void EndGameStarted()
    {
        timeLineManager.Pause();
        TakeTaps(true);
        After(maxDurationOfEndGame, StartEndGameAnimation);
    }

    protected override void Act()
    {
        CancelCalls();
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
