namespace Tembra.Games.Kit.Life;

public static class EffectPlacing
{
    /// <summary>An emitter that waits at a point for its controller to play it.</summary>
    public static ParticleEmitter At(this Effect effect, Vector2 position, SceneObject? parent = null)
    {
        var emitter = effect.Create(parent);
        emitter.Owner.Position = position;
        return emitter;
    }
}
