/*
 * Sets its object's scale from pointer events: press and release act directly, while entering and
 * leaving are worked out from Pointer.Moved.
 */
namespace Tembra.App.Spares;

/// <summary>Scales a control as the pointer enters, leaves, presses and releases it.</summary>
public sealed class MouseOver : Component
{
    public float pointerEnter = 1.05f;
    public float pointerExit = 1;
    public float pointerDown = 0.95f;
    public float pointerUp = 1;

    private bool isOver;

    protected override void OnEnable() => Pointer.Moved += Follow;

    protected override void OnDisable() => Pointer.Moved -= Follow;

    protected override void OnPress() => Owner.Scale = new(pointerDown);

    protected override void OnRelease() => Owner.Scale = new(pointerUp);

    private void Follow()
    {
        // Acts only when the hover state flips, so moving about inside the control does not
        // overwrite the pressed scale.
        if (isOver == (Pointer.Hovered == Owner))
            return;

        isOver = !isOver;
        Owner.Scale = new(isOver ? pointerEnter : pointerExit);
    }
}
