namespace Tembra.Games.Guided.Game034;

/// <summary>A ball or a star, which goes into the sockets. Its first child is its picture.</summary>
public sealed class GP_Game_034_DragDrop : LoosePiece
{
    public const string SocketArea = "Option Objects";

    public required bool isBall;

    private GP_Game_034_OverrideController ManagerInstance = null!;

    public override bool CanBeDragged => Enabled && ManagerInstance.canDragItem;

    protected override SpriteRenderer Picture => Owner.Children[0].Picture();

    private bool isInsideSocket => IsOver(SocketArea);

    protected override void OnCreate() => ManagerInstance = World.Find<GP_Game_034_OverrideController>()!;

    protected override void OnPickUp() =>
        (isBall ? ManagerInstance.tutorialHandForBall : ManagerInstance.tutorialHandForStar).Active = false;

    /// <summary>One too many goes back, or the counts could never be met.</summary>
    protected override bool Deliver()
    {
        if (!isInsideSocket || (isBall ? ManagerInstance.HasEnoughBalls : ManagerInstance.HasEnoughStars))
            return false;
        if (isBall)
            ManagerInstance.DropBall();
        else
            ManagerInstance.DropStar();
        return true;
    }
}
