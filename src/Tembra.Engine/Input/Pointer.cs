namespace Tembra.Engine.Input;

/// <summary>A finger on the screen, or the mouse with its button down. The place is in stage pixels.</summary>
public readonly record struct Touch(long Finger, Vector2 StagePosition);

/// <summary>The mouse, or the first finger down. Further fingers press nothing, so a resting palm does no harm.</summary>
public static class Pointer
{
    private static PointerRouter State => GameLoop.Current.Pointer;

    /// <summary>Raised for each step of the pointer, of which one frame can bring several.</summary>
    public static event Action? Moved
    {
        add => State.Moved += value;
        remove => State.Moved -= value;
    }

    public static event Action? Released
    {
        add => State.Released += value;
        remove => State.Released -= value;
    }

    /// <summary>In the world's units.</summary>
    public static Vector2 Position => Camera.StageToWorld(State.Place);

    /// <summary>In stage pixels, y down.</summary>
    public static Vector2 StagePosition => State.Place;

    /// <summary>Whether a press at a stage pixel would now be the second half of a double click.</summary>
    public static bool EndsDoubleClickAt(Vector2 stagePosition) => State.EndsDoubleClickAt(stagePosition);

    /// <summary>Whether the press under way is the second half of a double click.</summary>
    public static bool EndsDoubleClick => State.EndsDoubleClick;

    /// <summary>How many presses have now followed one another in one place, as in a double or triple click.</summary>
    public static int Clicks => State.Clicks;

    public static bool IsDown => State.IsDown;
    public static bool WentDown => State.WentDown;
    public static bool WentUp => State.WentUp;
    public static Vector2 Wheel => State.Wheel;
    public static IReadOnlyList<Touch> Touches => State.Touches;

    /// <summary>The object that it pressed and has not yet let go.</summary>
    public static SceneObject? Target => State.Target;

    /// <summary>The object that the last press reached, even once it is over: a quick one begins and ends within a frame.</summary>
    public static SceneObject? LastTarget => State.LastTarget;

    /// <summary>The object that a press would reach now.</summary>
    public static SceneObject? Hovered => ObjectAt(State.Place);

    /// <summary>In an object's own units.</summary>
    public static Vector2 PositionIn(SceneObject thing) =>
        thing.ToLocal(Camera.StageToWorld(State.Place, thing.ScreenSpace));

    /// <summary>The object that a press at a stage pixel would reach.</summary>
    public static SceneObject? ObjectAt(Vector2 stagePosition) => PointerRouter.HitTest(stagePosition);
}
