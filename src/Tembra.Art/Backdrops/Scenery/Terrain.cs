using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops.Scenery;

/// <summary>Ground, hills, rocks and water.</summary>
public static class Terrain
{
    /// <summary>Where the ground begins in every place.</summary>
    public const float Horizon = 480;

    private const float BankReach = 330;
    private const float BankHeight = 140;

    /// <summary>The rise at the left of the ground; the one at the right mirrors it.</summary>
    public static Form Bank => Oval(-20, Horizon + 44, BankReach, BankHeight);

    /// <summary>Everything below a line, which is given as the height at each x.</summary>
    public static Form Below(Func<float, float> line) =>
        Polygon([
            .. Enumerable.Range(0, 161).SelectMany(step => new[] { step * 8, line(step * 8) }),
            1280,
            800,
            0,
            800,
        ]);

    /// <summary>Everything below a rolling line about <paramref name="level"/>.</summary>
    public static Form Swell(float level, float height, float phase, float length = 900) =>
        Below(x => Rolling(x, level, height, phase, length));

    public static void Hills(this Sketch s, float level, float height, float phase, Ink ink)
    {
        var hills = Swell(level, height, phase);
        s.Flat(hills, ink.Light(0.22f));
        using (s.Within(hills))
            s.Flat(hills.Moved(0, 9), ink);
    }

    public static void Mountain(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        var peak = Curve("M-230 0L-24-206Q0-226 24-206L230 0Z");
        s.Flat(peak, ink);
        s.Flat(peak & Curve("M-100-140L-52-136L-30-156L-4-126L26-154L52-136L100-140V-240H-100Z"), ink.Light(0.8f));
        s.Flat(peak & Polygon(4, -230, 26, -154, 4, -100, 56, 0, 240, 0, 240, -230), Steel.Alpha(0.13f));
    }

    /// <summary>How far up the ground is painted at an x. Its height is that of the ground between any banks.</summary>
    public static float GroundEdge(float x, float level, bool banks) =>
        Math.Min(Rolling(x, level, height: 7, phase: 1, length: 1100), banks ? level + BankTop(x) : Screen.Height);

    /// <summary>
    /// The floor of an outdoor place, with a lighter clearing in the middle for the play. Where it has banks, it rises
    /// at both sides, so that what stands there is seen above the heads of host and child.
    /// </summary>
    public static void Ground(this Sketch s, Ink ink, float level = Horizon, bool banks = false)
    {
        var ground = Below(x => GroundEdge(x, level, banks));
        s.Flat(ground, ink.Light(0.35f));
        s.Fade(ground.Moved(0, 7), ink.Light(0.15f), ink, ink.Dark(0.05f));
        s.Flat(Oval(640, 628, 470, 98), Linen.Alpha(0.09f));
        foreach (var (x, y, size) in Scatter.Over(14, 0, level + 40, 1280, 770))
            s.Flat(Oval(x, y, 46 * size, 7 * size), ink.Dark(0.5f).Alpha(0.06f));
        s.Flat(Swell(768, 16, 1.3f, 1280), ink.Dark(0.11f));
    }

    /// <summary>Where the grass is worn away, with soft edges.</summary>
    public static void Clearing(this Sketch s, Ink ink)
    {
        for (var reach = 1f; reach > 0.7f; reach -= 0.03f)
            s.Flat(Oval(640, 634, 420 * reach, 88 * reach), ink.Alpha(0.08f));
        foreach (var (x, y, size) in Scatter.Over(12, 320, 580, 960, 690))
            s.Flat(Oval(x, y, 7 * size, 4 * size), ink.Dark(0.3f).Alpha(0.3f));
    }

    public static void Lawn(this Sketch s, Ink ink, float level = Horizon, bool banks = false)
    {
        s.Ground(ink, level, banks: banks);
        foreach (var (x, y, size) in Scatter.Over(30, 0, level + 30, 1280, 770))
            s.Tuft(x, y, size * y / 900, ink.Dark(0.12f));
    }

    /// <summary>Ground of sand or dust, with grit.</summary>
    public static void Dunes(this Sketch s, Ink ink, float level = Horizon, bool banks = false)
    {
        s.Ground(ink, level, banks: banks);
        foreach (var (x, y, size) in Scatter.Over(60, 0, level + 30, 1280, 790))
            s.Flat(Oval(x, y, 3.4f * size, 2.2f * size), ink.Dark(0.15f));
    }

    public static void Sea(this Sketch s, float level, Ink far, Ink near)
    {
        s.Fade(Box(0, level, 1280, Horizon + 40 - level), far, near);
        foreach (var (x, y, size) in Scatter.Over(24, 0, level + 12, 1280, Horizon - 10))
            s.Flat(Box(x, y, 46 * size, 3.5f, 2), Ink.White.Alpha(0.35f));
    }

    /// <summary>Sand that the surf runs up on.</summary>
    public static void Shore(this Sketch s, Ink sand, float level = Horizon, bool banks = false)
    {
        s.Flat(Swell(level - 24, 4, 2, 260), Ink.White.Alpha(0.35f));
        s.Flat(Swell(level - 12, 4, 0, 190), Ink.White);
        s.Flat(Swell(level - 1, 4, 0.6f, 240), sand.Dark(0.09f));
        s.Dunes(sand, level + 16, banks);
    }

    public static void Pool(this Sketch s, float x, float y, float width, float height, Ink ink)
    {
        s.Flat(Oval(x, y, width + 14, height + 9), ink.Mix(Sand, 0.75f));
        s.Fade(Oval(x, y, width, height), ink.Dark(0.08f), ink.Light(0.15f), ink.Light(0.35f));
        var (dx, dy) = (width * 0.68f, height * 0.62f);
        foreach (var (left, top, size) in Scatter.Over(9, x - dx, y - dy, x + dx - 40, y + dy))
            s.Flat(Box(left, top, 50 * size, 4, 2), Ink.White.Alpha(0.4f));
    }

    public static void Rock(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Shadow(8, 0, 76);
        s.Solid(Curve("M-54-4Q-52-44-22-58Q10-68 32-46Q50-28 50-4Z").Rounded(4), ink);
        s.Flat(Oval(-18, -44, 17, 7).Turned(-25), ink.Light());
        s.Solid(Curve("M34 0Q38-24 56-24Q74-22 76 0Z").Rounded(3), ink.Light(0.12f));
    }

    public static void Crater(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        var hollow = Oval(0, -3, 50, 11);
        s.Solid(Oval(0, 0, 64, 18), ink.Light(0.3f), 4);
        s.Flat(hollow, ink.Dark(0.24f));
        s.Flat(hollow & hollow.Moved(3, 7), ink.Dark(0.1f));
    }

    public static void Crystals(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Glow(0, -44, 120, ink.Light().Alpha(0.5f));
        foreach (var (lean, height) in new[] { (-34, 0.66f), (30, 0.76f), (-3, 1f) })
        {
            using var shard = s.At(lean * 0.45f, 0, height, lean);
            s.Flat(Polygon(-13, 0, -21, -80, 0, -112, 21, -80, 13, 0).Rounded(2), ink);
            s.Flat(Polygon(-13, 0, -21, -80, 0, -112, -2, -78, -1, 0), ink.Light(0.45f));
        }
        s.Solid(Puffs(-26, 0, 13, -4, 0, 15, 20, 0, 12, 36, 2, 7) & Box(-50, -20, 100, 26), ink.Mix(Steel, 0.7f));
    }

    public static void Starfish(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size, 14);
        s.Solid(Star(0, 0, 22, 5, 0.36f).Rounded(4), ink, 3);
        s.Flat(Puffs(0, 0, 2.4f, 0, -11, 1.8f, 10, -3, 1.8f, -10, -3, 1.8f, 6, 9, 1.8f, -6, 9, 1.8f), Linen);
    }

    public static void Island(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        s.Flat(Curve("M-130 0Q-80-20-56-52Q-30-76-4-46Q16-28 40-40Q70-48 130 0Z"), ink);
        s.Flat(Box(-140, -3, 280, 7, 3), Sand);
    }

    private static float Rolling(float x, float level, float height, float phase, float length)
    {
        var angle = x * MathF.Tau / length + phase;
        return level - height * (MathF.Sin(angle) + 0.3f * MathF.Sin(2.3f * angle));
    }

    /// <summary>How far the top of the nearer bank lies below the horizon, or above it where negative.</summary>
    private static float BankTop(float x)
    {
        var across = Math.Min(1, Math.Min(x + 20, 1300 - x) / BankReach);
        return 44 - BankHeight * MathF.Sqrt(1 - across * across);
    }
}
