namespace Tembra.Games.Challenge.Game654;

/// <summary>
/// An answer, which dips together with its parent, or a stamp, which is dragged while the answers are shut.
/// </summary>
public sealed class Game_654_Override_InteractionManager
    : GameOption<Game_654_Override_ChallenegeController>,
        IDraggable
{
    /// <summary>The outlines on which a stamp can be let go.</summary>
    public SceneObject[] outlines = [];

    public bool CanBeDragged => IsDraggable && Game.canTouchAOptions;

    public override void Press()
    {
        if (CanBeDragged && !shouldMove)
            PickUp();
    }

    public override void Drag()
    {
        if (!CanBeDragged || !shouldMove)
            return;
        Owner.Position = Pointer.Position - grabOffset;
        // Whoever only taps it has yet to be shown how it is done.
        if (!Pointer.IsTap)
            Game.NoteMove();
    }

    public void CarryTo(Vector2 position)
    {
        if (shouldMove)
            Owner.Position = position;
    }

    public override void Release()
    {
        if (!CanBeDragged || !shouldMove)
            return;
        Game.SetVariablesBeforeAnswerCheck();
        Game.canTouchAOptions = shouldMove = false;
        if (GetClosestObject() is { } outline)
            Game.CheckForDragDropObject(Owner, outline);
        else
            Game.MoveObjToAPositionNew(Owner);
    }

    protected override void SubmitTap()
    {
        if (effectManagerInstance.isMouseOverEffect && Owner.Parent is { Scale.X: 1 } parentObject)
            Run(() => VisualEffetManager.MouseOverEffect(parentObject));
        base.SubmitTap();
    }

    private SceneObject? GetClosestObject() =>
        outlines.Where(Touches).MinBy(outline => Vector2.Distance(outline.Position, Owner.Position));
}
