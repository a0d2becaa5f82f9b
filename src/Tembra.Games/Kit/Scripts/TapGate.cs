namespace Tembra.Games.Kit.Scripts;

/// <summary>Holds the timeline until its object is tapped, and beckons meanwhile.</summary>
internal sealed class TapGate : Tappable
{
    private const double BeckonEvery = 1.5;

    public bool IsWaiting { get; private set; }

    public override bool IsOpen => IsWaiting;

    private static ChallengeController Game => World.Find<ChallengeController>()!;

    public void Close()
    {
        IsWaiting = true;
        Game.PauseTimeline();
        GameController.CallOnInactivityStartDelegate(true);
        Every(BeckonEvery, () => Owner.Play(Motions.Pulse), firstAfter: 0);
    }

    protected override void Act()
    {
        IsWaiting = false;
        CancelCalls();
        Game.PlayOn();
    }
}
