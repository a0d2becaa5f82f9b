namespace Tembra.Games.Sets.Roads;

/// <summary>
/// The bus: it is driven along the road, stopped when it strays, and has answered once it reaches the checkpoint.
/// </summary>
public abstract class RoadHandle : GameOption<RoadController>, IDraggable
{
    /// <summary>The bus cannot be moved until it is picked up again.</summary>
    public bool incorrectPortionPassed;

    /// <summary>Where the bus started in this challenge.</summary>
    public Vector2 previousHitMaskCollider;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    protected override bool LiesAnywhere => true;

    /// <summary>
    /// It catches up with a finger that has taken hold beside its middle, or else it would leave the road in a bend.
    /// </summary>
    public override void Drag()
    {
        if (IsBeingDragged && !incorrectPortionPassed && grabOffset.Length() is > 0 and var apart)
        {
            var step = Vector2.Distance(Pointer.Position - grabOffset, Owner.Position);
            grabOffset *= Math.Max(0, 1 - step / apart);
        }
        CarryTo(Pointer.Position - grabOffset);
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsBeingDragged || incorrectPortionPassed)
            return;
        Owner.Position = position;
        DraggingPart();
    }

    /// <summary>
    /// Letting go is no answer. Over its first target the bus goes back onto the road; elsewhere it stays.
    /// </summary>
    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        Park();
        if (Touches(Option?.targetObjData[0].targetObject))
            Game.DistanceUpdateOfObject();
        Game.AcceptOptionInput();
    }

    protected override void PickUp()
    {
        incorrectPortionPassed = false;
        base.PickUp();
    }

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner != Game.Checkpoint || Game.challengeCompleted)
            return;
        LetGo();
        Game.CheckForDDCorrectAnswer(Owner, other.Owner, sequanceId);
    }

    /// <summary>One step along the road, which ends the drag if the bus has strayed.</summary>
    private void DraggingPart()
    {
        if (Game.FollowRoad(Owner.Position))
            return;
        LetGo();
        Game.IncorrectAreaBreached();
    }

    /// <summary>Takes the bus out of the child's hand, or out of the keyboard's.</summary>
    private void LetGo()
    {
        Park();
        if (World.Find<KeyboardAccessibilityManagerGenericScript>() is { initDrag: true } keyboard)
            keyboard.ResetTempHighlightedObject();
    }

    private void Park()
    {
        (incorrectPortionPassed, shouldMove, Owner.Scale) = (true, false, effectManagerInstance.initialObjScale);
        effectManagerInstance.ResetLayerOfOption(Owner);
    }
}
