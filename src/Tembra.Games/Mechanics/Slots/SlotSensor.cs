namespace Tembra.Games.Mechanics;

/// <summary>A slot that knows the first piece that has come to lie on it, and whether that is its right one.</summary>
public abstract class SlotSensor : Component
{
    public required SceneObject CorrectObj;

    public SceneObject? CollidingObj
    {
        get => field.IsAlive() ? field : null;
        set;
    }

    public bool IsAlreadyOccupied => CollidingObj is not null;

    public virtual bool IsCorrectObjPlaced => CollidingObj == CorrectObj;

    protected override void OnOverlapBegin(Collider other) => OnOverlap(other);

    protected override void OnOverlap(Collider other)
    {
        if (other.Owner.Tag == FocusTags.GameOptionsDD)
            CollidingObj ??= other.Owner;
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner == CollidingObj)
            CollidingObj = null;
    }

    protected override void OnDisable() => CollidingObj = null;
}
