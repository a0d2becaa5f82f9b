/*
 * Turns pointer input on one zebra into calls on BarnZebra_Controller, whose state decides what is
 * allowed. A drag runs from Press through CarryTo to Release, with IsInHand marking the zebra as
 * held; a release over the barn goes to CheckForZebraDrag, and another one flies it home. Tap
 * counts the zebra in the touch step.
 */
namespace Tembra.Games.Challenge.Game150;

/// <summary>
/// A zebra on the grass: first it can be dragged to the barn, and afterwards it is touched to be counted.
/// </summary>
public sealed class GrassZebra_Interaction : Component, IDraggable
{
    public int zebraSeqId;

    private BarnZebra_Controller zebraController = null!;

    /// <summary>Also true while it is to be touched, or the keyboard would pass it by.</summary>
    public bool CanBeDragged => zebraController is { opportunityIntro: true, isInteractable: true };
    private bool IsMovable => CanBeDragged && zebraController.isZebraMovable;
    private ChallengeController challengecontroller => zebraController.challengecontroller;
    private VisualEffetManager effectManager => challengecontroller.effectManagerInstance;

    public void Press()
    {
        if (!IsMovable || IsInHand)
            return;
        IsInHand = true;
        effectManager.PickUp(Owner);
        zebraController.tutObject.Active = false;
        // Keeps the narration from running on while the zebra is held.
        challengecontroller.PauseTimeline();
    }

    public void CarryTo(Vector2 position)
    {
        if (!IsMovable || !IsInHand)
            return;
        Owner.Position = position;
    }

    public void Tap()
    {
        if (!CanBeDragged || !zebraController.IsTouchStep)
            return;
        challengecontroller.PauseTimeline();
        zebraController.CheckForZebraTouch(zebraSeqId);
    }

    public void Release()
    {
        // Press may have been refused, so a release can come with nothing in hand.
        if (!IsInHand)
            return;
        IsInHand = false;
        // IsMovable is asked again, as another zebra's flight or the end of the step may have
        // stopped the dragging meanwhile.
        if (IsMovable && Owner.Touches(zebraController.targetBarn))
            zebraController.CheckForZebraDrag(Owner, zebraSeqId);
        else
            zebraController.MoveObjToAPosition(Owner.Parent!.Position, Owner);
    }

    protected override void OnCreate() => zebraController = World.Find<BarnZebra_Controller>()!;

    /// <summary>
    /// Kept up to date here because IsTouchStep changes without telling the zebras.
    /// </summary>
    protected override void OnUpdate() =>
        Owner.Tag = zebraController.IsTouchStep ? FocusTags.ExtraOptionsOS : FocusTags.ExtraOptionsDD;

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnTap() => Tap();

    protected override void OnRelease() => Release();
}
