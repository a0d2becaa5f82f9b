namespace Tembra.Games.Sets.Holes;

/// <summary>
/// An option that hands out copies of itself for the holes. All options are dim while one is carried.
/// </summary>
public abstract class CopySource<TGame> : Dispenser<TGame>
    where TGame : HoleRowController
{
    public void OnPlaceTresureClick(SceneObject tresureObj) => Game.OnPlacedTreasureClick(tresureObj);

    protected override SceneObject Dispense(Vector2 at)
    {
        audioManagerInstance.PlayAudioClip(Game.objPickupClip);
        Game.FadeOptionObject(HoleRowController.Dimmed);
        var copy = Game.InstantiateObj(at, Owner.Picture().Sprite);
        copy.Figure().Require<PlacedCopy>().CarriedOff = OnPlaceTresureClick;
        return copy;
    }

    protected override void Withdraw(SceneObject thing)
    {
        Game.FadeOptionObject(1);
        thing.Destroy();
    }
}
