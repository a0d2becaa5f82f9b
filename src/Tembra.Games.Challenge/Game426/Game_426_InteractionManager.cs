namespace Tembra.Games.Challenge.Game426;

/// <summary>A food that is unseen in its tray until the child takes a helping of it.</summary>
public sealed class Game_426_InteractionManager : InteractionManager
{
    public required SpriteRenderer foodItemSprite;

    /// <summary>The top of the pile in the tray, which is missing while a helping is away.</summary>
    public required SceneObject topOfPile;

    private Vector2 tray;

    public override void Release()
    {
        if (IsBeingDragged && FindDropZone() is null)
        {
            shouldMove = false;
            Drop(null);
        }
        else
            base.Release();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        tray = Owner.Position;
    }

    protected override void OnLateUpdate() => topOfPile.Active = Owner.Position == tray && !shouldMove;

    protected override void PickUp()
    {
        foodItemSprite.Color = Color.White;
        base.PickUp();
    }
}
