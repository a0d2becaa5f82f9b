using SkiaSharp;
using Tembra.Art.Characters;

namespace Tembra.Tools.Shots;

/// <summary>Everyone who acts in stories, in every stance, and all as large as they are beside one another.</summary>
public sealed class ActorShots() : ShotSource("actors")
{
    private const int Width = 320;
    private const int Height = 380;

    public override IEnumerable<Shot> Shots() =>
        from actor in Actor.All
        from stance in Enum.GetValues<Stance>()
        select Of($"{actor}-{stance}", actor.In(stance));

    private static Shot Of(string name, Sprite picture) =>
        Shot.Drawn(
            name,
            Width,
            Height,
            canvas =>
            {
                var (size, pivot) = (picture.PixelSize, picture.Pivot);
                picture.Draw(
                    canvas,
                    SKRect.Create(Width / 2f - pivot.X * size.X, Height - 20 - (1 - pivot.Y) * size.Y, size.X, size.Y)
                );
            }
        );
}
