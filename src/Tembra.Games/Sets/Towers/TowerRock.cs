/*
 * Turns a drag into calls on the tower game, with isPileStone deciding whether the object counts
 * as a loose rock or as the tower's handle. PickUp sets shouldMove and Release clears it, so a
 * release without a lift reports no drop.
 */
namespace Tembra.Games.Sets.Towers;

/// <summary>A rock of the pile, the handle by which the top rock comes off the tower, or the finished tower.</summary>
public abstract class TowerRock : GameOption<RockTowerController>, IDraggable
{
    public bool isPileStone;

    public bool CanBeDragged =>
        StaticGameValues.CanClickGameOptions
        && (isPileStone ? Game.CanAddRock : Owner == Game.rockTowerDragObject && Game.CanTakeRock);

    /// <summary>
    /// A drag under way goes on even if CanBeDragged turns false after the lift.
    /// </summary>
    protected override bool IsDraggable => shouldMove || CanBeDragged;

    public override void Release()
    {
        if (!shouldMove)
            return;
        shouldMove = false;
        if (isPileStone)
            Game.DropPileRock(Owner, Owner.Picture().Bounds.Overlaps(Game.rockTower.Require<HitArea>().Bounds));
        else
            Game.DropTowerRock(Touches(Game.rockPile));
    }

    public override void Tap() { }

    protected override void Cancel() => Game.IsRockMoving = false;

    protected override void PickUp()
    {
        shouldMove = true;
        effectManagerInstance.PickUp(Owner);
        if (isPileStone)
            Game.LiftPileRock();
        else
            Game.LiftTowerRock();
    }
}
