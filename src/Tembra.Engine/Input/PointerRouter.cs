namespace Tembra.Engine.Input;

/// <summary>
/// Turns the events of mouse and fingers into press, drag, tap and release hooks. Each finger presses a thing of its
/// own, so that a resting hand is in nobody's way. While one carries something, the others press nothing, but may take
/// what they rest on once it has let go. What is held but has not been moved is put down as soon as another presses
/// something, or after a while. It is taken up again once it is moved, or the finger is lifted before any other has
/// pressed something. What is carried may be handed over to a finger that has come down on it, and so may a stroke. What
/// comes down on bare ground beside a stroke rests, until it draws one of its own. The keys are one more hand, which gives
/// up what it holds to any finger.
/// </summary>
internal sealed class PointerRouter
{
    private const double DoubleClickSeconds = 0.4;
    private const float DoubleClickReach = 12;

    /// <summary>Seconds after which a hand that has picked something up is taken to rest on it.</summary>
    private const double LongestHold = 3;

    /// <summary>Within it, a hand that rests is never quite still.</summary>
    private const float RestReach = 16;

    /// <summary>Seconds for which a finger may stop on its way.</summary>
    private const double LongestStop = 0.5;

    /// <summary>Seconds for which a finger that slides may lose the screen.</summary>
    private const double LongestSkip = 0.1;

    /// <summary>In stage pixels, how far it gets by then.</summary>
    private const float SkipReach = 80;

    /// <summary>What somebody puts back hardly ever comes to lie on the very spot.</summary>
    private const float HomeReach = 72;

    /// <summary>The last to press something, or the mouse as it passes over things.</summary>
    private Touch latest = new(Touch.Mouse);
    private Touch lastPress = new(Touch.Mouse);

    /// <summary>The first half of the double click that the next press may end.</summary>
    private Touch firstHalf = new(Touch.Mouse);

    /// <summary>The one that a hook is being told of.</summary>
    private Touch? told;

    /// <summary>Where the fingers lie that only rest.</summary>
    private readonly Dictionary<long, Vector2> idle = [];

    /// <summary>The keys' hand, while it holds something.</summary>
    private Touch? keys;

    public event Action? Moved;
    public event Action? Changing;

    /// <summary>The one that is meant by "the pointer".</summary>
    public Touch Current => told ?? latest;

    public Vector2 Wheel { get; set; }
    public List<Touch> Touches { get; } = [];
    public List<Touch> Lifted { get; } = [];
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

    public bool AsIfTapped(Vector2 place, Func<bool> question)
    {
        var outer = told;
        told = new Touch(Touch.Mouse) { StagePosition = place, PressedAt = place };
        try
        {
            return question();
        }
        finally
        {
            told = outer;
        }
    }

    /// <summary>
    /// Whether a press would now follow one of that time so soon that both are meant as one. It counts from the frame
    /// before, since it may have waited since then: the first half often leads to a page that takes long to build.
    /// </summary>
    public static bool IsDoubled(double firstTime) => Clock.RealTime - Clock.RealDelta - firstTime < DoubleClickSeconds;

    public void BeginFrame()
    {
        (WentDown, WentUp, Wheel) = (false, false, Vector2.Zero);
        Lifted.Clear();
    }

    public void Down(long finger, Vector2 place)
    {
        if (Touches.Find(static touch => touch.HasSkipped) is { } skipped)
        {
            if (Vector2.Distance(place, skipped.StagePosition) <= SkipReach)
            {
                (skipped.Finger, skipped.LostAt) = (finger, null);
                Move(skipped, place);
                return;
            }
            LetGo(skipped);
        }
        if (Find(finger) is not null)
            return;
        idle.Remove(finger);
        var isFree = EmptyHands();
        var touch = Begin(finger, place, Touches.Find(other => IsHeldOut(other, place) || IsReached(other, place)));
        Touches.Add(touch);
        if (!isFree)
        {
            touch.RestsOn = HitTest(place);
            return;
        }
        touch.IsBeside = latest.HasMoved && IsUnderWay(latest) && (touch.Joins == latest || HitTest(place) is null);
        if (!touch.IsBeside)
            PressDown(touch);
    }

    public void Move(long finger, Vector2 place)
    {
        if (idle.TryGetValue(finger, out var start) && Vector2.Distance(place, start) > HomeReach)
            Down(finger, start);
        if (Find(finger) is { } touch)
            Move(touch, place);
        else if (!latest.IsDown)
            Move(latest = latest.Finger == finger ? latest : new Touch(finger), place);
    }

    public void Up(long finger, Vector2 place)
    {
        idle.Remove(finger);
        if (Find(finger) is not { HasSkipped: false } touch)
            return;
        // What is being dragged catches up first, however fast the hand was.
        Move(touch, place);
        // On a touch screen a finger that slides skips now and then, and the system takes it for another.
        if (finger == Touch.Mouse || !Slides(touch))
            LetGo(touch);
        else if (Touches.Find(other => other.Joins == touch && GoesOn(touch, other)) is { } next)
            HandOver(touch, next);
        else
            touch.LostAt = Clock.RealTime;
    }

    private void HandOver(Touch touch, Touch next)
    {
        Touches.Remove(next);
        touch.Finger = next.Finger;
        Move(touch, next.StagePosition);
    }

    private void LetGo(Touch touch)
    {
        // It was the other that has only rested meanwhile.
        if (touch is { IsBeside: true, HasMoved: true } && latest.IsDown && latest.MovedAt <= touch.PressTime)
            TakeOver(touch);
        Touches.Remove(touch);
        // Else it has only rested there.
        if (touch == lastPress)
            TakeUp(touch);
        if (!touch.IsBeside)
        {
            WentUp = true;
            Lifted.Add(touch);
        }
        var place = touch.StagePosition;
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

    /// <summary>The same, but the finger still lies there, and touches something as soon as it sets out.</summary>
    public void Rest(long finger)
    {
        if (Find(finger) is { } touch)
            idle[finger] = touch.StagePosition;
        TakeBack(finger);
    }

    public void Hold()
    {
        if (Touches.Find(static touch => Clock.RealTime - touch.LostAt > LongestSkip) is { } lost)
            LetGo(lost);
        for (var i = 0; i < Touches.Count; i++)
        {
            if (Clock.RealTime - Touches[i].PressTime > LongestHold && !IsAnythingCarried)
                PutDown(Touches[i]);
            Tell(Touches[i], Hook.Drag);
        }
    }

    public void ReleaseAll()
    {
        idle.Clear();
        // The child has not put down what it holds, but has drawn what it has drawn.
        while (Touches is [.., { Finger: var finger }] && Lift(finger) is { } touch)
        {
            var wasNone = touch.Target?.IsInHand == true;
            WentUp |= !wasNone;
            End(touch, wasNone);
        }
    }

    public void PressAgain()
    {
        if (told is not { IsDown: true, Target: { } thing } touch || IsAnythingCarried)
            return;
        latest = touch;
        Press(touch, thing);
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

    private bool IsAnythingCarried => Touches.Exists(Carries);

    /// <summary>What it carries is also under another finger. A pile stays where it is.</summary>
    private static bool IsHeldOut(Touch touch, Vector2 other) =>
        Carries(touch) && HitTest(other) == touch.Target && HitTest(touch.StagePosition) == touch.Target;

    /// <summary>It has come down just where that one slides.</summary>
    private static bool IsReached(Touch touch, Vector2 other) =>
        Slides(touch) && Vector2.Distance(touch.StagePosition, other) <= SkipReach;

    private static bool GoesOn(Touch touch, Touch next) =>
        next.IsBeside ? IsReached(touch, next.StagePosition) : IsHeldOut(touch, next.StagePosition);

    /// <summary>A hand that has slid a little may then rest.</summary>
    private static bool IsUnderWay(Touch touch) => touch.IsDown && Clock.RealTime - touch.MovedAt < LongestStop;

    private static bool Carries(Touch touch) => touch is { HasMoved: true, Target.IsInHand: true };

    /// <summary>It comes from a thing on the stage. Lists are scrolled fast, and paper may be dotted.</summary>
    private static bool Slides(Touch touch) =>
        touch is { HasMoved: true, Target: { ScreenSpace: false } thing }
        && thing.Get<HitArea>()?.TakesManyFingers != true;

    private static Touch Begin(long finger, Vector2 place, Touch? joined = null) =>
        new(finger)
        {
            Joins = joined,
            StagePosition = place,
            PressedAt = place,
            Farthest = place,
            LastStop = place,
            PressTime = Clock.RealTime,
            MovedAt = Clock.RealTime,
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

    private void PressDown(Touch touch)
    {
        Raise(Changing, touch);
        Press(touch);
    }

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
        if (thing is null)
            return;
        // The hand that has just carried something has surely let go.
        if (Touches.Find(static other => other.HasSkipped) is { } skipped)
            LetGo(skipped);
        if (IsTaken(thing) || HitTest(touch.StagePosition) != thing || !EmptyHands())
            return;
        latest = touch;
        Press(touch, thing);
    }

    /// <summary>What has come down beside a stroke is the pointer after all, from where it began.</summary>
    private void TakeOver(Touch touch)
    {
        if (!EmptyHands())
            return;
        var now = touch.StagePosition;
        (touch.IsBeside, touch.StagePosition) = (false, touch.PressedAt);
        PressDown(touch);
        touch.StagePosition = now;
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
            // The hand that has rested on bare ground goes on where the other has stopped.
            if (touch is { IsBeside: false, Target: null } && !latest.IsDown)
                TakeOver(touch);
        }
        if (Vector2.Distance(place, touch.PressedAt) > Vector2.Distance(touch.Farthest, touch.PressedAt))
            touch.Farthest = place;
        // No hand is quite still.
        if (Vector2.Distance(place, touch.LastStop) > RestReach / 2)
        {
            (touch.LastStop, touch.MovedAt) = (place, Clock.RealTime);
            // The game has yet to see how a stroke has ended in this frame.
            if (touch is { IsBeside: true, HasMoved: true } && !IsUnderWay(latest) && !WentUp)
                TakeOver(touch);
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
        var outer = told;
        told = touch;
        touch.Target?.Send(hook);
        told = outer;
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
            Touches.Remove(touch);
        return touch;
    }
}
