namespace Tembra.Games.Kit.Life;

public static class EffectPlacing
{
    /// <summary>In units. Around anything smaller, enough of a burst is seen.</summary>
    private const float Burst = 2.8f;

    /// <summary>An emitter that waits at a point for its controller to play it.</summary>
    public static ParticleEmitter At(this Effect effect, Vector2 position, SceneObject? parent = null)
    {
        var emitter = effect.Create(parent);
        emitter.Owner.Position = position;
        return emitter;
    }

    /// <summary>Celebrates a thing with a burst that is wide enough to be seen around it.</summary>
    public static void PlayAround(this ParticleEmitter burst, SceneObject thing)
    {
        var size = thing
            .GetAllInChildren<SpriteRenderer>()
            .Select(picture => picture.Bounds)
            .DefaultIfEmpty(Bounds.Of(thing.Position))
            .Aggregate((one, two) => one.Union(two))
            .Size;
        burst.Owner.Scale = new Vector2(Math.Max(1, Math.Min(size.X, size.Y) / Burst));
        burst.PlayAt(thing.Position);
    }
}
