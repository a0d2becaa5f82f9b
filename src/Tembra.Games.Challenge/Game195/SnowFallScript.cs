namespace Tembra.Games.Challenge.Game195;

/// <summary>Makes the snow fall in larger flakes from a signal on.</summary>
public sealed class SnowFallScript : Component
{
    private const float LargeFlake = 0.5f;

    public required ParticleEmitter[] snowFall;

    public void IncSize() => Array.ForEach(snowFall, emitter => emitter.Size = (LargeFlake, LargeFlake));
}
