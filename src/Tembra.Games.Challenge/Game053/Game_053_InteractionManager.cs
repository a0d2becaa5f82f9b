/*
 * Lets the child drag one closing thing to its target. A press lifts it to the foreground layer,
 * dragging moves it with the pointer, and a release either leaves it where it is or settles it and
 * reports to Finish of the end manager. The manager's flags decide whether it can still be picked
 * up, and they exist only once the manager's OnStart has run.
 */
namespace Tembra.Games.Challenge.Game053;

/// <summary>
/// One of the things that are dragged at the end. Its place reaches up to the building behind it, and too far from
/// there it stays where it is let go.
/// </summary>
public sealed class Game_053_InteractionManager : Component, IDraggable
{
    private const float NearEnough = 1.5f;
    private const float ToBuilding = 2.5f;
    private const double ParticleTime = 2;

    public required Game_053_EndGameManager endGameManagerInstance;

    /// <summary>From 1.</summary>
    public required int endGameObjID;

    public required SceneObject particleEffect;

    private SortingLayer objectToDrageSortingLayer;

    public bool CanBeDragged => endGameManagerInstance.WaitsForChild && !draggedSucessfully;

    protected override bool LiesAnywhere => true;
    /// <summary>
    /// IDs count from 1 and the arrays from 0, so ID 1 reads flag 0.
    /// </summary>
    private bool draggedSucessfully => endGameManagerInstance.successfullyDraggedEndGameObjID[endGameObjID - 1];

    private SortingGroup objectToDragSortingGroup => Owner.Require<SortingGroup>();

    public void Press()
    {
        if (IsInHand || !CanBeDragged)
            return;
        objectToDragSortingGroup.SortingLayer = SortingLayer.Foreground;
        IsInHand = true;
    }

    public void CarryTo(Vector2 position)
    {
        if (IsInHand)
            Owner.Position = position;
    }

    public void Release()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        objectToDragSortingGroup.SortingLayer = objectToDrageSortingLayer;
        var place = endGameManagerInstance.endGameTargetObjects[endGameObjID - 1].Position;
        // The target is a vertical strip rather than a point. With place.Y at 1 it spans 1 to 3.5:
        // let go at height 3, only the sideways distance counts, and at 4.5 directly above, the
        // distance is 1, which is near enough.
        var nearest = place with { Y = Math.Clamp(Owner.Position.Y, place.Y, place.Y + ToBuilding) };
        if (draggedSucessfully || Vector2.Distance(Owner.Position, nearest) >= NearEnough)
            return;

        // One step lower, the settled thing lies behind those that share its former order.
        objectToDragSortingGroup.Order--;
        Owner.Position = place;
        var game = endGameManagerInstance.Owner.Require<ChallengeController>();
        game.audioManagerInstance.PlayAudioClip(endGameManagerInstance.successfulAnsDraggedClip);
        endGameManagerInstance.Finish(endGameObjID - 1);
        OnEndGame();
        After(ParticleTime, DeactivateParticle);
        game.Celebrate();
    }

    /// <summary>
    /// Remembered before any press, because Press overwrites the layer and Release has to put it
    /// back.
    /// </summary>
    protected override void OnStart() => objectToDrageSortingLayer = objectToDragSortingGroup.SortingLayer;

    protected override void OnPress()
    {
        Press();
        CarryTo(Pointer.Position);
    }

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();

    private void OnEndGame() => particleEffect.Active = true;

    private void DeactivateParticle() => particleEffect.Active = false;
}
