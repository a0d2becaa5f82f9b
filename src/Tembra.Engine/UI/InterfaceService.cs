namespace Tembra.Engine.UI;

/// <summary>Keeps the canvases laid out, and hands keys, wheel and hovering to the control that they concern.</summary>
internal sealed class InterfaceService : LoopService
{
    private const float PixelsPerNotch = 60;

    private readonly List<Canvas> canvases = [];
    private readonly List<Modal> modals = [];
    private Control? selected;
    private Control? hovered;
    private Vector2 hoveredAt;
    private bool mouseWasUsed;

    public static InterfaceService Current => GameLoop.Current.Service<InterfaceService>();

    public Control? Selected => selected is { IsLive: true } ? selected : null;

    /// <summary>Whether the focus is going from control to control, as by Tab.</summary>
    public bool IsStepping { get; private set; }

    public bool NavigationEnabled { get; set; } = true;

    public bool RingShows
    {
        get;
        set
        {
            if (field != value)
                Selected?.Invalidate();
            field = value;
        }
    }

    /// <summary>
    /// After the mouse, nobody sees what has the focus, unless the mouse itself put it there. The first key shows it.
    /// </summary>
    private bool FocusIsUnseen =>
        !RingShows && Selected is { NeedsRing: true } control && !GameLoop.Current.Pointer.IsMeantFor(control.Owner);

    /// <summary>A page that no mouse has touched begins at its main button, and a message may have but one.</summary>
    private bool IsInDoubt => mouseWasUsed && Reachable().Count(control => !control.IsAside) > 1;

    /// <summary>The one on the highest canvas, and of those the last to open.</summary>
    public Modal? TopModal => modals.Count == 0 ? null : modals.OrderBy(modal => Depth(modal.Root)).Last();

    public void Track(Canvas canvas)
    {
        canvases.Remove(canvas);
        if (canvas.IsLive)
            canvases.Add(canvas);
    }

    public void Enter(Modal modal)
    {
        modals.Add(modal);
        modal.FocusBefore = Selected;
        if (Selected is { } control && !IsWithinReach(control))
            Select(null, reveal: false);
    }

    public void Leave(Modal modal)
    {
        EndPresses();
        modals.Remove(modal);
        var focusIsLost = Selected is null || Selected.IsInside(modal);
        if (focusIsLost && modal.FocusBefore is { CanInteract: true } before && IsWithinReach(before))
            Select(before, reveal: false);
    }

    public void Select(Control? control, bool reveal)
    {
        // What lies beneath a dialog gets the focus when the dialog goes.
        if (control is not null && !IsWithinReach(control))
        {
            TopModal!.FocusBefore = control;
            return;
        }

        var before = Selected;
        selected = control;
        if (before == control)
            return;

        // A press belongs to the page on which it began, and so to nothing that gets the focus out of the blue.
        if (before is null && !IsStepping)
            EndPresses();

        before?.Invalidate();
        control?.Invalidate();
        before?.NotifyFocus(false);
        control?.NotifyFocus(true);
        if (reveal)
            control?.Enclosing<ScrollView>()?.Reveal(control);
    }

    /// <summary>What has gone meanwhile is another thing when it comes back, as a button is on the next page.</summary>
    public void EndPressesOn(Control control)
    {
        if (selected == control)
            EndPresses();
    }

    /// <summary>
    /// Goes from field to field: what stands inside one, such as its eye, is left to the arrows and the pointer.
    /// </summary>
    public void Step(bool backwards)
    {
        if (FocusIsUnseen)
        {
            (IsStepping, RingShows) = (true, true);
            return;
        }

        var stops = Reachable().FindAll(control => control == Selected || control.Enclosing<TextField>() is null);
        StepTo(FocusOrder.Next(stops, Selected, backwards));
    }

    public void StepTo(Control? control)
    {
        (IsStepping, RingShows) = (true, true);
        Select(control, reveal: true);
    }

    public override void AfterUpdate()
    {
        FollowPointer();
        for (var i = 0; i < Keyboard.Strokes.Count; i++)
            Handle(Keyboard.Strokes[i]);
        IsStepping = false;
        LayOutAll();
    }

    public override void BeforeDrawing() => LayOutAll();

    /// <summary>Controls on a canvas above the top dialog, such as a screen keyboard, stay within reach.</summary>
    public bool IsWithinReach(Control control) =>
        TopModal is not { } modal || control.IsInside(modal) || Depth(control.Root).CompareTo(Depth(modal.Root)) > 0;

    private static void Scroll(Element? under, float pixels) =>
        (under as ScrollView ?? under?.Enclosing<ScrollView>())?.ScrollBy(pixels);

    private static void EndPresses() => GameLoop.Current.Keyboard.EndPresses();

    private static (SortingLayer, int) Depth(Canvas? canvas) =>
        canvas is null ? default : (canvas.SortingLayer, canvas.Order);

    private List<Control> Reachable() =>
        [
            .. canvases
                .Where(canvas =>
                    !canvases.Exists(other => other.KeepsFocus && Depth(other).CompareTo(Depth(canvas)) > 0)
                )
                .OrderBy(Depth)
                .SelectMany(canvas => canvas.Descendants())
                .OfType<Control>()
                .Where(control => control is { Focusable: true, CanInteract: true } && IsWithinReach(control)),
        ];

    private void LayOutAll()
    {
        for (var i = 0; i < canvases.Count; i++)
            canvases[i].LayOut();
    }

    private void FollowPointer()
    {
        if (Pointer.WentDown)
            (RingShows, mouseWasUsed) = (false, true);
        if (canvases.Count == 0 || (hoveredAt == Pointer.StagePosition && Pointer.Wheel.Y == 0 && !Pointer.WentUp))
            return;

        hoveredAt = Pointer.StagePosition;
        if (Pointer.Wheel.Y != 0)
            Scroll(Pointer.ObjectAt(hoveredAt)?.Get<Element>(), -Pointer.Wheel.Y * PixelsPerNotch);
        var under = Pointer.Hovered?.Get<Element>();
        if (under == hovered)
            return;

        hovered?.Hovered = false;
        hovered = under as Control;
        hovered?.Hovered = true;
    }

    private void Handle(KeyStroke stroke)
    {
        var control = Selected is { Interactable: true } ? Selected : null;
        if (stroke is { Key: Key.Enter or Key.Space, IsRepeat: true })
            return;

        if (stroke.Key == Key.None)
            control?.OnText(stroke.Text);
        else if (!NavigationEnabled && TopModal is null)
            (control as TextField)?.OnKey(stroke);
        else if (control?.OnKey(stroke) != true && TopModal?.OnKey(stroke) != true)
            Navigate(stroke, control);
        else if (stroke.Key == Key.Enter)
            RingShows = true;
    }

    private void Navigate(KeyStroke stroke, Control? control)
    {
        switch (stroke.Key)
        {
            case Key.Enter or Key.Space or Key.Left or Key.Right or Key.Up or Key.Down when FocusIsUnseen && IsInDoubt:
                RingShows = true;
                break;
            case Key.Tab when !IsStepping:
            case Key.Left or Key.Right or Key.Up or Key.Down when control is null:
                Step(backwards: stroke.Key == Key.Tab && stroke.Modifiers.HasFlag(Modifiers.Shift));
                IsStepping = false;
                break;
            case Key.Left or Key.Right or Key.Up or Key.Down:
                RingShows = true;
                var field = control.Enclosing<TextField>();
                var stops = Reachable().FindAll(other => !other.IsAside || control.IsAside);
                Select(field ?? FocusOrder.Towards(stops, control, stroke.Key) ?? control, reveal: true);
                break;
            case Key.Enter or Key.Space:
                RingShows = true;
                control?.Click();
                break;
            case Key.Escape:
                RingShows = true;
                TopModal?.Cancelled?.Invoke();
                break;
        }
    }
}
