namespace Tembra.Games.Kit.Scripts;

/// <summary>Holds the timeline until its object is tapped, and beckons meanwhile.</summary>
internal sealed class TapGate : Tappable
{
    private const double BeckonEvery = 1.5;

    /// <summary>After that the story goes on by itself, for a child who only wants to listen.</summary>
    private const double Patience = 20;

    public bool IsWaiting { get; private set; }

    public override bool IsOpen => IsWaiting;

    private static ChallengeController Game => World.Find<ChallengeController>()!;

    public void Close()
    {
        IsWaiting = true;
        Game.PauseTimeline();
        GameController.CallOnInactivityStartDelegate(true);
        Every(BeckonEvery, Beckon, firstAfter: 0);
    }

    private void Beckon()
    {
        if (Game.IdleTime > Patience)
            Act();
        else
            Owner.Play(Motions.Pulse);
    }

    protected override void Act()
    {
        IsWaiting = false;
        CancelCalls();
        Game.PlayOn();
    }
}
