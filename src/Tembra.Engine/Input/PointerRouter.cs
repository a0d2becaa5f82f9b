namespace Tembra.Engine.Input;

/// <summary>
/// Turns the events of mouse and fingers into press, drag, tap and release hooks. Each finger presses a thing of its
/// own, so that a resting hand is in nobody's way. While one carries something, the others press nothing. What is held
/// but has not been moved is put down as soon as another presses something, or after a while, and taken up again once
/// it is moved. The keys are one more hand, which gives up what it holds to any finger.
/// </summary>
internal sealed class PointerRouter
{
    private const double DoubleClickSeconds = 0.4;
    private const float DoubleClickReach = 12;

    /// <summary>Seconds after which a hand that has picked something up is taken to rest on it.</summary>
    private const double LongestHold = 3;

    /// <summary>Within it, a hand that rests is never quite still.</summary>
    private const float RestReach = 16;

    /// <summary>What somebody puts back hardly ever comes to lie on the very spot.</summary>
    private const float HomeReach = 72;

    /// <summary>The last to press something, or the mouse as it passes over things.</summary>
    private Touch latest = new(Touch.Mouse);
    private Touch lastPress = new(Touch.Mouse);

    /// <summary>The first half of the double click that the next press may end.</summary>
    private Touch firstHalf = new(Touch.Mouse);

    /// <summary>The one that a hook is being told of.</summary>
    private Touch? told;

    /// <summary>The keys' hand, while it holds something.</summary>
    private Touch? keys;

    public event Action? Moved;
    public event Action? Changing;

    /// <summary>The one that is meant by "the pointer".</summary>
    public Touch Current => told ?? latest;

    public Vector2 Wheel { get; set; }
    public List<Touch> Touches { get; } = [];
    public SceneObject? Target => Current.IsDown ? Current.Target : null;
    public SceneObject? LastTarget { get; private set; }
    public SceneObject? TakenByKey => keys?.Target;
    public bool IsCarrying => IsAnythingCarried || keys is { Target.IsInHand: true };
    public bool EndsDoubleClick => Current is { IsDown: true, EndsDoubleClick: true };
    public bool IsTap => told is { HasMoved: false };
    public int Clicks { get; private set; }
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }

    /// <summary>A finger that has been lifted is nowhere, but the mouse stays where it is.</summary>
    public SceneObject? Hovered =>
        Current.IsDown || Current.Finger == Touch.Mouse ? HitTest(Current.StagePosition) : null;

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

    public bool IsMeantFor(SceneObject thing) => (told ?? lastPress).Aim == thing;

    /// <summary>What has gone meanwhile is another thing when it comes back, as a button is on the next page.</summary>
    public void TakeAimFrom(SceneObject thing)
    {
        firstHalf.TakeAimFrom(thing);
        lastPress.TakeAimFrom(thing);
        told?.TakeAimFrom(thing);
        foreach (var touch in Touches)
            touch.TakeAimFrom(thing);
    }

    public bool EndsDoubleClickAt(Vector2 place) => Repeats(firstHalf, place);

    /// <summary>
    /// Whether a press would now follow one of that time so soon that both are meant as one. It counts from the frame
    /// before, since it may have waited since then: the first half often leads to a page that takes long to build.
    /// </summary>
    public static bool IsDoubled(double firstTime) => Clock.RealTime - Clock.RealDelta - firstTime < DoubleClickSeconds;

    public void BeginFrame() => (WentDown, WentUp, Wheel) = (false, false, Vector2.Zero);

    public void Down(long finger, Vector2 place)
    {
        if (Find(finger) is not null)
            return;
        var isFree = EmptyHands();
        var touch = Begin(finger, place);
        Touches.Add(touch);
        if (!isFree)
            return;
        Raise(Changing, touch);
        Press(touch);
    }

    public void Move(long finger, Vector2 place)
    {
        if (Find(finger) is { } touch)
            Move(touch, place);
        else if (!latest.IsDown)
            Move(latest = latest.Finger == finger ? latest : new Touch(finger), place);
    }

    public void Up(long finger, Vector2 place)
    {
        if (Lift(finger) is not { } touch)
            return;

        // What is being dragged catches up first, however fast the hand was.
        Move(touch, place);
        var isInVain = IsInVain(touch);
        Tell(touch, Hook.Drag);
        if (touch.Target is not null && (touch.Target == HitTest(place) || HasSlippedAway(touch)))
            Tell(touch, Hook.Tap);
        if (touch.Target is not null)
            Raise(Changing, touch);
        End(touch, isInVain);
    }

    /// <summary>Ends a touch that was none, such as a palm's.</summary>
    public void TakeBack(long finger)
    {
        if (Lift(finger) is { } touch)
            Cancel(touch);
    }

    public void Hold()
    {
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Clock.RealTime - Touches[i].PressTime > LongestHold && !IsAnythingCarried)
                PutDown(Touches[i]);
            Tell(Touches[i], Hook.Drag);
        }
    }

    public void ReleaseAll()
    {
        // The child has not put down what it holds, but has drawn what it has drawn.
        while (Touches is [.., { Finger: var finger }] && Lift(finger) is { } touch)
            End(touch, wasNone: touch.Target?.IsInHand == true);
    }

    public void TakeByKey(SceneObject thing)
    {
        if (!EmptyHands() || IsTaken(thing))
            return;
        var touch = keys = Begin(Touch.Mouse, GripOf(thing));
        Press(touch, thing);
        Tell(touch, Hook.Tap);
    }

    public void LetGoByKey()
    {
        if (keys is not { Target: { } thing } touch)
            return;
        (keys, touch.StagePosition) = (null, GripOf(thing));
        End(touch, IsInVain(touch));
    }

    public void TakeBackFromKeys()
    {
        if (keys is not { } touch)
            return;
        keys = null;
        Cancel(touch);
    }

    private bool IsAnythingCarried =>
        Touches.Exists(static touch => touch is { HasMoved: true, Target.IsInHand: true });

    private static Touch Begin(long finger, Vector2 place) =>
        new(finger)
        {
            StagePosition = place,
            PressedAt = place,
            PressTime = Clock.RealTime,
            IsDown = true,
        };

    /// <summary>Nothing has been carried anywhere, or it has been put back.</summary>
    private static bool IsInVain(Touch touch) =>
        touch.Target is { NeedsCarrying: true } thing
        && Vector2.Distance(touch.StagePosition, touch.PressedAt) <= (thing.LiesAnywhere ? RestReach : HomeReach);

    /// <summary>What moves fast is no longer there when the finger is lifted, and has been tapped all the same.</summary>
    private static bool HasSlippedAway(Touch touch) =>
        !touch.HasMoved
        && touch.Target!.Get<HitArea>() is { IsLive: true, TakesPointer: true } area
        && !area.Contains(Camera.StageToWorld(touch.StagePosition, touch.Target.ScreenSpace));

    private static Vector2 GripOf(SceneObject thing) =>
        Camera.WorldToStage(thing.Get<HitArea>()?.Bounds.Center ?? thing.Position, thing.ScreenSpace);

    private static bool Repeats(Touch first, Vector2 place) =>
        IsDoubled(first.PressTime) && Vector2.Distance(place, first.PressedAt) < DoubleClickReach;

    private void Press(Touch touch)
    {
        var place = touch.StagePosition;
        Clicks = Repeats(lastPress, place) ? Clicks + 1 : 1;
        (latest, lastPress, WentDown, LastTarget) = (touch, touch, true, HitTest(place));
        touch.EndsDoubleClick = EndsDoubleClickAt(place);
        touch.Aim = touch.EndsDoubleClick ? firstHalf.Aim : LastTarget;
        if (!touch.EndsDoubleClick)
            firstHalf = touch;
        GameLoop.Current.Keyboard.ForgetLastPress();
        if (LastTarget is not null && !IsTaken(LastTarget))
            Press(touch, LastTarget);
    }

    private void Press(Touch touch, SceneObject thing)
    {
        touch.Target = thing;
        touch.Before = new StageMemory(
            thing,
            () =>
            {
                Tell(touch, Hook.Press);
                // What is carried may jump into the hand only now.
                Tell(touch, Hook.Drag);
            }
        );
    }

    /// <summary>What one finger has pressed answers no other, unless it is meant for many.</summary>
    private bool IsTaken(SceneObject thing) =>
        Touches.Exists(other => other.Target == thing) && thing.Get<HitArea>()?.TakesManyFingers != true;

    /// <summary>
    /// Before anything is pressed, all else is home. So no press can change what another holds.
    /// </summary>
    /// <returns>False if a finger carries something, which it keeps.</returns>
    private bool EmptyHands()
    {
        if (IsAnythingCarried)
            return false;
        Touches.ForEach(PutDown);
        TakeBackFromKeys();
        return true;
    }

    /// <summary>Takes out of a hand what it has not moved yet. The touch goes on without it.</summary>
    private void PutDown(Touch touch)
    {
        if (touch is not { HasMoved: false, Target: { IsInHand: true } thing })
            return;
        var place = touch.StagePosition;
        Cancel(touch);
        (touch.IsDown, touch.StagePosition, touch.Target, touch.RestsOn) = (true, place, null, thing);
    }

    /// <summary>The hand that rested on something moves it after all.</summary>
    private void TakeUp(Touch touch)
    {
        var thing = touch.RestsOn;
        touch.RestsOn = null;
        if (thing is null || IsTaken(thing) || HitTest(touch.StagePosition) != thing || !EmptyHands())
            return;
        latest = touch;
        Press(touch, thing);
    }

    /// <summary>Leaves everything as if the touch had never begun.</summary>
    private void Cancel(Touch touch)
    {
        touch.StagePosition = touch.PressedAt;
        Tell(touch, Hook.Drag);
        touch.IsDown = false;
        touch.Before?.ForgetOutdated();
        Tell(touch, Hook.Cancel);
        touch.Target?.TakeOutOfHand();
        touch.Before?.PutBack();
        touch.Before = null;
    }

    private void Move(Touch touch, Vector2 place)
    {
        if (touch.StagePosition == place)
            return;
        if (touch is { IsDown: true, HasMoved: false } && Vector2.Distance(place, touch.PressedAt) > RestReach)
        {
            touch.HasMoved = true;
            TakeUp(touch);
        }
        touch.StagePosition = place;
        Raise(Moved, touch);
    }

    private void End(Touch touch, bool wasNone)
    {
        if (wasNone)
        {
            Cancel(touch);
            return;
        }
        (touch.IsDown, touch.Before) = (false, null);
        Tell(touch, Hook.Release);
    }

    private void Raise(Action? happening, Touch touch)
    {
        told = touch;
        Log.Guard(happening);
        told = null;
    }

    private void Tell(Touch touch, Hook hook)
    {
        told = touch;
        touch.Target?.Send(hook);
        told = null;
    }

    private Touch? Find(long finger)
    {
        foreach (var touch in Touches)
            if (touch.Finger == finger)
                return touch;
        return null;
    }

    private Touch? Lift(long finger)
    {
        var touch = Find(finger);
        if (touch is not null)
            WentUp = Touches.Remove(touch);
        return touch;
    }
}
