namespace Tembra.Games.Kit.Life;

/// <summary>Water that falls for as long as it is played.</summary>
public static class Drops
{
    /// <param name="width">Of the strip from which it falls.</param>
    /// <param name="height">How far it falls.</param>
    public static ParticleEmitter Falling(SceneObject parent, Vector2 from, float width, float height)
    {
        const float Speed = 4;
        return new SceneObject("Drops", parent) { Position = from }.Add(
            new ParticleEmitter
            {
                Sprites = [Specks.Drop],
                Colors = [Palette.Blue],
                Rate = 8 + 10 * width,
                Loops = true,
                PlaysOnEnable = false,
                Area = new(width, 0),
                Direction = -90,
                Spread = 0,
                Speed = (Speed, Speed),
                Size = (0.28f, 0.38f),
                Lifetime = (height / Speed, height / Speed),
                Order = 8,
            }
        );
    }
}
