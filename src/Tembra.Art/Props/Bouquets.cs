/*
 * Composes a sprite of a flower in a dotted vase, painting the flower first so that the vase
 * covers its lower end, where their boxes overlap from y -2 to 13.
 */
using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>Cut flowers, each in a vase of its own.</summary>
public static class Bouquets
{
    public static Sprite InVase(Thing flower, int dots) =>
        Composed.Painted(
            $"{flower} in a vase with {dots} dots",
            170,
            270,
            canvas =>
            {
                canvas.DrawFitted(flower, Composed.Around(0, -46, 118, 118));
                canvas.DrawFitted(Kitchen.Vase.With(Groups.Dice(dots)), Composed.Around(0, 66, 150, 136));
            }
        );
}
