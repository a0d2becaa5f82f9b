/*
 * Paints a post, the given number and the bus onto one canvas of 220 by 264, in that order, so
 * that the bus covers the post where they overlap.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.BusStops;

/// <summary>A bus with its number on a post on the roof.</summary>
public static class NumberedBus
{
    public static Sprite With(Sprite number) =>
        Composed.Painted(
            $"bus with {number.Name}",
            220,
            264,
            canvas =>
            {
                new Sketch(canvas).Bold(Forms.Box(-14, -30, 28, 50, 4), 0x8D97AD, 3);
                canvas.DrawFitted(number, Composed.Around(0, -69, 110, 110));
                canvas.DrawFitted(Pictures.Bus, Composed.Around(0, 44, 220, 220));
            }
        );
}
