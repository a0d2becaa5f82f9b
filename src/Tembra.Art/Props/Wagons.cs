using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is pulled along, on roads and on rails. Each wagon stands on its (x, y).</summary>
public static class Wagons
{
    private const float WheelRadius = 30;
    private const float Underside = 38;

    public static readonly Sprite FruitCart = Drawn.Sprite(
        "fruit cart",
        s =>
        {
            s.Bold(Box(330, -270, 20, 280, 6).Paired, Bark, 4);
            s.FlatWagon(0, 126, 768, deck: 126, Cherry);
        }
    );

    /// <summary>A small open trailer. Its drawbar reaches 100 to the left, and its side is 86 high.</summary>
    public static readonly Sprite Trailer = Drawn.Sprite(
        "trailer",
        s =>
        {
            s.Shadow(0, 0, 72);
            s.Bold(Box(-100, -48, 50, 8, 4), Steel, 2);
            s.Bold(Box(-62, -86, 124, 50, 7), Cherry, 6);
            s.Flat(Box(-50, -66, 100, 6, 3), Cherry.Light(0.6f));
            s.Bold(Box(-67, -90, 134, 11, 5), Timber, 3);
            s.Wheel(-36, -20, 20);
            s.Wheel(36, -20, 20);
        },
        Posture.Floats
    );

    /// <summary>A wheel with spokes, so that its turning shows. Its (x, y) is the hub.</summary>
    public static void Wheel(this Sketch s, float x, float y, float radius)
    {
        using var _ = s.At(x, y, radius / 30);
        s.Bold(Disc(0, 0, 28), Ink.Dusk.Light(0.12f), 4);
        s.Flat(Disc(0, 0, 18), Linen);
        s.Line("M-15 0H15M-8-13L8 13M8-13L-8 13", Steel, 4);
        s.Flat(Disc(0, 0, 6), Tangerine);
    }

    /// <summary>A low wagon that loads stand on, with its drawbar at the left.</summary>
    /// <param name="deck">How high above the ground its loads stand.</param>
    public static void FlatWagon(
        this Sketch s,
        float x,
        float y,
        float length,
        float deck,
        Ink paint,
        float size = 1,
        bool isShaded = true
    )
    {
        using var _ = s.At(x, y, size);
        var (end, axle, side) = (length / 2, length * 0.325f, deck - Underside);
        if (isShaded)
            s.Flat(Oval(0, 0, end, 14), Ink.Dusk.Alpha(0.16f));
        s.Bold(Box(-end - 30, -Underside - side / 2 - 4, 50, 9, 4), Steel, 2);
        s.Bold(Box(axle - 12, -Underside - 8, 24, 16, 4).Paired, Steel, 2);
        s.Bold(Box(-end, -deck, length, side, 9), paint, side * 0.14f);
        if (side > 40)
            s.Flat(Box(18 - end, -deck + side * 0.45f, length - 36, 8, 4), paint.Light(0.6f));
        s.Bold(Box(-end - 6, -deck - 1, length + 12, 13, 6), Timber, 3);
        s.Wheel(-axle, -WheelRadius, WheelRadius);
        s.Wheel(axle, -WheelRadius, WheelRadius);
    }

    /// <summary>
    /// A railway wagon with a light square of that size on its side, whose middle is that half above 56.
    /// </summary>
    public static void BoxWagon(this Sketch s, float x, float y, float window, Ink paint)
    {
        using var _ = s.At(x, y);
        var (side, wheels) = (window / 2 + 10, window * 0.31f);
        s.Bold(Box(-side - 10, -38, 2 * side + 20, 8, 4), Ink.Dusk, 0);
        s.Bold(Box(-side, -window - 68, 2 * side, window + 42, 12), paint, 6);
        s.Bold(Box(-side - 4, -window - 76, 2 * side + 8, 15, 7), paint.Dark(0.25f), 2);
        s.Flat(Box(-window / 2, -window - 56, window, window, 14), Linen.Light(0.5f));
        s.Wheel(-wheels, -18, 18);
        s.Wheel(wheels, -18, 18);
    }

    /// <summary>The front of a cart from a mine. What it carries is drawn behind it.</summary>
    public static void MineCart(this Sketch s, float x, float y, Ink paint)
    {
        using var _ = s.At(x, y);
        var tub = Polygon(-124, -130, 124, -130, 98, -30, -98, -30).Rounded(4);
        s.Bold(tub, paint, 8);
        using (s.Within(tub))
            s.Line("M-62-130L-50-30M0-130V-30M62-130L50-30", paint.Dark(0.18f), 4);
        s.Bold(Box(-134, -140, 268, 20, 8), Steel, 3);
        s.Wheel(-62, -28, 28);
        s.Wheel(62, -28, 28);
    }

    /// <summary>
    /// A stretch of rail on its sleepers, seen from the side. Wheels run on its (x, y), in the middle.
    /// </summary>
    public static void Track(this Sketch s, float x, float y, float length)
    {
        using var _ = s.At(x, y);
        for (var sleeper = 20 - length / 2; sleeper < length / 2; sleeper += 40)
            s.Solid(Polygon(sleeper - 10, 4, sleeper + 10, 4, sleeper + 13, 20, sleeper - 13, 20).Rounded(2), Bark, 3);
        s.Flat(Box(-length / 2, -2, length, 10, 4), Steel);
        s.Flat(Box(-length / 2, -2, length, 3, 1.5f), Stone);
    }

    /// <summary>A wheel by itself, to be turned.</summary>
    public static Sprite LooseWheel(float radius) => Drawn.Sprite($"wheel {radius}", s => s.Wheel(0, 0, radius));
}
