/*
 * Carries an object from a press to a release, whether the pointer or a caller of Press and
 * Release drives it. IsInHand guards both ends, so a second press or a stray release does nothing.
 * On release the object's own collider is tested against the target: a touch reports delivery, a
 * miss sends it gliding home.
 */
using Tembra.Art.Sound;

namespace Tembra.App.Hub.Staging;

/// <summary>A thing that is carried to one target. Dropped anywhere else, it glides back.</summary>
public sealed class Draggable : Touchable, IKeyboardTarget
{
    private const double GlideTime = 0.35;

    public required Collider target;
    public required AudioManager audio;

    private Vector2 home;
    private Vector2 grip;

    public Action? Delivered { get; set; }

    public bool IsCarried => IsInHand;

    public void Press()
    {
        if (IsCarried || !IsOn)
            return;
        // A glide home may still be running, and it would pull against the hand.
        Owner.StopTweens();
        Hold(true);
        audio.PlayAudioClip(Sounds.PickUp);
    }

    public void Release()
    {
        if (!IsCarried)
            return;
        Hold(false);
        if (Owner.Require<Collider>().IsTouching(target))
        {
            // The object stays where it was dropped; what happens next is up to the handler.
            Delivered?.Invoke();
            return;
        }
        audio.PlayAudioClip(Sounds.Drop);
        Owner.MoveTo(home, GlideTime).Ease(Ease.OutCubic);
    }

    /// <summary>Takes it out of the child's hand for good.</summary>
    public void TakeAway() => IsInHand = IsOn = false;

    protected override void OnCreate() => (home, Owner.Tag) = (Owner.Position, FocusTags.ExtraOptionsDD);

    protected override void OnPress()
    {
        // Keeps the point of grip under the pointer: pressed at (3, 2) on an object at (2.5, 1),
        // the grip is (0.5, 1).
        grip = Pointer.Position - Owner.Position;
        Press();
    }

    protected override void OnDrag()
    {
        if (IsCarried)
            Owner.Position = Screen.Bounds.Clamp(Pointer.Position - grip);
    }

    protected override void OnRelease() => Release();

    private void Hold(bool carried)
    {
        IsInHand = carried;
        Owner.Get<Animator>()?.Enabled = !carried;
    }
}
