namespace Tembra.Games.Assessment.Game020;

/// <summary>The script of the answer cards, which are dragged, and of the wheel, which is tapped.</summary>
public sealed class EE_Game_020_InteractionManager : GameOption<EE_Game_020_ChallangeController>
{
    /// <summary>The object is tapped, not dragged.</summary>
    public bool optionSelection;

    protected override bool IsDraggable => !optionSelection && base.IsDraggable;

    /// <summary>Who puts the number on the picture itself means the place beside it.</summary>
    protected override SceneObject? FindDropZone() =>
        Game.opppSpriteCard.Picture().Bounds.Contains(Owner.Position) ? Game.targetObj : base.FindDropZone();

    public override void Tap()
    {
        if (Owner == Game.spinner)
            Game.JumpToNextAnim();
        else
            base.Tap();
    }
}
