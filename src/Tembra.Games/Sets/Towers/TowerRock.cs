namespace Tembra.Games.Sets.Towers;

/// <summary>A rock of the pile, the handle by which the top rock comes off the tower, or the finished tower.</summary>
public abstract class TowerRock : GameOption<RockTowerController>, IDraggable
{
    /// <summary>In seconds. What a touch has lifted is put back first.</summary>
    private const double PuttingBackTime = 0.05;

    public bool isPileStone;

    public bool CanBeDragged =>
        StaticGameValues.CanClickGameOptions
        && (isPileStone ? Game.CanAddRock : Owner == Game.rockTowerDragObject && Game.CanTakeRock);

    protected override bool IsDraggable => shouldMove || CanBeDragged;

    public override void Release()
    {
        if (!shouldMove)
            return;
        StaticGameValues.StampTouch();
        shouldMove = false;
        if (isPileStone)
            Game.DropPileRock(Owner, Owner.Picture().Bounds.Overlaps(Game.rockTower.Require<HitArea>().Bounds));
        else
            Game.DropTowerRock(
                isAboveTower: Game.rockTower.Require<HitArea>().Bounds is var tower
                    && tower.Min.X < Owner.Position.X
                    && Owner.Position.X < tower.Max.X
            );
    }

    /// <summary>A touch takes a rock off only while there are too many, so none is lost to a finger that counts.</summary>
    public override void Tap()
    {
        StaticGameValues.StampTouch();
        if (!isPileStone && Pointer.IsTap && Game.HasTooMany)
            After(PuttingBackTime, Game.TakeOff);
    }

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
