namespace Tembra.Games.Sets.Zebras;

/// <summary>A zebra on the land. Picking it up silences the host.</summary>
public abstract class ZebraDrag<TManager> : LoosePiece
    where TManager : ZebraManager
{
    protected TManager managerInstance = null!;

    public override bool CanBeDragged => managerInstance.canDragZebra;

    protected bool isInsidePool => IsOver(Paddock.PondName);

    protected override void OnCreate() =>
        managerInstance = World.Find<TManager>() ?? throw new InvalidOperationException($"{this} is in no zebra game.");

    /// <summary>A prompt that is cut short never reaches the signal that would restart the idle clock.</summary>
    protected override void OnPickUp()
    {
        managerInstance.timeLineControllerInstance.Pause();
    }
}
