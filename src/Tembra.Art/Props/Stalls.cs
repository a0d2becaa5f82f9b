using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What things are sold from. Each stands on its (x, y).</summary>
public static class Stalls
{
    /// <summary>A stall that shows what it has on a white board.</summary>
    public static readonly Holder WithBoard = new(
        "market stall",
        380,
        400,
        Composed.Around(0, 3, 262, 186),
        s =>
        {
            s.MarketStall(0, 194, 340, height: 390, Mint, 78);
            s.Bold(Box(-148, -106, 296, 218, 14), Timber, 4);
            s.Flat(Box(-137, -95, 274, 196, 8), Ink.White);
        }
    );

    /// <summary>A stall with a striped awning, and room for goods on its shelves.</summary>
    /// <param name="width">From post to post.</param>
    /// <param name="shelves">How high above the ground the goods stand. Below the lowest shelf hangs a cloth.</param>
    public static void MarketStall(
        this Sketch s,
        float x,
        float y,
        float width,
        float height,
        Ink ink,
        params float[] shelves
    )
    {
        using var _ = s.At(x, y);
        var (side, eaves, lowest) = (width / 2, 44 - height, shelves.DefaultIfEmpty().Min());
        s.Shadow(0, 0, side * 1.1f);
        if (shelves.Length > 0)
            s.Flat(Box(8 - side, eaves, width - 16, -eaves - lowest), Linen);
        s.Bold(Box(side - 18, eaves, 18, -eaves, 5).Paired, Bark, 4);
        if (lowest > 60)
            s.Cloth(10 - side, -lowest, width - 20, lowest - 12, ink);
        foreach (var shelf in shelves)
            s.Bold(Box(-side - 10, -shelf, width + 20, 20, 8), Timber, 4);
        s.Bold(Polygon(0, -height, side - 24, -height, side + 16, eaves, 0, eaves).Paired.Rounded(3), ink, 5);
        var stripes = (int)(width / 96) * 2 + 1;
        var stripe = (width + 32) / stripes;
        for (var index = 0; index < stripes; index++)
        {
            var left = index * stripe - side - 16;
            var flap = Box(left, eaves - 2, stripe, 26) + Oval(left + stripe / 2, eaves + 24, stripe / 2, 16);
            s.Flat(flap.Moved(0, 6) & Box(left, eaves, stripe, 60), Ink.Dusk.Alpha(0.12f));
            s.Solid(flap, index % 2 == 0 ? ink : Linen, 3);
        }
    }

    /// <summary>A counter with a striped cloth in front.</summary>
    public static void Counter(this Sketch s, float x, float y, float width, float height, Ink ink)
    {
        using var _ = s.At(x, y);
        s.Shadow(0, 0, width * 0.53f);
        s.Cloth(width / -2, 12 - height, width, height - 14, ink);
        s.Bold(Box(width / -2 - 12, -height, width + 24, 30, 12), Timber, 5);
    }

    private static void Cloth(this Sketch s, float left, float top, float width, float height, Ink ink)
    {
        var cloth = Box(left, top, width, height, 6);
        s.Bold(cloth, Linen, 5);
        using var _ = s.Within(cloth);
        var stripes = MathF.Round(width / 104);
        for (var stripe = 0; stripe < stripes; stripe++)
            s.Flat(Box(left + (stripe + 0.25f) * width / stripes, top, width / stripes / 2, height), ink.Light(0.15f));
    }
}
