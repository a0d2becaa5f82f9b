namespace Tembra.Engine.Input;

/// <summary>Turns pointer events into the press, drag, tap and release hooks of one object.</summary>
internal sealed class PointerRouter
{
    private const double DoubleClickSeconds = 0.4;
    private const float DoubleClickReach = 12;

    private long? leadingFinger;
    private bool isSecondHalf;
    private (double Time, Vector2 Place) pressed = (double.NegativeInfinity, default);
    private (double Time, Vector2 Place, SceneObject? Target) aimed = (double.NegativeInfinity, default, null);

    public event Action? Moved;
    public event Action? Released;

    public Vector2 Place { get; private set; } = new(-1);
    public Vector2 Wheel { get; set; }
    public List<Touch> Touches { get; } = [];
    public SceneObject? Target { get; private set; }
    public SceneObject? LastTarget { get; private set; }
    public bool IsDown => leadingFinger is not null;
    public bool EndsDoubleClick => IsDown && isSecondHalf;
    public int Clicks { get; private set; }
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }

    public static SceneObject? HitTest(Vector2 place)
    {
        var entries = GameLoop.Current.DrawOrder.Entries;
        for (var i = entries.Length - 1; i >= 0; i--)
        {
            if (entries[i].Component is not HitArea { TakesPointer: true } area)
                continue;
            var point = Camera.StageToWorld(place, area.Owner.ScreenSpace);
            if (area.Contains(point) && entries[i].Mask?.Shows(point) != false)
                return area.Owner;
        }
        return null;
    }

    public bool IsMeantFor(SceneObject thing) => aimed.Target == thing;

    /// <summary>What has gone meanwhile is another thing when it comes back, as a button is on the next page.</summary>
    public void TakeAimFrom(SceneObject thing)
    {
        if (aimed.Target == thing)
            aimed.Target = null;
    }

    public bool EndsDoubleClickAt(Vector2 place) => Repeats(aimed.Time, aimed.Place, place);

    /// <summary>
    /// Whether a press would now follow one of that time so soon that both are meant as one. It counts from the frame before,
    /// since it may have waited since then: the first half often leads to a page that takes long to build.
    /// </summary>
    public static bool IsDoubled(double firstTime) => Clock.RealTime - Clock.RealDelta - firstTime < DoubleClickSeconds;

    public void BeginFrame() => (WentDown, WentUp, Wheel) = (false, false, Vector2.Zero);

    public void Down(long finger, Vector2 place)
    {
        if (IndexOf(finger) < 0)
            Touches.Add(new Touch(finger, place));
        if (IsDown)
            return;

        (leadingFinger, Place, WentDown) = (finger, place, true);
        Target = LastTarget = HitTest(place);
        Clicks = Repeats(pressed.Time, pressed.Place, place) ? Clicks + 1 : 1;
        pressed = (Clock.RealTime, place);
        isSecondHalf = EndsDoubleClickAt(place);
        if (!isSecondHalf)
            aimed = (Clock.RealTime, place, Target);
        GameLoop.Current.Keyboard.ForgetLastPress();
        Target?.Send(Hook.Press);
    }

    public void Move(long finger, Vector2 place)
    {
        if (IndexOf(finger) is >= 0 and var index)
            Touches[index] = new Touch(finger, place);
        if ((IsDown && finger != leadingFinger) || place == Place)
            return;
        Place = place;
        Log.Guard(Moved);
    }

    public void Up(long finger, Vector2 place)
    {
        if (IndexOf(finger) is >= 0 and var index)
            Touches.RemoveAt(index);
        if (finger != leadingFinger)
            return;

        // What is being dragged catches up first, however fast the hand was.
        Move(finger, place);
        Hold();
        if (Target is not null && Target == HitTest(place))
            Target.Send(Hook.Tap);
        LetGo();
    }

    public void Hold() => Target?.Send(Hook.Drag);

    public void Cancel()
    {
        Touches.Clear();
        if (IsDown)
            LetGo();
    }

    private static bool Repeats(double firstTime, Vector2 firstPlace, Vector2 place) =>
        IsDoubled(firstTime) && Vector2.Distance(place, firstPlace) < DoubleClickReach;

    private void LetGo()
    {
        (leadingFinger, WentUp) = (null, true);
        var target = Target;
        Target = null;
        target?.Send(Hook.Release);
        Log.Guard(Released);
    }

    private int IndexOf(long finger)
    {
        for (var i = 0; i < Touches.Count; i++)
            if (Touches[i].Finger == finger)
                return i;
        return -1;
    }
}
