using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Newcomers;

public static class Newcomer
{
    /// <summary>A group whose last thing, which is the one more, has a glow around it.</summary>
    public static Sprite WithNewcomer(this Sprite group, int count)
    {
        var size = group.PixelSize;
        var columns = (int)Math.Ceiling(Math.Sqrt(count));
        var rows = (count + columns - 1) / columns;
        var cell = size.X / columns;
        var (x, y) = ((count - (rows - 1) * columns - 1) / 2f * cell, (rows - 1) / 2f * cell);
        return Composed.Painted(
            $"{group.Name}, the last one new",
            size.X,
            size.Y,
            canvas =>
            {
                new Sketch(canvas).Flat(Forms.Disc(x, y, 0.5f * cell), new Ink(Hue.Pink.Color).Light(0.3f));
                canvas.DrawFitted(group, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }
}
