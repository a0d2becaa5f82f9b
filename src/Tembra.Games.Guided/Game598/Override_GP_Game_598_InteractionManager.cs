using Tembra.Games.Guided.Sets.TileSums;

namespace Tembra.Games.Guided.Game598;

/// <summary>A number tile, or an answer slot, which is emptied by carrying its number away.</summary>
public sealed class Override_GP_Game_598_InteractionManager : TileOption<Override_GP_Game_598_ChallangeController>
{
    private const float CarriedScale = 1.5f;

    /// <summary>Of a slot, downwards. Right below lie the tiles, where a number may be put down again.</summary>
    private const float Reach = 0.8f;

    public bool IsEmptySlot => Owner.Picture().Sprite == Game.nullSprite;

    protected override bool IsDraggable => !IsEmptySlot;
    protected override bool IsTappable => false;
    private bool IsSlot => Game.answerSpriteRenderers.Contains(Owner.Picture());

    protected override void PickUp()
    {
        // A number that is carried out of its slot is judged as its tile.
        if (IsSlot)
            sequanceId = Array.FindIndex(Game.gpGame598Digits, tile => tile.dragDigit.Sprite == Owner.Picture().Sprite);
        Game.localSeqId = sequanceId;
        base.PickUp();
        Owner.Scale *= CarriedScale;
    }

    protected override void Drop(SceneObject? zone)
    {
        base.Drop(zone);
        if (IsSlot)
            Game.RemoveDummyObject(Owner);
    }

    protected override SceneObject? FindDropZone()
    {
        var zone = IsSlot
            ? Array.Find(Game.answerSpriteRenderers, slot => slot.Owner != Owner && Touches(slot.Owner))?.Owner
            : base.FindDropZone();
        return zone?.Position.Y < Owner.Position.Y + Reach ? zone : null;
    }
}

public sealed class GP_Game_598_ExtraButton : RockingButton;

/// <summary>The focus passes over empty slots, and stays on a fruit so that Enter can still it again.</summary>
public sealed class Override_GP_Game_598_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    /// <summary>A child who is carrying something needs no reminder.</summary>
    public override void ToCheckObjectDrag()
    {
        if (initDrag && CanCarry)
            StaticGameValues.StampTouch();
        base.ToCheckObjectDrag();
    }

    protected override bool SkipsGameOption(SceneObject obj) =>
        base.SkipsGameOption(obj) || obj.Get<Override_GP_Game_598_InteractionManager>() is { IsEmptySlot: true };

    protected override void Submit(SceneObject focus)
    {
        if (focus.Get<GP_Game_598_ExtraButton>() is { } fruit)
            fruit.Tap();
        else
            base.Submit(focus);
    }
}
