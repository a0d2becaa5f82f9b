namespace Tembra.Games.Mechanics;

/// <summary>Straight, steady movements. Each is run as a routine of the controller.</summary>
public static class Gliding
{
    public static Task GlideTo(this SceneObject thing, Vector2 place, double seconds)
    {
        var start = thing.Position;
        return VisualEffetManager.Blend(thing, seconds, part => thing.Position = Vector2.Lerp(start, place, part));
    }
}
