namespace Tembra.Games.Sets.Ferries;

/// <summary>A ten-frame that has been filled up.</summary>
public static class FullFrame
{
    private const int PerRow = 5;
    private const float Cell = 64;
    private const float Dot = 50;

    /// <summary>What was missing is of another colour, so that both parts of the ten are seen.</summary>
    public static Sprite Of(Round tenToMake)
    {
        var (frame, missing) = (tenToMake.Shown[0], (int)tenToMake.Right[0].Value);
        var size = frame.PixelSize;
        return Composed.Painted(
            $"{frame.Name}, and {missing} more",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(frame, Composed.Around(0, 0, size.X, size.Y));
                for (var place = 2 * PerRow - missing; place < 2 * PerRow; place++)
                {
                    var (x, y) = (place % PerRow - 2, place / PerRow - 0.5f);
                    canvas.DrawFitted(Groups.Dot(Hue.Blue), Composed.Around(x * Cell, y * Cell, Dot, Dot));
                }
            }
        );
    }
}
