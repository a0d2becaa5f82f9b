/*
 * Paints one drop picture five times in a zigzag.
 */
using Tembra.Art.Things;

namespace Tembra.Art.Props;

public static class Raindrops
{
    private const int Count = 5;
    private const int Pitch = 30;

    /// <summary>What falls from a single cloud.</summary>
    public static readonly Sprite Shower = Composed.Painted(
        "drops from a cloud",
        160,
        84,
        canvas =>
        {
            // x runs from -60 to 60 while y alternates between -20 and 20. With 18 to either side,
            // the drops stay within the 160 by 84 picture.
            for (var drop = 0; drop < Count; drop++)
                canvas.DrawFitted(
                    Pictures.Drop,
                    Composed.Around(Pitch * (drop - Count / 2), drop % 2 * 40 - 20, 36, 36)
                );
        }
    );
}
