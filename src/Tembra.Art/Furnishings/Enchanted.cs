/*
 * Draws woodland furniture in two kinds, chosen by whether cap is null: a mossy slab on roots, or
 * a spotted cap on pale stalks. Furniture calls the overrides to build its tables, shelves, trays
 * and boards. Only DrawTop and DrawLeg look at cap, so trays, boards and marks are leafy in both
 * kinds, and those two must keep agreeing on it.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Mossy roots or toadstools, leaves as trays, and vines round bark.</summary>
internal sealed class Enchanted(string name, Ink wood, Ink leaf, Ink berry, Ink? cap = null)
    : Furniture(name, Basketry.Nutshell(0xB98250, 0xE8C38B))
{
    protected override Ink Trim => leaf.Dark(0.1f);

    protected override float LegWidth => 104;

    /// <summary>
    /// Slot turns this to the direction of the outline at each spot, so it has to lie along x about
    /// its own middle, as the base's dash does.
    /// </summary>
    protected override Form Bead => Leaf(-9, 0, 18, 90, 0.3f);

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var slab = Box(-width / 2, 0, width, height, height * 0.48f);
        s.Bold(slab, cap ?? wood, 5);
        using var _ = s.Within(slab);
        s.Flat(Box(4 - width / 2, 1, width - 8, Craft.Lit(height), Craft.Lit(height) / 2), (cap ?? leaf).Light(0.35f));
        if (cap is null)
            s.Flat(Craft.Cover(width, height * 0.75f), leaf.Light(0.35f));
        else
            for (var (spot, x) = (0, 30 - width / 2); x < width / 2 - 14; spot++, x += 44)
                s.Flat(Oval(x, height * (spot % 2 == 0 ? 0.76f : 0.26f), 15 - spot % 3 * 3, height * 0.15f), Linen);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Whole numbers keep culture-dependent decimal separators out of the path texts below.
        var y = (int)height;
        if (cap is null)
        {
            s.Bold(
                Tube($"M-22 0Q-6 {y / 2}-40 {y - 8}M18 0Q8 {y / 2} 40 {y - 8}M0 0Q-8 {y / 2} 4 {y - 7}", 17),
                wood,
                4
            );
            s.Bold(Leaf(6, height * 0.55f, 26, 60), leaf, 3);
            return;
        }
        s.Bold(Curve($"M-22 0H22Q16 {y / 2} 30 {y}H-30Q-16 {y / 2}-22 0Z"), 0xFFF0D8, 8);
        s.Bold(Box(-27, Math.Min(10, height * 0.2f), 54, 9, 4), 0xFFE0BE, 2);
    }

    protected override void DrawTray(Sketch s, float width, float height) => s.LeafMat(width, height, leaf);

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 14), wood.Light(0.1f), 4);
        s.Recess(Craft.Centred(width - 20, height - 20, 7), Craft.Face);
        // Follows the face in drawing order, so that leaves may lap over it; the sprigs come later
        // still and cover the vine at the corners.
        foreach (var (x, y, degrees) in Craft.Along(Craft.Centred(width - 12, height - 12, 10), 36))
            s.Put(vine => vine.Solid(Leaf(-8, 0, 18, 100, 0.32f), leaf, 1), x, y, 1, degrees);
        s.Corners(
            width,
            height,
            9,
            sprig =>
            {
                sprig.Fine(Leaf(-2, 2, 22, 82, 0.4f) + Leaf(2, -2, 22, 188, 0.4f), leaf);
                sprig.Fine(Disc(0, 0, 5), berry);
            }
        );
    }
}
