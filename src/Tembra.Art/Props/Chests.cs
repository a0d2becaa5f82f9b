/*
 * Draws treasure chests, open or closed, from shared pieces whose measures follow from a width and
 * a front height. An open chest is layered: Open paints the back, calls the treasure's own
 * drawing, then paints the front over its lower part. A closed chest has a rounded lid instead of
 * back and treasure but shares the same front, and Numbered puts one in a Holder with a pale
 * plate.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Treasure chests. Each stands on its (x, y).</summary>
public static class Chests
{
    public static readonly Sprite OfGold = Open(
        "open chest of gold",
        s => s.Bold(Puffs(-54, -76, 24, -20, -88, 28, 22, -84, 27, 56, -74, 22), Lemon, 4)
    );

    /// <summary>The treasure of a mouse.</summary>
    public static readonly Sprite OfCheese = Open(
        "open chest of cheese",
        s =>
        {
            // The tallest tip, at -136, stays just under the lid's top: the rise is 176 * 0.36 =
            // 63.4, so the lid ends near -139.
            foreach (var (x, tip) in ((float, float)[])[(-40, -118), (40, -112), (0, -136)])
            {
                s.Bold(Polygon(x - 40, -60, x - 34, tip + 22, x + 36, tip, x + 42, -60).Rounded(5), Lemon, 4);
                s.Flat(Disc(x - 12, tip + 38, 8) + Disc(x + 18, tip + 26, 10), Lemon.Dark(0.2f));
            }
        }
    );

    public static void ClosedChest(this Sketch s, float x, float y, float width, float front, Ink ink)
    {
        using var _ = s.At(x, y);
        // For a width of 160 and a front of 100 the rise is 44.8: the lid runs from -144.8 to -70,
        // and the front then covers its last 30 units.
        var rise = width * 0.28f;
        s.Bold(Box(width / -2, -front - rise, width, rise + 30, width * 0.22f), ink, 5);
        s.Flat(Box(width * 0.3f, -front - rise + 2, width * 0.09f, rise).Paired, Lemon);
        s.ChestFront(0, 0, width, front, ink);
    }

    /// <summary>The lid and the dark inside, which lie behind what is in the chest.</summary>
    public static void ChestBack(this Sketch s, float x, float y, float width, float front, Ink ink)
    {
        using var _ = s.At(x, y);
        var rise = width * 0.36f;
        s.Bold(Box(width / -2, -front - rise, width, rise + 12, width * 0.15f), ink, 4);
        s.Flat(
            Box(width * -0.43f, -front - rise * 0.84f, width * 0.86f, rise * 0.84f + 8, width * 0.1f),
            ink.Dark(0.5f)
        );
    }

    public static void ChestFront(this Sketch s, float x, float y, float width, float front, Ink ink)
    {
        using var _ = s.At(x, y);
        s.Bold(Box(width / -2, -front, width, front, width * 0.04f), ink, 6);
        // The straps repeat the closed lid's factors, 0.3 and 0.09, so that lid and front line up.
        s.Bold(
            Box(width * 0.3f, -front, width * 0.09f, front, 3).Paired
                + Box(width * -0.52f, -front - 5, width * 1.04f, 16, 7),
            Lemon,
            2
        );
        s.Bold(Box(width * -0.085f, -front - 1, width * 0.17f, front * 0.46f, 7), Lemon, 2);
        s.Flat(Disc(0, front * -0.76f, width * 0.03f), Ink.Dusk);
    }

    /// <summary>An open chest with its treasure. It stands on its feet.</summary>
    private static Sprite Open(string name, Action<Sketch> treasure) =>
        Drawn.Sprite(
            name,
            s =>
            {
                s.Shadow(0, 0, 100);
                s.ChestBack(0, 0, 176, 76, Bark.Light(0.15f));
                treasure(s);
                s.ChestFront(0, 0, 176, 76, Bark.Light(0.15f));
            }
        );

    public static Holder Numbered(Hue hue) =>
        new(
            $"{hue} numbered chest",
            170,
            160,
            Composed.Around(0, 28, 70, 64),
            s =>
            {
                s.ClosedChest(0, 74, 160, 100, Bark);
                // The plate is centred on (0, 28), as is the Holder's area of 70 by 64, which it
                // surrounds with a small margin.
                s.Flat(Box(-44, -10, 88, 76, 14), Linen);
            }
        );
}
