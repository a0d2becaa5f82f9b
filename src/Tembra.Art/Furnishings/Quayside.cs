/*
 * Draws harbour furniture by overriding the hooks of Furniture: a plank top, a barrel as the leg,
 * a crate as the tray and a roped sheet as the board. Everything is painted from back to front, so
 * fittings such as hoops and rings come last in each method.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Barrels, fish crates, rope and sailcloth.</summary>
internal sealed class Quayside(string name) : Furniture(name, Basketry.Net(0x3F86B8, 0xF3DDAE))
{
    private static readonly Ink Cord = 0xF3DDAE;

    protected override Ink Trim => Cobalt.Dark(0.1f);

    protected override float LegWidth => 106;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Timber.Dark(0.1f));
        // Starts 3 below the lit strip and ends at the lower edge, so the grain stays on the front
        // of the plank.
        s.Grain(Box(-width / 2, Craft.Lit(height) + 3, width, height - Craft.Lit(height) - 3), Timber.Dark(0.35f));
        s.Flat(Disc(width / 2 - 16, height * 0.74f, 3.4f).Paired, Steel);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Whole numbers keep decimal separators out of the path text. A width of 106 gives an x of
        // 40; the control points lie 14 further out, so the barrel bulges to 47.
        var (x, y) = ((int)(width * 0.38f), (int)height);
        // The minus sign of the last x also separates it from the number before, so x must stay
        // above zero.
        var barrel = Curve($"M{-x} 0H{x}Q{x + 14} {y / 2} {x} {y}H{-x}Q{-x - 14} {y / 2}{-x} 0Z");
        s.Bold(barrel, Bark.Light(0.1f), 9);
        // Holds until the method ends. The hoops are twice as wide as the leg and rely on it to be
        // cut to the curved sides.
        using var _ = s.Within(barrel);
        foreach (var stave in new[] { -0.55f, -0.2f, 0.2f, 0.55f })
            s.Flat(Box(stave * x - 1, 0, 2.5f, height), Bark.Dark(0.25f));
        s.Flat(Box(-width, height * 0.2f, 2 * width, 8) + Box(-width, height * 0.74f, 2 * width, 8), Steel);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, Timber, 0xF2F9FD, 5);
        s.Corners(width, height, 9, corner => corner.Bold(Box(-7, -7, 14, 14, 4), Cobalt, 2));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Flat(Craft.Centred(width - 8, height - 8, 8), 0xFFFBEF);
        s.Rope(Craft.Centred(width - 9, height - 9, 9), 7, Cord);
        s.Corners(
            width,
            height,
            13,
            ring =>
            {
                ring.Bold(Disc(0, 0, 8), Cobalt, 2);
                ring.Flat(Disc(0, 0, 3.2f), Ink.White);
            }
        );
    }
}
