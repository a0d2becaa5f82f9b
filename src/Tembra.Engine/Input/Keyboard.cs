namespace Tembra.Engine.Input;

/// <summary>The keys, as of this frame.</summary>
public static class Keyboard
{
    private static KeyboardState State => GameLoop.Current.Keyboard;

    /// <summary>This frame's key presses, repeats and typed text, in the order in which they came.</summary>
    public static IReadOnlyList<KeyStroke> Strokes => State.Strokes;

    public static Modifiers Modifiers => State.Modifiers;

    /// <summary>Whether any key, or the pointer, went down in this frame.</summary>
    public static bool AnyWentDown => State.Pressed.Count > 0 || Pointer.WentDown;

    /// <summary>Enter or Space went down, which use what has the focus.</summary>
    public static bool UseWentDown => WentDown(Key.Enter) || WentDown(Key.Space);

    /// <summary>Backspace or Delete went down, which lead back to the page before.</summary>
    public static bool BackWentDown => WentDown(Key.Backspace) || WentDown(Key.Delete);

    /// <summary>A Control or Command key went down, which open the settings and close them.</summary>
    public static bool SettingsWentDown =>
        WentDown(Key.LeftControl)
        || WentDown(Key.RightControl)
        || WentDown(Key.LeftCommand)
        || WentDown(Key.RightCommand);

    /// <summary>-1, 0 or 1 from the left and right arrows, or A and D.</summary>
    public static float Horizontal => Push(Key.Right, Key.D) - Push(Key.Left, Key.A);

    /// <summary>-1, 0 or 1 from the down and up arrows, or S and W.</summary>
    public static float Vertical => Push(Key.Up, Key.W) - Push(Key.Down, Key.S);

    public static bool WentDown(Key key) => State.Pressed.Contains(key);

    /// <summary>
    /// Whether a press would now be the second of two quick ones, of which the first did all that both were meant to
    /// do.
    /// </summary>
    public static bool EndsDoublePress(Key key) => State.EndsDoublePress(key);

    /// <summary>Has done all that a press is for: a second quick press of the same key will do nothing.</summary>
    public static void CountOnce() => State.CountOnce();

    /// <summary>Also true for a key that went down and up again within this frame.</summary>
    public static bool IsHeld(Key key) => State.Held.Contains(key) || WentDown(key);

    public static bool WentUp(Key key) => State.Released.Contains(key);

    private static float Push(Key arrow, Key letter) => IsHeld(arrow) || IsHeld(letter) ? 1 : 0;
}

internal sealed class KeyboardState
{
    /// <summary>Held keys whose press is over.</summary>
    private readonly HashSet<Key> spent = [];
    private (Key Key, double Time) struck = (Key.None, double.NegativeInfinity);
    private double endedAt = double.NegativeInfinity;
    private Key typing;

    public HashSet<Key> Held { get; } = [];
    public HashSet<Key> Pressed { get; } = [];
    public HashSet<Key> Released { get; } = [];
    public List<KeyStroke> Strokes { get; } = [];

    public Modifiers Modifiers =>
        If(Key.LeftShift, Key.RightShift, Modifiers.Shift)
        | If(Key.LeftControl, Key.RightControl, Modifiers.Control)
        | If(Key.LeftAlt, Key.RightAlt, Modifiers.Alt)
        | If(Key.LeftCommand, Key.RightCommand, Modifiers.Command);

    public void BeginFrame()
    {
        Pressed.Clear();
        Released.Clear();
        Strokes.Clear();
    }

    public void Down(Key key)
    {
        var isNew = Held.Add(key);
        if (isNew && EndsDoublePress(key))
            spent.Add(key);
        else if (isNew)
        {
            struck = (key, Clock.RealTime);
            Pressed.Add(key);
        }
        typing = key;
        if (!spent.Contains(key))
            Strokes.Add(new KeyStroke(key, Modifiers, IsRepeat: !isNew));
    }

    public void Up(Key key)
    {
        spent.Remove(key);
        if (Held.Remove(key))
            Released.Add(key);
    }

    public void Type(string text)
    {
        if (!spent.Contains(typing))
            Strokes.Add(new KeyStroke(Key.None, Modifiers, Text: text));
    }

    public void ReleaseAll()
    {
        Released.UnionWith(Held);
        Held.Clear();
        spent.Clear();
    }

    /// <summary>
    /// Ends the presses so far. A key that is still held types and presses nothing more until it has come up.
    /// </summary>
    public void EndPresses()
    {
        CountOnce();
        spent.UnionWith(Held);
        Pressed.Clear();
        Strokes.Clear();
    }

    public void CountOnce() => endedAt = Clock.RealTime;

    /// <summary>A press of the pointer lies between two presses of a key, which then are not one.</summary>
    public void ForgetLastPress() => struck.Key = Key.None;

    public bool EndsDoublePress(Key key) =>
        key is Key.Enter or Key.Space or Key.Backspace or Key.Delete or Key.Escape
        && key == struck.Key
        && struck.Time <= endedAt
        && PointerRouter.IsDoubled(struck.Time);

    private Modifiers If(Key left, Key right, Modifiers flag) =>
        Held.Contains(left) || Held.Contains(right) ? flag : Modifiers.None;
}
