namespace Tembra.Games.Sets.BusStops;

/// <summary>A bus with its number on the roof.</summary>
public static class NumberedBus
{
    public static Sprite With(Sprite number) =>
        Composed.Painted(
            $"bus with {number.Name}",
            220,
            264,
            canvas =>
            {
                canvas.DrawFitted(number, Composed.Around(0, -69, 110, 110));
                canvas.DrawFitted(Pictures.Bus, Composed.Around(0, 44, 220, 220));
            }
        );
}
