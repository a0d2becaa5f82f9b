using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>Cut flowers, each in a vase of its own.</summary>
public static class Bouquets
{
    public static Sprite InVase(Thing flower) =>
        Composed.Painted(
            $"{flower} in a vase",
            170,
            270,
            canvas =>
            {
                canvas.DrawFitted(flower, Composed.Around(0, -58, 150, 150));
                canvas.DrawFitted(Kitchen.Vase.Sprite, Composed.Around(0, 66, 150, 136));
            }
        );
}
