/*
 * Draws furniture of crooked planks, bent poles and cane rods, through the overrides that
 * Furniture calls for each piece. The shapes are irregular but fixed, so a piece of the same size
 * comes out the same. A leaf colour changes nothing but the tray, which becomes a mat of leaves
 * instead of a wooden dish.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Bleached wood from the tideline, bamboo and shells.</summary>
internal sealed class Driftwood(string name, Ink cane, Basketry basketry, Ink? leaf = null) : Furniture(name, basketry)
{
    private static readonly Ink Bleached = 0xD9B48C;

    protected override Ink Trim => cane;

    protected override float LegWidth => 84;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var (x, y) = (width / 2, height);
        var plank = Polygon(6 - x, 0, x - 12, 0, x, y * 0.3f, x - 5, y, x * 0.2f, y - 3, -x * 0.4f, y, -x, y * 0.55f);
        s.Bold(plank, Bleached, 4);
        using (s.Within(plank))
            s.Flat(Box(-x, 0, width, Craft.Lit(height)), Bleached.Light(0.5f));
        // Cutting the plank to what lies below the lit strip keeps streaks off it, and also lowers
        // their number, which Grain takes from the bounds.
        s.Grain(plank & Box(-x, Craft.Lit(height), width, height), Bleached.Dark(0.35f));
        s.Edge(Oval(x * 0.5f, height * 0.72f, 7, 3.6f), Bleached.Dark(0.45f), 2.5f);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Whole numbers keep culture-dependent decimal separators out of the path text. At 109 the
        // brace runs from 65 to 43; multiplying before dividing matters, as 4 / 10 alone is 0.
        var y = (int)height;
        s.Bold(Tube($"M-26 0Q-16 {y / 2}-24 {y - 9}", 15), Bleached.Dark(0.18f), 4);
        s.Bold(Tube($"M22 0Q30 {y / 2} 16 {y - 9}", 17), Bleached.Dark(0.08f), 4);
        s.Bold(Tube($"M-22 {y * 6 / 10}L22 {y * 4 / 10}", 9), Bleached, 3);
        s.Fine(Puffs(-4, height - 4, 6, 6, height - 5, 8), Linen.Dark(0.1f));
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        if (leaf is { } green)
        {
            s.LeafMat(width, height, green);
            return;
        }
        s.Dish(width, height, Bleached, Sand.Light(0.6f), 14);
        s.Grain(Craft.Centred(width, height, 14) - Craft.Centred(width - 26, height - 26, 6), Bleached.Dark(0.35f));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Rods(width, height, cane, 0xFFF1CE);
        // Marks divide the rods evenly and skip both ends, where the cords are: 594 gives 7 parts
        // and 6 marks, and below 135 there are none.
        var knots = MathF.Round(width / 90);
        for (var knot = 1; knot < knots; knot++)
            s.Flat(
                Box(knot * width / knots - width / 2, -height / 2, 3, 10)
                    + Box(knot * width / knots - width / 2, height / 2 - 10, 3, 10),
                cane.Dark(0.4f)
            );
    }
}
