namespace Tembra.Games.Mechanics;

/// <summary>
/// The puff of cloud in which something comes or goes. It clears by itself, and can be played again at once.
/// </summary>
public sealed class Poof
{
    private readonly ParticleEmitter cloud = Fx.Poof.Create();

    public Poof(Vector2 at = default, float size = 1) => (Position, cloud.Owner.Scale) = (at, new Vector2(size));

    public Vector2 Position
    {
        get => cloud.Owner.Position;
        set => cloud.Owner.Position = value;
    }

    public void Play() => cloud.Play();

    public void PlayAt(Vector2 position)
    {
        Position = position;
        Play();
    }
}
