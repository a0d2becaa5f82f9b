namespace Tembra.Engine.Input;

/// <summary>
/// The mouse or a finger: in a hook the one that brought it, and else the last that pressed something. While one
/// carries something, the others press nothing. In a hook that the keys bring, it is at the middle of the thing.
/// </summary>
public static class Pointer
{
    private static PointerRouter State => GameLoop.Current.Pointer;

    /// <summary>Raised for each step of the mouse or of a finger, of which one frame can bring several.</summary>
    public static event Action? Moved
    {
        add => State.Moved += value;
        remove => State.Moved -= value;
    }

    /// <summary>
    /// Raised as the mouse or a finger comes down or is lifted, just before it presses a thing or lets go of it.
    /// </summary>
    public static event Action? Changing
    {
        add => State.Changing += value;
        remove => State.Changing -= value;
    }

    /// <summary>In the world's units.</summary>
    public static Vector2 Position => Camera.StageToWorld(State.Current.StagePosition);

    /// <summary>In stage pixels, y down.</summary>
    public static Vector2 StagePosition => State.Current.StagePosition;

    /// <summary>Whether a press at a stage pixel would now be the second half of a double click.</summary>
    public static bool EndsDoubleClickAt(Vector2 stagePosition) => State.EndsDoubleClickAt(stagePosition);

    /// <summary>Whether the press under way is the second half of a double click.</summary>
    public static bool EndsDoubleClick => State.EndsDoubleClick;

    /// <summary>How many presses have now followed one another in one place, as in a double or triple click.</summary>
    public static int Clicks => State.Clicks;

    public static bool IsDown => State.Current.IsDown;

    /// <summary>Whether this hook belongs to a touch that has not left the place where it came down.</summary>
    public static bool IsTap => State.IsTap;

    /// <summary><see cref="Touch.Mouse"/>, or the number of the finger.</summary>
    public static long Finger => State.Current.Finger;

    public static bool WentDown => State.WentDown;
    public static bool WentUp => State.WentUp;
    public static Vector2 Wheel => State.Wheel;

    /// <summary>All that are down.</summary>
    public static IReadOnlyList<Touch> Touches => State.Touches;

    /// <summary>The object that it pressed and has not yet let go.</summary>
    public static SceneObject? Target => State.Target;

    /// <summary>
    /// The object that the last press reached, even once it is over: a quick one begins and ends within a frame.
    /// </summary>
    public static SceneObject? LastTarget => State.LastTarget;

    /// <summary>The object that a press would reach now. A finger that has been lifted is over nothing.</summary>
    public static SceneObject? Hovered => State.Hovered;

    /// <summary>Whether a finger has moved what it holds, or the keys hold something that can be carried.</summary>
    public static bool IsCarrying => State.IsCarrying;

    /// <summary>What the keys have pressed and hold, until they let go of it or the pointer presses anything.</summary>
    public static SceneObject? TakenByKey => State.TakenByKey;

    /// <summary>In an object's own units.</summary>
    public static Vector2 PositionIn(SceneObject thing) =>
        thing.ToLocal(Camera.StageToWorld(State.Current.StagePosition, thing.ScreenSpace));

    /// <summary>Presses and taps a thing, which the keys then hold, unless a finger carries something.</summary>
    public static void TakeByKey(SceneObject thing) => State.TakeByKey(thing);

    /// <summary>Releases what the keys hold. What needs carrying and has not moved was never taken.</summary>
    public static void LetGoByKey() => State.LetGoByKey();

    /// <summary>Leaves everything as if the keys had never taken what they hold.</summary>
    public static void TakeBackFromKeys() => State.TakeBackFromKeys();

    /// <summary>The object that a press at a stage pixel would reach.</summary>
    public static SceneObject? ObjectAt(Vector2 stagePosition) => PointerRouter.HitTest(stagePosition);
}
