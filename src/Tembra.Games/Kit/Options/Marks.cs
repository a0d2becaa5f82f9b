namespace Tembra.Games.Kit.Options;

public static class Marks
{
    private const float Margin = 14;

    /// <summary>A green frame with a tick, to go round a right answer of that size in units.</summary>
    public static Sprite Around(Vector2 size)
    {
        var frame = Vector2.Round(size * Screen.PixelsPerUnit + new Vector2(2 * Margin));
        var tick = Controls.Tick.PixelSize;
        return Composed.Painted(
            $"mark {frame.X}x{frame.Y}",
            frame.X + tick.X,
            frame.Y + tick.Y,
            canvas =>
            {
                Props
                    .Frame((int)frame.X, (int)frame.Y, Hue.Green)
                    .Draw(canvas, Composed.Around(0, 0, frame.X, frame.Y));
                Controls.Tick.Draw(canvas, Composed.Around(frame.X / 2 - Margin, Margin - frame.Y / 2, tick.X, tick.Y));
            }
        );
    }
}
