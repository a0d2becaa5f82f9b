/*
 * Supplies a Furniture base with painted metal parts, coloured by the panel and trim inks and
 * paired with a bin in the same trim. The lands flag picks the leg: a narrow strut with a foot, or
 * a wide cabinet with lamps and vents.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Consoles and struts of painted metal, with lamps that tell how things are going.</summary>
internal sealed class Consoles(string name, Ink panel, Ink trim, bool lands = false)
    : Furniture(name, Basketry.Bin(trim, Machines.Hull))
{
    protected override Ink Trim => trim;

    protected override float LegWidth => lands ? 110 : 150;

    protected override Form Bead => Box(-7, -3.5f, 14, 7, 2);

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, Machines.Hull.Dark(0.12f), Ink.White, 8);
        // Dashes of 22 every 64, starting 30 in from the left. A width of 300 gets four, at -120,
        // -56, 8 and 72.
        for (var x = 30 - width / 2; x < width / 2 - 20; x += 64)
            s.Flat(Box(x, height * 0.7f, 22, 5, 2.5f), trim);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Cut to a whole number for the path text, so that no decimal sign gets into it.
        var y = (int)height;
        if (lands)
        {
            s.Bold(Tube($"M-30 0L8 {y - 14}M30 0L-8 {y - 14}", 7), Machines.Hull.Dark(0.2f), 2);
            s.Bold(Box(-7, 0, 14, height - 8, 4), trim, 3);
            s.Bold(Box(-28, height - 12, 56, 12, 6), Machines.Hull, 3);
            return;
        }
        var cabinet = Box(-width * 0.45f, 0, width * 0.9f, height, 8);
        s.Bold(cabinet, panel, 7);
        using var _ = s.Within(cabinet);
        s.Flat(Box(10 - width * 0.45f, 16, width * 0.9f - 22, height - 28, 6), panel.Light(0.25f));
        // The lamps are centred 22 apart: four stand at -33, -11, 11 and 33, and two at -11 and
        // 11.
        var keys = width < 110 ? 2 : 4;
        for (var key = 0; key < keys; key++)
            s.Flat(Disc((key - (keys - 1) / 2f) * 22, 16 + (height - 28) * 0.4f, 6), Bright(key));
        // Vents fill what is left below the lamps. At a height of 100 they start at about 68 and
        // must start above 82, which gives two.
        for (var vent = 16 + (height - 28) * 0.72f; vent < height - 18; vent += 9)
            s.Flat(Box(-width / 4, vent, width / 2, 4, 2), panel.Dark(0.2f));
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, Machines.Hull.Dark(0.12f), 0xF6F8FF, 18);
        s.Corners(width, height, 12, bolt => bolt.Bold(Disc(0, 0, 4), trim, 1));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 20), trim, 4);
        // Inset by 3 with a radius smaller by 3, so the light line runs parallel to the edge round
        // the corners.
        s.Edge(Craft.Centred(width - 6, height - 6, 17), trim.Light(0.45f), 2.5f);
        s.Recess(Craft.Centred(width - 22, height - 22, 10), 0xF7FBFF);
    }
}
