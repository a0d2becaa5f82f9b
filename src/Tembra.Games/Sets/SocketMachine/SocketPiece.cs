namespace Tembra.Games.Sets.SocketMachine;

/// <summary>A ball or a star, which goes into the sockets.</summary>
public abstract class SocketPiece : LoosePiece
{
    public const string SocketArea = "Option Objects";

    public required bool isBall;

    protected SocketsController ManagerInstance = null!;

    public override bool CanBeDragged => Enabled && ManagerInstance.canDragItem;

    protected override SpriteRenderer Picture => Owner.Part(OptionPart.Picture).Picture();

    private bool isInsideSocket => IsOver(SocketArea);

    protected override void OnCreate() => ManagerInstance = World.Find<SocketsController>()!;

    /// <summary>One too many goes back, or the counts could never be met.</summary>
    protected override bool Deliver()
    {
        if (!isInsideSocket || (isBall ? ManagerInstance.HasEnoughBalls : ManagerInstance.HasEnoughStars))
            return false;
        if (isBall)
            ManagerInstance.DropBall(Owner.Position);
        else
            ManagerInstance.DropStar(Owner.Position);
        return true;
    }
}
