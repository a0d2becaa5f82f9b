namespace Tembra.Games.Challenge.Game178;

/// <summary>A card that answers by a tap, or a building that is dragged onto the board.</summary>
public sealed class Game_178_InteractionManager : GameOption<Game_178_ChallengeController>
{
    public InteractionType objInteractionType;
    public bool isOnBottomBoard = true;

    /// <summary>Its slot, in the bottom row or on the board.</summary>
    public int targetOccupiedID = -1;

    /// <summary>The one challenge in which it can be dragged before the free arranging.</summary>
    public int challengeIDForInteraction;

    public enum InteractionType
    {
        Tap,
        DragDrop,
    }

    protected override bool IsTappable => objInteractionType == InteractionType.Tap;
    protected override bool IsDraggable =>
        !IsTappable
        && Game.dragSegmentStarted
        && (Game.ChallengeId == challengeIDForInteraction || Game.IsFreeOpportunity);

    protected override void PickUp()
    {
        base.PickUp();
        if (isOnBottomBoard && Game.IsFreeOpportunity)
            Game.opp5Animator.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (IsBeingDragged)
            Game.ShowSlotsFor(this, FindDropZone());
    }

    protected override SceneObject? FindDropZone() =>
        Game.boardTargetSlotList.Where(Touches).MinBy(slot => Vector2.DistanceSquared(slot.Position, Owner.Position));
}
