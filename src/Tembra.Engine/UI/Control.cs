namespace Tembra.Engine.UI;

/// <summary>An element that takes presses and the keyboard focus.</summary>
public abstract class Control : Element
{
    /// <summary>The least side of what a finger is to press: 9 mm on a screen of 13 inches.</summary>
    public const float LeastTouch = 44;

    private const float DisabledOpacity = 0.45f;
    private const float DragThreshold = 10;

    private bool hovered;
    private bool pressed;
    private bool scrolled;
    private Vector2 pressedAt;

    protected Control() => BlocksPointer = true;

    /// <summary>
    /// A control that is not interactable ignores pointer and keys, and is dimmed unless it has a look for that.
    /// </summary>
    public virtual bool Interactable
    {
        get;
        set
        {
            if (Change(ref field, value) && IsMounted)
                Dim();
        }
    } = true;

    /// <summary>Whether a press or the keyboard can give it the focus.</summary>
    public bool Focusable { get; set; } = true;

    /// <summary>Whether arrows pass over it, as over the links under a page. Tab still leads there.</summary>
    public bool IsAside { get; init; }

    public ControlLook? Look
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>
    /// Whether a double click or two quick keys count as one, since it stays in its place while what it does changes,
    /// as a way back does from page to page.
    /// </summary>
    public bool CountsDoubleAsOne { get; init; }

    public Action<bool>? FocusChanged { get; set; }

    public bool IsFocused => Focus.Selected == this;

    public bool CanInteract => Interactable && IsLive;

    protected override float Overhang => base.Overhang + (CurrentLook?.Overhang ?? 0);

    protected virtual ControlLook? CurrentLook => Look;

    /// <summary>The look of a control that is not interactable and whose value is still to be read.</summary>
    protected virtual ControlLook? LockedLook => null;

    /// <summary>Whether keys are letters for it just now, rather than commands.</summary>
    protected internal virtual bool IsTyping => false;

    protected virtual bool ShowsFocusRing => true;

    /// <summary>Whether nothing but the ring shows that it has the focus.</summary>
    internal bool NeedsRing => ShowsFocusRing && CurrentLook?.Focused is null;

    /// <summary>
    /// A press belongs to the page on which it began: the second half of a double click to what the first half pressed.
    /// </summary>
    private bool IsMeant =>
        GameLoop.Current.Pointer.IsMeantFor(Owner) && !(CountsDoubleAsOne && Pointer.EndsDoubleClick);

    /// <summary>
    /// Under a finger that has kept still, the page has moved: a message above may have come or gone as the press
    /// began.
    /// </summary>
    private bool HasSlippedAway =>
        Pointer.ObjectAt(Pointer.StagePosition) != Owner
        && Vector2.Distance(pressedAt, Pointer.StagePosition) < DragThreshold
        && InterfaceService.Current.IsWithinReach(this);

    protected virtual float CornerRadius => CurrentLook?.Normal.Radius ?? Background?.Radius ?? 0;

    internal bool Hovered
    {
        set => Change(ref hovered, value);
    }

    /// <summary>Does what a tap does.</summary>
    public void Click()
    {
        if (!Interactable)
            return;

        OnClick();
        if (CountsDoubleAsOne)
            Keyboard.CountOnce();
    }

    internal void NotifyFocus(bool focused)
    {
        OnFocusChanged(focused);
        FocusChanged?.Invoke(focused);
    }

    /// <summary>Handles a key while the control has the focus, and says whether it was used.</summary>
    protected internal virtual bool OnKey(KeyStroke stroke) => false;

    protected internal virtual void OnText(string text) { }

    protected virtual void OnClick() { }

    protected virtual void OnFocusChanged(bool focused) { }

    /// <summary>Follows a drag, and says whether it was used. Otherwise an enclosing scroll view gets it.</summary>
    protected virtual bool OnPointerMove(Vector2 point) => false;

    protected override void OnPress()
    {
        (scrolled, pressedAt) = (false, Pointer.StagePosition);
        Enclosing<ScrollView>()?.Grab();
        if (!Interactable || !IsMeant)
            return;

        Change(ref pressed, true);
        if (Focusable)
            Focus.Select(Enclosing<TextField>() ?? this, reveal: false);
        base.OnPress();
    }

    protected override void OnDrag()
    {
        if (Interactable && IsMeant && OnPointerMove(PointerPosition))
            return;
        if (Enclosing<ScrollView>() is not { CanScroll: true } view)
            return;

        scrolled |= view.HasScrolled || Vector2.Distance(pressedAt, Pointer.StagePosition) > DragThreshold;
        if (!scrolled)
            return;

        Change(ref pressed, false);
        view.Pull();
    }

    protected override void OnTap()
    {
        Change(ref pressed, false);
        if (!scrolled && IsMeant)
            Click();
    }

    protected override void OnRelease()
    {
        var wasPressed = pressed;
        Change(ref pressed, false);
        if (wasPressed && HasSlippedAway)
            Click();
    }

    protected override void OnCancel() => Change(ref pressed, false);

    protected override void Paint(Brush brush)
    {
        base.Paint(brush);
        if ((Interactable ? CurrentLook : LockedLook ?? CurrentLook) is { } look)
        {
            var box =
                !Interactable ? null
                : pressed && look.Pressed is not null ? look.Pressed
                : IsFocused && look.Focused is not null ? look.Focused
                : hovered ? look.Hovered
                : null;
            brush.Draw(box ?? look.Normal, Area);
        }

        if (IsFocused && Focus.RingShows && NeedsRing)
            FocusRing.Draw(brush, Area, CornerRadius);
    }

    private protected override void OnLivenessChanged()
    {
        base.OnLivenessChanged();
        (hovered, pressed) = (false, false);
        GameLoop.Current.Pointer.TakeAimFrom(Owner);
        InterfaceService.Current.EndPressesOn(this);
        Dim();
    }

    private void Dim()
    {
        if (LockedLook is null && (!Interactable || Owner.Opacity == DisabledOpacity))
            Owner.Opacity = Interactable ? 1 : DisabledOpacity;
    }
}
