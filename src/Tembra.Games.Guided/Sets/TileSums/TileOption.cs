namespace Tembra.Games.Guided.Sets.TileSums;

/// <summary>The copy of a number tile. Let go anywhere but on an open slot, it goes in a poof.</summary>
public abstract class TileOption<TGame> : GameOption<TGame>
    where TGame : TileSumController
{
    private SceneObject? stilled;

    protected override bool CountsAsDropZone(SceneObject other) => Option?.IndexOfTarget(other) >= 0;

    protected override void PickUp()
    {
        stilled = Game.StopPulse();
        base.PickUp();
    }

    protected override void Cancel()
    {
        base.Cancel();
        if (stilled.IsAlive())
            Game.StartPulse(stilled);
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            Game.Vanish(Owner, reopenInput: true);
        else
            base.Drop(zone);
    }
}
