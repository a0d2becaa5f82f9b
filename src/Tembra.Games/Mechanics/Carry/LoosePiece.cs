namespace Tembra.Games.Mechanics;

/// <summary>
/// A thing that the child carries but that is no answer. It is used up where it belongs, and else goes back.
/// </summary>
public abstract class LoosePiece : Component, IDraggable
{
    public Vector2 originalPosition;

    private SortingLayer defaultSortingLayerName;

    public abstract bool CanBeDragged { get; }

    protected virtual SpriteRenderer Picture => Owner.Picture();
    protected virtual AudioClip? PickUpSound => Sounds.PickUp;

    public virtual void Press()
    {
        if (IsInHand || !CanBeDragged)
            return;
        (originalPosition, IsInHand) = (Owner.Position, true);
        (defaultSortingLayerName, Picture.SortingLayer) = (Picture.SortingLayer, SortingLayer.Foreground);
        World.Find<AudioManager>()?.PlayAudioClip(PickUpSound);
        OnPickUp();
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsInHand)
            return;
        Owner.Position = Constrain(position);
    }

    public virtual void Release()
    {
        if (!IsInHand)
            return;
        (IsInHand, Picture.SortingLayer) = (false, defaultSortingLayerName);
        var isUsedUp = CanBeDragged && Deliver();
        if (isUsedUp)
            (Owner.Position, Picture.Alpha, Owner.Active) = (originalPosition, 0, false);
        else
            GoBack();
    }

    /// <summary>Returns a piece that was not taken.</summary>
    protected virtual void GoBack() => Owner.Position = originalPosition;

    protected virtual void OnPickUp() { }

    /// <summary>Where the piece goes when it is carried to a point.</summary>
    protected virtual Vector2 Constrain(Vector2 position) => position;

    /// <summary>
    /// Hands the piece to the game if it has been let go where it belongs, and says whether it was taken.
    /// </summary>
    protected abstract bool Deliver();

    /// <summary>Whether it overlaps the object of that name.</summary>
    protected bool IsOver(string name) => Owner.Touches(World.FindByName(name));

    protected sealed override void OnPress() => Press();

    protected sealed override void OnDrag() => CarryTo(Pointer.Position);

    protected sealed override void OnRelease() => Release();
}
