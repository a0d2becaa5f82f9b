namespace Tembra.Games.Challenge.Game348;

/// <summary>
/// A button, or the grip on a piece of food. A grip is an unseen child of its picture, so that the keyboard's frame can
/// go along with the food while the picture stays.
/// </summary>
public sealed class Game_348_InteractionManager : GameOption<Game_348_ChallengeControllerOverride>, IDraggable
{
    public const string Grip = "Grip";

    public enum InteractionType
    {
        /// <summary>A cell of the top row.</summary>
        OptionObject1,
        OptionObject2,

        /// <summary>The top row's food on the tray.</summary>
        DragableObject1,
        DragableObject2,
        SubmitButton,
    }

    public required InteractionType objIntType;

    public bool CanBeDragged => Owner.Require<Collider>().Enabled && (IsTappable || !Game.endSequenceStarted);

    protected override bool IsDraggable => objIntType != InteractionType.SubmitButton;
    protected override bool TakesTap =>
        base.TakesTap && !Game.IsFoodOut && Game.endSequenceStarted == Game.endSequenceOptions.Contains(Owner);

    private bool IsCell => objIntType is InteractionType.OptionObject1 or InteractionType.OptionObject2;
    private int Row => objIntType is InteractionType.OptionObject1 or InteractionType.DragableObject1 ? 0 : 1;

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged)
            return;
        Game.objectToDrag.Position = Owner.Position = position;
    }

    public override void Press()
    {
        if (!Game.IsFoodOut && CanBeDragged)
            base.Press();
    }

    public override void Drag() => CarryTo(Pointer.Position);

    public void LetGo()
    {
        if (IsDraggable)
            (shouldMove, Owner.LocalPosition) = (false, Vector2.Zero);
    }

    protected override void PickUp()
    {
        shouldMove = true;
        Game.PickUpFood(Row, IsCell, Owner.Position);

        // The cell that empties may be this one, which the child must still be able to carry.
        Owner.Require<Collider>().Enabled = true;
    }

    protected override void Drop(SceneObject? zone)
    {
        LetGo();
        if (IsCell)
            Owner.Require<Collider>().Enabled = Owner.Parent!.Picture().Alpha > 0;

        if (IsCell && Game.IsFoodOffGraph)
            Game.MoveObjToPosFromGraph(Row);
        else if (IsCell)
            Game.MoveObjToInitPosition(Row);
        else if (Game.IsFoodOverGraph)
            Game.DropObjectToTarget(Row);
        else
            Game.MoveObjToAPosition(Owner.Position, Game.objectToDrag, setOppVariable: true);
    }

    protected override void SubmitTap()
    {
        if (Game.endSequenceStarted)
            Game.ChooseEndOption(Owner);
        else
            base.SubmitTap();
    }
}
