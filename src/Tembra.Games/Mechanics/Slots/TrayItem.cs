namespace Tembra.Games.Mechanics.Slots;

/// <summary>An item that is dragged from the cart onto the tray. A touch sends it back from there.</summary>
public abstract class TrayItem : Component, IDraggable
{
    private const double ReturnTime = 0.5;

    public required TYPE type;
    public required Collider tray;
    public bool isPlaced;

    /// <summary>The slot that it holds; -1 for none.</summary>
    public int SlotNumber = -1;
    private bool isDragging;
    private bool isReturning;
    private bool isTakenBack;
    private Settling placing;
    private Vector2 originalPosition;

    public enum TYPE
    {
        Object_A,
        Object_B,
    }

    public bool CanBeDragged => ManagerInstance.LetsDrag(this) && !isReturning;

    private bool isInTray => Owner.Require<Collider>().IsTouching(tray);
    private static ITrayGame ManagerInstance => World.Find<ITrayGame>()!;

    public void Press()
    {
        isTakenBack = isPlaced && placing.IsOver;
        if (isPlaced || isDragging || !CanBeDragged)
            return;
        StaticGameValues.StampTouch();
        (originalPosition, isDragging, Owner.Picture().SortingLayer) = (Owner.Position, true, SortingLayer.Foreground);
    }

    public void CarryTo(Vector2 position)
    {
        if (!isDragging)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = position;
    }

    public void Release()
    {
        if (isTakenBack && isPlaced && CanBeDragged)
            MoveToCart();
        isTakenBack = false;
        if (!isDragging)
            return;
        (isDragging, Owner.Picture().SortingLayer) = (false, SortingLayer.Default);
        if (!CanBeDragged || !isInTray || !ManagerInstance.DroponTray(this))
            Owner.Position = originalPosition;
        else
            placing.Begin();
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

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();
}
