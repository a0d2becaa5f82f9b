/*
 * Supplies the inks and part drawings of a camping set to its Furniture base, with a wicker basket
 * to match. The top and legs are drawn downwards from y = 0, while the tray's flecks follow an
 * outline centred on the origin.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>What folds up and fits in a car: crossed tubes, slats, canvas and enamel.</summary>
internal sealed class Camping(string name) : Furniture(name, Basketry.Wicker(0xE9B464))
{
    private static readonly Ink Tubing = 0xB9C3DE;

    protected override Ink Trim => Tangerine;

    protected override float LegWidth => 120;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Timber);
        // Rounded so that the slats share the width evenly: 400 gives 7 slats of about 57, with 6
        // gaps between them.
        var slats = MathF.Round(width / 60);
        using var _ = s.Within(Box(-width / 2, 0, width, height, 6));
        for (var slat = 1; slat < slats; slat++)
            s.Flat(Box(slat * width / slats - width / 2 - 1, 0, 2.5f, height), Timber.Dark(0.35f));
        s.Flat(Box(width / 2 - 12, 0, 12, height).Paired, Tubing);
        s.Flat(Box(width / 2 - 12, 0, 12, Craft.Lit(height)).Paired, Tubing.Light(0.55f));
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Whole numbers keep decimal signs out of the path text. Stopping 5 short leaves room for
        // the feet, which reach from y - 4 to y + 5.
        var (x, y) = ((int)(width * 0.42f), (int)height - 5);
        s.Bold(Tube($"M{-x} 0L{x} {y}", 8), Tubing.Dark(0.2f), 2);
        s.Bold(Tube($"M{x} 0L{-x} {y}", 8), Tubing, 2);
        s.Bold(Disc(0, y / 2f, 6), Tangerine, 2);
        s.Bold(Box(x - 9, y - 4, 18, 9, 4).Paired, Steel, 2);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, Cobalt, Ink.White, 32);
        foreach (var (x, y, degrees) in Craft.Along(Craft.Centred(width - 14, height - 14, 26), 31))
            s.Put(fleck => fleck.Flat(Oval(0, 0, 2.6f, 1.8f), Ink.White), x, y, 1, degrees);
    }

    protected override void DrawBoard(Sketch s, float width, float height) =>
        s.Rods(width, height, Timber, Tangerine, 0xFFFAEC);
}
