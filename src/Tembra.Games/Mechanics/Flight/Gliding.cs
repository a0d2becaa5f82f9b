namespace Tembra.Games.Mechanics.Flight;

/// <summary>Straight, steady movements, and sparkles at their ends. Each is run as a routine of the controller.</summary>
public static class Gliding
{
    public static Task GlideTo(this SceneObject thing, Vector2 place, double seconds)
    {
        var start = thing.Position;
        return VisualEffetManager.Blend(thing, seconds, part => thing.Position = Vector2.Lerp(start, place, part));
    }

    public static void PlayAt(this ParticleEmitter effect, Vector2 place)
    {
        effect.Owner.Position = place;
        effect.Play();
    }
}
