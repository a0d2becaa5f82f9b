namespace Tembra.Engine.UI;

/// <summary>The current selection: the one control that has the keyboard.</summary>
public static class Focus
{
    public static Control? Selected => InterfaceService.Current.Selected;

    /// <summary>
    /// Whether Tab and the arrows move the focus, and Enter and Space press. Fields and dialogs work either way.
    /// </summary>
    public static bool NavigationEnabled
    {
        get => InterfaceService.Current.NavigationEnabled;
        set => InterfaceService.Current.NavigationEnabled = value;
    }

    /// <summary>The ring shows once a key was used, and hides again at a press.</summary>
    public static bool RingShows
    {
        get => InterfaceService.Current.RingShows;
        set => InterfaceService.Current.RingShows = value;
    }

    /// <summary>Whether keys are letters for a field just now, rather than commands.</summary>
    public static bool IsTyping => Selected is { IsTyping: true };

    /// <summary>The dialog that holds the focus, if any.</summary>
    public static Modal? Trap => InterfaceService.Current.TopModal;

    /// <summary>Gives a control the focus and scrolls it into view. Null takes the focus away.</summary>
    public static void Select(Control? control, bool reveal = true) => InterfaceService.Current.Select(control, reveal);

    /// <summary>Which of some controls an arrow leads to, as one sees them.</summary>
    public static Control? Towards(Key arrow, Control from, IEnumerable<Control> among) =>
        FocusOrder.Towards([.. among], from, arrow);

    /// <summary>Moves on in reading order, as Tab does. The toolkit then ignores this frame's Tab.</summary>
    public static void Step(bool backwards = false) => InterfaceService.Current.Step(backwards);

    /// <summary>The same, to a control of the caller's choice.</summary>
    public static void StepTo(Control control) => InterfaceService.Current.StepTo(control);
}
