namespace Tembra.Games.Mechanics;

/// <summary>An item that is dragged from a cart onto a tray, from one slot to another, and off the tray again.</summary>
public abstract class TrayItem : LoosePiece
{
    private const double ReturnTime = 0.5;

    public required TYPE type;
    public required Collider tray;
    public bool isPlaced;

    /// <summary>The slot that it holds; -1 for none.</summary>
    public int SlotNumber = -1;

    private bool isReturning;

    public enum TYPE
    {
        Object_A,
        Object_B,
    }

    public override bool CanBeDragged => ManagerInstance.LetsDrag(this) && !isReturning;

    protected override AudioClip? PickUpSound => null;

    private bool isInTray => Owner.Require<Collider>().IsTouching(tray);
    private static ITrayGame ManagerInstance => World.Find<ITrayGame>()!;

    public override void Press()
    {
        var home = originalPosition;
        base.Press();
        if (isPlaced)
            originalPosition = home;
    }

    public void MoveToCart()
    {
        MoveToOriginalPos();
        ManagerInstance.RemoveFromTray(this);
    }

    public void MoveToOriginalPos()
    {
        isReturning = true;
        Owner
            .MoveTo(originalPosition, ReturnTime)
            .Ease(Ease.Linear)
            .Then(() => (isPlaced, isReturning, SlotNumber) = (false, false, -1));
    }

    /// <summary>It stays on the stage, whether the tray has taken it or not.</summary>
    protected override bool Deliver()
    {
        if (isPlaced)
            ManagerInstance.RemoveFromTray(this);
        if (!isInTray || !ManagerInstance.DroponTray(this))
            MoveToOriginalPos();
        return false;
    }

    protected override void GoBack()
    {
        if (!isPlaced && !isReturning)
            base.GoBack();
    }
}
