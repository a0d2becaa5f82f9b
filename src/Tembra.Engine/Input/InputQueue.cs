namespace Tembra.Engine.Input;

/// <summary>
/// Events from the host, kept in order so that a click shorter than a frame is not lost. Places are stage pixels.
/// </summary>
public sealed class InputQueue
{
    private readonly Queue<Event> events = new();

    private enum Kind
    {
        Down,
        Move,
        Up,
        TakeBack,
        Wheel,
        KeyDown,
        KeyUp,
        Text,
        Reset,
    }

    /// <param name="finger">Any number but <see cref="Touch.Mouse"/> for a touch.</param>
    public void PointerDown(Vector2 at, long finger = Touch.Mouse) => events.Enqueue(new Event(Kind.Down, at, finger));

    public void PointerMove(Vector2 to, long finger = Touch.Mouse) => events.Enqueue(new Event(Kind.Move, to, finger));

    public void PointerUp(Vector2 at, long finger = Touch.Mouse) => events.Enqueue(new Event(Kind.Up, at, finger));

    /// <summary>The system has taken a touch back, such as that of a resting palm: it was none.</summary>
    public void PointerTakenBack(long finger) => events.Enqueue(new Event(Kind.TakeBack, Finger: finger));

    /// <summary>In notches; y is positive away from the user.</summary>
    public void Wheel(Vector2 notches) => events.Enqueue(new Event(Kind.Wheel, notches));

    /// <summary>A key that is already down counts as repeating.</summary>
    public void KeyDown(Key key) => events.Enqueue(new Event(Kind.KeyDown, Key: key));

    public void KeyUp(Key key) => events.Enqueue(new Event(Kind.KeyUp, Key: key));

    public void Text(string text) => events.Enqueue(new Event(Kind.Text, Text: text));

    /// <summary>Lets go of everything, as when the window loses the keyboard.</summary>
    public void ReleaseAll() => events.Enqueue(new Event(Kind.Reset));

    internal void Deliver(PointerRouter pointer, KeyboardState keyboard)
    {
        pointer.BeginFrame();
        keyboard.BeginFrame();
        while (events.TryDequeue(out var next))
        {
            // csharpier-ignore
            switch (next.Kind)
            {
                case Kind.Down: pointer.Down(next.Finger, next.Place); break;
                case Kind.Move: pointer.Move(next.Finger, next.Place); break;
                case Kind.Up: pointer.Up(next.Finger, next.Place); break;
                case Kind.TakeBack: pointer.TakeBack(next.Finger); break;
                case Kind.Wheel: pointer.Wheel += next.Place; break;
                case Kind.KeyDown: keyboard.Down(next.Key); break;
                case Kind.KeyUp: keyboard.Up(next.Key); break;
                case Kind.Text: keyboard.Type(next.Text); break;
                case Kind.Reset: pointer.ReleaseAll(); keyboard.ReleaseAll(); break;
            }
        }
        pointer.Hold();
    }

    private readonly record struct Event(
        Kind Kind,
        Vector2 Place = default,
        long Finger = 0,
        Key Key = Key.None,
        string Text = ""
    );
}
