namespace Tembra.Games.Assessment.Game020;

/// <summary>The script of the answer cards, which are dragged, and of the wheel, which is tapped.</summary>
public sealed class EE_Game_020_InteractionManager : GameOption<EE_Game_020_ChallangeController>
{
    /// <summary>The object is tapped, not dragged.</summary>
    public bool optionSelection;

    protected override bool IsDraggable => !optionSelection && base.IsDraggable;

    protected override void PickUp()
    {
        base.PickUp();
        Game.PickedUp(this);
    }

    /// <summary>Who puts the number on the picture itself means the place beside it.</summary>
    protected override void Drop(SceneObject? zone)
    {
        if (Game.opppSpriteCard.Picture().Bounds.Contains(Owner.Position))
            zone = Game.targetObj;
        if (zone != Game.targetObj || !Game.LaysEarly(this))
            base.Drop(zone);
    }

    public override void Tap()
    {
        if (Owner == Game.spinner)
            Game.JumpToNextAnim();
        else
            base.Tap();
    }

    /// <summary>A wheel may as well be spun by a pull at its rim.</summary>
    public override void Release()
    {
        if (Owner == Game.spinner && !Pointer.IsTap && Owner.Require<Collider>().Enabled)
            Game.JumpToNextAnim();
        else
            base.Release();
    }
}
