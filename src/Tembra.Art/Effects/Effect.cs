namespace Tembra.Art.Effects;

/// <summary>
/// A kind of particle effect, which can be placed in a scene for its controller to play, or played at once.
/// </summary>
/// <param name="layer">Where it passes: before all that is on the stage, unless it celebrates.</param>
public sealed class Effect(string name, Func<ParticleEmitter> make, SortingLayer layer = SortingLayer.Effects)
{
    public string Name => name;

    /// <summary>The same before all else, for a place where there is nothing to read.</summary>
    public Effect InFront => new(name, make);

    /// <summary>An emitter on an active object of its own, waiting for <see cref="ParticleEmitter.Play"/>.</summary>
    public ParticleEmitter Create(SceneObject? parent = null) =>
        Place(new SceneObject(name, parent), playsOnEnable: false);

    /// <summary>
    /// An emitter on an inactive object of its own, which plays each time that object is switched on.
    /// </summary>
    public ParticleEmitter CreateHidden(SceneObject? parent = null) =>
        Place(new SceneObject(name, parent) { Active = false }, playsOnEnable: true);

    /// <summary>Plays once at a point of the world, and clears itself away.</summary>
    public void PlayAt(Vector2 position, float scale = 1)
    {
        var emitter = Create();
        (emitter.Owner.Position, emitter.Owner.Scale, emitter.Loops) = (position, new Vector2(scale), false);
        emitter.Owner.Add(new Spent(emitter));
        emitter.Play();
    }

    private ParticleEmitter Place(SceneObject holder, bool playsOnEnable)
    {
        var emitter = make();
        (emitter.SortingLayer, emitter.PlaysOnEnable) = (layer, playsOnEnable);
        var rim = emitter.Rim;
        Vector2? area = null;
        emitter.Started = () => BurstSurface.Show(emitter, rim, area ??= emitter.Area);
        return holder.Add(emitter);
    }

    private sealed class Spent(ParticleEmitter emitter) : Component
    {
        protected override void OnUpdate()
        {
            if (!emitter.IsPlaying)
                Owner.Destroy();
        }
    }
}
