namespace Tembra.Games.Challenge.Sets.Constellations;

/// <summary>The pouch or the sky, either of which hands the child the one star that is dragged.</summary>
public abstract class StarSource : Dispenser<ConstellationController>
{
    /// <summary>Set on the pouch, and clear on the sky.</summary>
    public bool isPouchOrSkyObj;

    protected override SceneObject? Dispense(Vector2 at) => Game.TakeStar(isPouchOrSkyObj, at);

    protected override void Deliver(SceneObject thing)
    {
        if (isPouchOrSkyObj)
            Game.CheckPouchObjectInteraction();
        else
            Game.CheckSkyObjectInteraction();
    }

    protected override void Withdraw(SceneObject thing) => Game.PutStarAway();
}
