/*
 * Draws pots, plants, trees and bushes, partly as ready sprites and partly as extension methods on
 * Sketch that take a size. BroadTree and RoundBush both leave their crown to Foliage, which gets
 * its outline from Lobes and paints highlights and sprigs clipped to it. DryPlant and WateredPlant
 * paint FlowerPot last, so the pot hides the feet of the stalks. Moves and clips last as long as
 * their using scope, so where a scope ends decides what they affect.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>
/// Trees and bushes with room for fruit, flowers or answers, and pots to plant in. Each stands on its (x, y).
/// </summary>
public static class Greenery
{
    /// <summary>
    /// Stands above ClayPot because static fields are set in textual order, and FlowerPot falls
    /// back on it when no paint is given.
    /// </summary>
    private static readonly Ink Clay = 0xD9774B;

    public static readonly Sprite ClayPot = Composed.Drawn(
        "clay flower pot",
        130,
        110,
        s => s.FlowerPot(0, 50, 120, 100)
    );

    /// <summary>A potted plant that hangs its yellow leaves for want of water.</summary>
    public static readonly Sprite DryPlant = Composed.Drawn(
        "dry plant",
        210,
        210,
        s =>
        {
            Ink stalk = 0x9C8F3E;
            Ink leaf = 0xCDB64F;
            s.Line("M0 30Q-4-42-34-58Q-66-64-76-30M0 30Q8-34 38-46Q68-48 76-14M0 30Q-2-72 14-86Q38-96 42-62", stalk, 8);
            // Drawn with its stem end at (0, 0), so Turned swings it about that point before Moved
            // takes it to the stalk.
            var limp = Curve("M0 0Q22 22 2 58Q-20 30 0 0Z");
            foreach (
                var (x, y, turn) in ((float, float, float)[])
                    [(-76, -34, 6), (-48, -60, 14), (76, -18, -6), (50, -46, -12), (42, -66, -4), (-6, -40, 10)]
            )
                s.Bold(limp.Turned(turn).Moved(x, y), leaf, 4);
            s.FlowerPot(0, 96, 100, 76);
        }
    );

    /// <summary>The same plant once it has had water.</summary>
    public static readonly Sprite WateredPlant = Composed.Drawn(
        "watered plant",
        210,
        210,
        s =>
        {
            s.Line("M0 30Q-6-14-40-38M0 30Q-14 0-58-4M0 30Q8-14 42-36M0 30Q16 0 60-2M0 30V-44", Evergreen, 8);
            var fresh = Curve("M0 8Q26-24 0-60Q-26-24 0 8Z");
            foreach (
                var (x, y, turn) in ((float, float, float)[])
                    [(-52, -2, -72), (54, 0, 72), (-36, -34, -36), (38, -32, 36), (0, -38, 0)]
            )
                s.Bold(fresh.Turned(turn).Moved(x, y), Leaves, 4);
            s.FlowerPot(0, 96, 100, 76);
        }
    );

    public static readonly Sprite LemonTree = Drawn.Sprite(
        "lemon tree",
        s => s.BroadTree(0, 0, 440, height: 470, crown: 340, Evergreen)
    );

    public static readonly Holder LabelledPot = new(
        "labelled flower pot",
        180,
        160,
        Composed.Around(0, 18, 104, 52),
        s =>
        {
            s.FlowerPot(0, 76, 172, 150);
            s.Flat(Box(-60, -18, 120, 72, 14), Linen);
        }
    );

    public static readonly Sprite PotGlow = Drawn.Sprite(
        "glow of a flower pot",
        s =>
        {
            s.Edge(PotShape + Box(-86, -74, 172, 36, 9), Lemon, 24);
            s.Bold(Star(74, -96, 24).Rounded(2), Lemon, 2);
        }
    );

    public static readonly Sprite Bush = Drawn.Sprite("round bush", s => s.RoundBush(0, 0, 332, 262, Leaves));

    private static Form PotShape => Polygon(-76, -44, 76, -44, 62, 72, -62, 72).Rounded(4);

    /// <summary>A tree whose crown fills a box of that width and depth, as things hang all over it.</summary>
    public static void BroadTree(this Sketch s, float x, float y, float width, float height, float crown, Ink leaves)
    {
        using var _ = s.At(x, y);
        // For the lemon tree, fork is 340 * 0.5 - 470 = -300, the middle of the crown, so leaves
        // cover the trunk's top. Height has to exceed crown / 2 + 70, or fork would pass -70 and
        // the trunk's outline would fold back on itself.
        var (thick, fork) = (14 + width * 0.035f, crown * 0.5f - height);
        s.Shadow(0, 0, width * 0.24f);
        var trunk = Polygon(0, fork, thick, fork, thick, -70, thick * 1.2f, -26, thick * 1.8f, 0, 0, 0).Paired;
        s.Solid(trunk.Rounded(4), Bark, 9);
        s.Foliage(0, crown / 2 - height, width, crown, leaves);
    }

    /// <summary>A bush that reaches to the ground all along its width, with its foot in the grass.</summary>
    public static void RoundBush(this Sketch s, float x, float y, float width, float height, Ink leaves)
    {
        s.Shadow(x, y, width * 0.46f);
        // A width of 332 gives 332 / 56 = 5.93, so 6 lobes with a half-width of 27.7. Widths up to
        // 28 round to none, so it must be larger.
        var (lobes, half) = ((int)MathF.Round(width / 56), width * 0.5f);
        var lobe = half / lobes;
        // Takes in everything above the middle of the bottom lobes; the ovals then add a scalloped
        // lower edge that just touches y.
        var above = Box(x - width, y - 2 * height, 2 * width, 2 * height - lobe);
        for (var place = 1 - lobes; place < lobes; place += 2)
            above += Oval(x + place * lobe, y - lobe, lobe * 1.12f, lobe);
        // The foliage reaches from y - height down to y + 0.44 * height, and the clip cuts off its
        // lower part. The scope ends before the grass, whose feet at y + 5 would otherwise be cut
        // too.
        using (s.Within(above))
            s.Foliage(x, y - height * 0.28f, width, height * 1.44f, leaves);
        for (var place = 2 - lobes; place < lobes; place += 2)
            foreach (var lean in (float[])[-34, 0, 32])
                s.Solid(Leaf(x + place * lobe, y + 5, lobe * 1.1f, lean, 0.24f), Grass.Dark(0.12f), 3);
    }

    /// <summary>A clay pot, or a painted one, seen from the side.</summary>
    /// <param name="width">Of its rim.</param>
    public static void FlowerPot(this Sketch s, float x, float y, float width, float height, Ink? paint = null)
    {
        using var _ = s.At(x, y);
        var (ink, rim, wall) = (paint ?? Clay, Math.Min(28, height * 0.28f), width * 0.42f);
        s.Bold(Polygon(-wall, rim - height, wall, rim - height, wall * 0.76f, 0, -wall * 0.76f, 0).Rounded(2), ink, 7);
        s.Bold(Box(-width / 2, -height, width, rim, 8), ink.Light(0.18f), 3);
    }

    private static void Foliage(this Sketch s, float x, float y, float width, float height, Ink leaves)
    {
        var lobe = Math.Min(width, height) * 0.27f;
        using var _ = s.At(x, y);
        // Inset by one lobe, so that the discs added along the rim reach just to the given width
        // and height.
        var form = Lobes(width / 2 - lobe, height / 2 - lobe, lobe);
        s.Solid(form, leaves, lobe * 0.16f);
        using var within = s.Within(form);
        var (left, top) = (width * -0.5f + lobe * 0.9f, height * -0.5f + lobe * 0.62f);
        s.Flat(
            Oval(left, top, lobe * 0.42f, lobe * 0.22f).Turned(-28)
                + Disc(left + lobe * 0.62f, top - lobe * 0.26f, lobe * 0.12f),
            leaves.Light(0.24f)
        );
        var sprigs = Scatter.Over(
            (int)(width * height / 9000),
            -0.4f * width,
            -0.36f * height,
            0.4f * width,
            0.36f * height
        );
        foreach (var (right, down, size) in sprigs)
            s.Flat(Leaf(right, down, 26 * size, 7 * right), leaves.Light(0.14f));
    }

    /// <summary>Lobes at even distances all round an area that is half an oval and half a box.</summary>
    private static Form Lobes(float across, float down, float lobe)
    {
        // Needs to be fine, as the power in Squared stretches the steps near the axes, and the
        // loop below places at most one disc a step.
        const int Steps = 1440;
        var rim = Enumerable
            .Range(0, Steps + 1)
            .Select(step =>
            {
                var (sin, cos) = MathF.SinCos(step * MathF.Tau / Steps);
                return new Vector2(across * Squared(sin), -down * Squared(cos));
            })
            .ToArray();
        // The range repeats the first point at the end, so this is the length of the closed loop.
        // Rounding then fits a whole number of gaps into it, each near 1.3 lobes.
        var length = rim.Zip(rim.Skip(1), Vector2.Distance).Sum();
        var gap = length / MathF.Round(length / (lobe * 1.3f));
        var form = Polygon([.. rim.SelectMany(point => new[] { point.X, point.Y })]);
        // Starting half a gap in puts the last disc half a gap before the end, where rounding
        // errors cannot drop it.
        var passed = gap / 2;
        for (var step = 1; step <= Steps; step++)
        {
            passed += Vector2.Distance(rim[step - 1], rim[step]);
            if (passed < gap)
                continue;
            passed -= gap;
            form += Disc(rim[step].X, rim[step].Y, lobe);
        }
        return form;

        // Keeps the sign and raises the size to the power 0.62, which pushes the oval towards its
        // box: at 45 degrees 0.71 becomes 0.81.
        static float Squared(float part) => MathF.Sign(part) * MathF.Pow(Math.Abs(part), 0.62f);
    }
}
