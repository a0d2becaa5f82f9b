namespace Tembra.Games.Kit.Options;

public static class Marks
{
    private const float Margin = 14;
    private const float StarSize = 1.1f;
    private const float TickSize = 0.9f;

    /// <summary>A golden frame that says only "this one was chosen", and not whether it is right.</summary>
    public static Sprite Chosen(Vector2 size)
    {
        var frame = Vector2.Round(size * Screen.PixelsPerUnit + new Vector2(2 * Margin));
        return Props.Frame((int)frame.X, (int)frame.Y, Hue.Yellow, hasDarkRim: true);
    }

    /// <summary>A golden star on the upper right corner of an answer of that size in units.</summary>
    public static Sprite Star(Vector2 size)
    {
        var pivot = new Vector2(0.5f) - size * 0.4f / StarSize;
        return Controls.GoldStar.Fitted(StarSize, StarSize).WithPivot(pivot.X, pivot.Y);
    }

    /// <summary>A tick on the upper right corner of an answer of that size in units.</summary>
    public static Sprite Tick(Vector2 size)
    {
        var tick = Controls.Tick.Fitted(TickSize, TickSize);
        var pivot = new Vector2(0.5f) - (size / 2 - new Vector2(0.25f)) / tick.Size;
        return tick.WithPivot(pivot.X, pivot.Y);
    }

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
