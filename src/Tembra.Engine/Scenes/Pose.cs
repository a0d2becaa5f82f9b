namespace Tembra.Engine.Scenes;

/// <summary>What an animation adds on top of an object's own placing, so that clips and code never fight.</summary>
public readonly record struct Pose(Vector2 Offset, float Turn, Vector2 Stretch, float Opacity)
{
    public static Pose Rest { get; } = new(Vector2.Zero, 0, Vector2.One, 1);

    /// <summary>It turns the shorter way, so that whoever has spun round does not spin back.</summary>
    public static Pose Lerp(in Pose from, in Pose to, float t) =>
        new(
            Vector2.Lerp(from.Offset, to.Offset, t),
            to.Turn + (1 - t) * MathF.IEEERemainder(from.Turn - to.Turn, 360),
            Vector2.Lerp(from.Stretch, to.Stretch, t),
            float.Lerp(from.Opacity, to.Opacity, t)
        );
}
