namespace Tembra.Games.Challenge.Game622;

/// <summary>A slot, which knows the first letter that has come to lie on it.</summary>
public sealed class Game_622_Latest_TargetManager : Component
{
    public required SceneObject CorrectObj;

    public SceneObject? CollidingObj { get; private set; }
    public bool IsAlreadyOccupied => CollidingObj is not null;
    public bool IsCorrectObjPlaced => CollidingObj == CorrectObj;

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
}
