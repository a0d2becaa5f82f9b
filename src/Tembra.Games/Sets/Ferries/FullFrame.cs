namespace Tembra.Games.Sets.Ferries;

/// <summary>A ten-frame that is filled up.</summary>
public static class FullFrame
{
    private const int PerRow = 5;
    private const float Cell = 64;
    private const float Dot = 50;
    private const double LayingTime = 0.15;

    /// <summary>Lays what is missing into a frame that is on the stage, one by one, so that a child can count on.</summary>
    /// <param name="fit">How the frame is shown there.</param>
    public static void FillsUp(this SpriteRenderer frame, Round tenToMake, Func<Sprite, Sprite> fit) =>
        frame.StartRoutine(async () =>
        {
            for (var laid = 1; laid <= Missing(tenToMake); laid++)
            {
                frame.Sprite = fit(Of(tenToMake, laid));
                await Wait.Seconds(LayingTime);
            }
        });

    private static int Missing(Round tenToMake) => (int)tenToMake.Right[0].Value;

    /// <summary>What was missing is of another colour, so that both parts of the ten are seen.</summary>
    private static Sprite Of(Round tenToMake, int laid)
    {
        var (frame, first) = (tenToMake.Shown[0], 2 * PerRow - Missing(tenToMake));
        var size = frame.PixelSize;
        return Composed.Painted(
            $"{frame.Name}, and {laid} more",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(frame, Composed.Around(0, 0, size.X, size.Y));
                for (var place = first; place < first + laid; place++)
                {
                    var (x, y) = (place % PerRow - 2, place / PerRow - 0.5f);
                    canvas.DrawFitted(Groups.Dot(Hue.Blue), Composed.Around(x * Cell, y * Cell, Dot, Dot));
                }
            }
        );
    }
}
