using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Flat rocks on boulders, with whatever grows on them.</summary>
internal sealed class Rocky(string name, Ink stone, Ink growth, Basketry basketry, bool glitters = false)
    : Furniture(name, basketry)
{
    protected override Ink Trim => stone.Dark(0.12f);

    protected override float LegWidth => 128;

    protected override Form Bead => Oval(0, 0, 7, 4.5f);

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var (x, y) = (width / 2, height);
        var slab = Polygon(
            8 - x,
            0,
            x - 8,
            0,
            x,
            y * 0.35f,
            x - 9,
            y,
            x * 0.42f,
            y * 0.92f,
            -x * 0.1f,
            y,
            -x * 0.6f,
            y * 0.9f,
            12 - x,
            y,
            -x,
            y * 0.4f
        );
        s.Bold(slab, stone, 4);
        using var _ = s.Within(slab);
        s.Flat(Box(-x, 0, width, Craft.Lit(height)), stone.Light(0.5f));
        foreach (var (at, _, size) in Scatter.Over(2 + (int)(width / 130), 20 - x, 0, x - 20, 1))
            s.Flat(Box(at, Craft.Lit(height) - 3, 56 * size, 3 + y * 0.22f * size, 6), growth);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        var (x, y) = ((int)(width * 0.44f), (int)height);
        s.Bold(
            Curve($"M{-x} {y}Q{-x - 4} {y / 4}{-x * 2 / 3} 0H{x * 2 / 3}Q{x + 5} {y / 3} {x} {y}Z"),
            stone.Dark(0.14f),
            9
        );
        s.Flat(Oval(-x * 0.4f, height * 0.36f, x * 0.24f, height * 0.08f).Turned(-14), stone.Light(0.25f));
        if (glitters)
            s.Bold(Polygon(x - 6, y, x - 14, y - 18, x - 4, y - 34, x + 5, y - 16, x, y), growth, 3);
        else
            s.Tuft(x * 0.86f, height + 3, 0.8f, growth);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, stone, stone.Light(0.82f), 26);
        s.Corners(width, height, 12, moss => moss.Flat(Puffs(-3, 0, 5, 4, -2, 4, 3, 4, 4), growth));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 16), stone, 5);
        s.Recess(Craft.Centred(width - 20, height - 20, 8), Craft.Face);
        s.Corners(width, height, 9, moss => moss.Flat(Puffs(-3, 0, 6, 5, -1, 5, 2, 5, 5), growth));
    }
}
