/*
 * Handles the input of both kinds of object, told apart by objetctInteractionType: socks that are
 * dragged and numbers that are tapped. Picking up a sock frees its place, and Drop then hangs it
 * on the line or sends it home and reports to the controller, which may restart its wait. The
 * controller in turn moves the socks through its events. The sock's occupiedPosID and the
 * controller's occupiedTargets hold the same fact from two sides, so a change to one needs the
 * other.
 */
namespace Tembra.Games.Challenge.Game090;

/// <summary>
/// A sock, which hangs on the free place of the line nearest to where it is let go, or an answer, which takes one tap for each asking.
/// </summary>
public sealed class Game_090_InteractionManager : GameOption<Game_090_ChallengeController>, IDraggable
{
    private const int Nowhere = -1;
    private const double MoveTime = 0.5;
    /// <summary>
    /// It must exceed MoveTime, so that a sock sent home has arrived before its layer is reset and
    /// the input opens again.
    /// </summary>
    private const double SettleTime = 0.6;
    private const double FadeTime = 0.5;
    private const float Unnoticed = 0.1f;

    public required interactionType objetctInteractionType;

    /// <summary>The challenge that a sock belongs to.</summary>
    public int opportunityID;

    public SpriteRenderer? clothsPinRenderer;

    private Vector2 initialPos;
    private int occupiedPosID = Nowhere;
    private int pickedUpFrom = Nowhere;

    public enum interactionType
    {
        Drag,
        Tap,
    }

    /// <summary>
    /// CompleteLine locks the socks through canFirstOppClickSocks, so that their number cannot
    /// change while it is asked for. Checking an answer lifts that lock.
    /// </summary>
    public bool CanBeDragged => IsDraggable && StaticGameValues.CanClickGameOptions && !Game.canFirstOppClickSocks;

    protected override bool IsDraggable => objetctInteractionType == interactionType.Drag;

    protected override bool TakesTap =>
        IsTappable
        && Owner.IsActive
        && Game.isOptionSelectionStarted
        && !Game.challengeCompleted
        && Option is { tappedOnce: false };

    public bool Hangs => occupiedPosID != Nowhere;

    private bool IsOfThisChallenge => opportunityID == Game.ChallengeId;

    public override void Press()
    {
        if (!Game.canFirstOppClickSocks)
            base.Press();
    }

    /// <summary>
    /// The lock is checked at each move, so a sock in the hand stops following once the line has
    /// been completed.
    /// </summary>
    public void CarryTo(Vector2 position)
    {
        if (shouldMove && CanBeDragged)
            Owner.Position = position;
    }

    public override void Drag()
    {
        if (CanBeDragged)
            base.Drag();
    }

    /// <summary>
    /// A sock still held when the game closed its input goes home, or it could never be picked up again.
    /// </summary>
    public override void Release()
    {
        if (!shouldMove || IsBeingDragged)
        {
            base.Release();
            return;
        }
        AbandonDrag();
        Owner.Position = initialPos;
    }

    protected override void OnEnable()
    {
        if (!IsDraggable)
            return;
        Game.OnSetIniPos += RememberHome;
        Game.OnMoveSocks += MoveToATargetPos;
        Game.OnResetSocksPos += MoveToInitialPos;
        Game.OnFadeObj += fadeDraggedObject;
    }

    /// <summary>
    /// Numbers never subscribed, but removing a handler that was not added does nothing, so no
    /// check is needed.
    /// </summary>
    protected override void OnDisable()
    {
        Game.OnSetIniPos -= RememberHome;
        Game.OnMoveSocks -= MoveToATargetPos;
        Game.OnResetSocksPos -= MoveToInitialPos;
        Game.OnFadeObj -= fadeDraggedObject;
    }

    protected override void PickUp()
    {
        shouldMove = true;
        if (Game.isOptionSelectionStarted)
            PointedAt.Answer();
        Game.TutHandSwitch(false);
        effectManagerInstance.PickUp(Owner);
        // This has to precede Unhang, which sets occupiedPosID to Nowhere.
        pickedUpFrom = occupiedPosID;
        Unhang();
    }

    /// <summary>
    /// Takes back the place that PickUp freed. A sock that came from the bench gets Nowhere back
    /// and marks no place.
    /// </summary>
    protected override void Cancel()
    {
        occupiedPosID = pickedUpFrom;
        if (Hangs)
            Game.occupiedTargets[occupiedPosID] = true;
    }

    /// <summary>
    /// The line is tried first, so a sock that touches both the line and another object is hung.
    /// </summary>
    protected override SceneObject? FindDropZone() =>
        Touches(Game.targetColliderObj) ? Game.targetColliderObj
        : Touches(collidingObj) ? collidingObj
        : null;

    protected override void Drop(SceneObject? zone) =>
        Run(async () =>
        {
            Owner.Scale = effectManagerInstance.initialObjScale;
            if (zone == Game.targetColliderObj)
            {
                // The place that the sock was taken from counts as free here, since PickUp has
                // released it.
                if (Game.FreePlaceNearest(Owner.Position) is { } place)
                {
                    Owner.Position = Hang(place);
                    effectManagerInstance.ResetLayerOfOption(Owner);
                    audioManagerInstance.PlayAudioClip(Game.objPlacedAudioClip);
                }
                Game.ReactionAfterDragSock();
            }
            else if (zone is null)
            {
                MoveObject(initialPos);
                await Wait.RealSeconds(SettleTime);
                effectManagerInstance.ResetLayerOfOption(Owner);
            }

            // An answer given meanwhile has closed the game's input.
            if (!Game.challengeCompleted)
                Game.ResetVerablesAfterDD(isOnLine: zone == Game.targetColliderObj);
        });

    /// <summary>
    /// The controller raises this once for each challenge, at the first QuestionFinished. If it
    /// came again later, a sock on the line would take its hanging place for its home.
    /// </summary>
    private void RememberHome() => initialPos = Owner.Position;

    /// <summary>
    /// Claims the place but leaves the moving to the caller: Drop puts the sock there at once,
    /// while MoveToATargetPos lets it glide.
    /// </summary>
    private Vector2 Hang(int place)
    {
        occupiedPosID = place;
        Game.occupiedTargets[place] = true;
        clothsPinRenderer?.Enabled = true;
        return Game.targetPositions[place].Position;
    }

    private void Unhang()
    {
        // Nowhere is -1 and would be out of range as an index.
        if (Hangs)
            Game.occupiedTargets[occupiedPosID] = false;
        occupiedPosID = Nowhere;
        clothsPinRenderer?.Enabled = false;
    }

    /// <summary>The socks on the line close up. One too many goes home, and one that is missing comes.</summary>
    private void MoveToATargetPos(bool[] hung)
    {
        if (!IsOfThisChallenge)
            return;
        // Places are counted in the old list, as the controller has already replaced its own. With
        // 3 wanted and socks on 0, 2 and 5, the last has two before it and moves to place 2. With
        // only two hung, the first sock from the bench finds place 2 free and takes it, and the
        // next is offered place 3 and stays.
        var place = Hangs ? hung[..occupiedPosID].Count(isTaken => isTaken) : Game.NextUnoccupiedTarget();
        if (place < Game.noOfSocksEachOpportunity[opportunityID - 1])
            MoveObject(Hang(place));
        else
            MoveToInitialPos();
    }

    private void MoveToInitialPos()
    {
        if (!IsOfThisChallenge || !Hangs)
            return;
        Unhang();
        MoveObject(initialPos);
    }

    private void fadeDraggedObject()
    {
        // When a question is cleared, fadeinskip is set beforehand, so the socks on the bench fade
        // along with those on the line.
        if (Hangs || Game.fadeinskip)
            Game.FadeEach([Owner.Picture(), clothsPinRenderer!], 0, FadeTime);
    }

    private void MoveObject(Vector2 end)
    {
        if (Vector2.Distance(Owner.Position, end) > Unnoticed)
            Owner.MoveTo(end, MoveTime).Ease(Ease.Linear);
    }
}
