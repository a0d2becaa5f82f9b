namespace Tembra.Games.Challenge.Game696;

/// <summary>A socket. It knows the first picture that has come into it, and whether that is its right one.</summary>
public sealed class Game_696_Latest_TargetManager : Component
{
    public required SceneObject CorrectObj;

    public SceneObject? CollidingObj
    {
        get => field.IsAlive() ? field : null;
        set;
    }

    public bool IsAlreadyOccupied => CollidingObj is not null;

    /// <summary>A copy goes by the name of the picture that it was made from.</summary>
    public bool IsCorrectObjPlaced =>
        World.Find<GameController>()?.currentChallengeId == Override_Game_696_ChallengeController.EndlessChallenge
            ? CollidingObj?.Name == CorrectObj.Name
            : CollidingObj == CorrectObj;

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
