namespace Tembra.Games.Guided.Game094;

/// <summary>A thing to put into the basket, or a place in the basket, whose thing can be carried out again.</summary>
public sealed class GP_Game_094_InteractionManager : GameOption<GP_Game_094_ChallengeController>
{
    public bool isBasketObject;

    /// <summary>The option that this place holds; -1 while it is empty.</summary>
    public int representsObjOfID = -1;

    protected override bool IsDraggable => Game.TakesMore;
    protected override bool IsTappable => false;

    protected override void PickUp()
    {
        Game.HideHands();
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (!isBasketObject)
            base.Drop(zone);
        else if (Option?.IndexOfTarget(zone) >= 0 && zone!.Require<Collider>().Contains(Owner.Position))
            Game.SendHome(Owner, reopenInput: true);
        else
            Game.TakeOut(Owner);
    }
}

/// <summary>The focus passes over the things while the basket takes no more.</summary>
internal sealed class BasketKeyboard(GP_Game_094_ChallengeController game) : StageKeyboard
{
    protected override bool SkipsGameOption(SceneObject obj) => base.SkipsGameOption(obj) || !game.TakesMore;
}
