/*
 * Draws stone furniture by overriding the hooks of Furniture, and lets subclasses replace what
 * grows at a leg's foot and what decorates a rim. The nullable moss ink picks the look: with it,
 * tops and rims get a green cover over a darker shadow; without it, tops stay bare and rims get a
 * painted zigzag. Trays and boards both end by calling Adorn, so the decoration lies over the
 * finished stone.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Flat rocks on boulders, overgrown with moss, or painted where it is too dry for any.</summary>
internal class Rocky(string name, Ink stone, Ink? moss, Basketry basketry) : Furniture(name, basketry)
{
    private static readonly Ink DryGrass = 0xB9B04A;

    protected override Ink Trim => stone.Dark(0.12f);

    protected override float LegWidth => 128;

    protected override Form Bead => Oval(0, 0, 7, 4.5f);

    protected override void DrawTop(Sketch s, float width, float height)
    {
        var (x, y) = (width / 2, height);
        var slab = Polygon(8 - x, 0, x - 8, 0, x, y * 0.4f, x - 9, y, -x * 0.1f, y * 0.9f, 12 - x, y, -x, y * 0.35f);
        s.Bold(slab, stone, 4);
        // Lasts until the method returns, by either way out, and trims both the lit band and the
        // moss to the uneven slab.
        using var _ = s.Within(slab);
        s.Flat(Box(-x, 0, width, Craft.Lit(height)), stone.Light(0.5f));
        if (moss is not { } green)
            return;
        var cover = Craft.Cover(width, height * 0.8f, bare: 0.5f);
        // The same shape 2 lower, painted first, so that a dark line shows under the moss.
        s.Flat(cover.Moved(0, 2), stone.Dark(0.3f));
        s.Flat(cover, green);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        // Whole numbers for the path: a width of 128 gives an x of 56. The sides bend by different
        // amounts, which keeps the boulder from looking symmetrical.
        var (x, y) = ((int)(width * 0.44f), (int)height);
        s.Bold(
            Curve($"M{-x} {y}Q{-x - 4} {y / 4}{-x * 2 / 3} 0H{x * 2 / 3}Q{x + 5} {y / 3} {x} {y}Z"),
            stone.Dark(0.14f),
            9
        );
        // The height of this light patch stops growing at 7, reached when the leg is 87.5 tall.
        s.Flat(Oval(-x * 0.4f, height * 0.36f, x * 0.24f, Math.Min(height * 0.08f, 7)).Turned(-14), stone.Light(0.25f));
        // Moves the origin to the ground near the right side of the boulder, which is where
        // DrawFoot and its overrides expect it.
        using var foot = s.At(x * 0.86f, height);
        DrawFoot(s);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, stone, stone.Light(0.82f), 26);
        Adorn(s, width, height);
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 16), stone, 5);
        s.Recess(Craft.Centred(width - 20, height - 20, 8), Craft.Face);
        // Each joint is turned with the outline and is 10 long, the width of the frame, so it
        // crosses from edge to edge.
        foreach (var (x, y, degrees) in Craft.Along(Craft.Centred(width - 10, height - 10, 12), 62))
            s.Put(joint => joint.Flat(Box(-1, -5, 2.5f, 10, 1), stone.Dark(0.45f)), x, y, 1, degrees);
        Adorn(s, width, height);
    }

    /// <summary>What grows beside a boulder, from the ground at the origin.</summary>
    protected virtual void DrawFoot(Sketch s) => s.Tuft(0, 3, 0.8f, moss ?? DryGrass);

    /// <summary>Decorates the rim of a tray or board.</summary>
    protected virtual void Adorn(Sketch s, float width, float height)
    {
        if (moss is { } green)
        {
            using var _ = s.Within(Craft.Centred(width, height, 16));
            // Moved from y 0 to the upper edge, since trays and boards are centred on the origin.
            var cover = Craft.Cover(width, 13, bare: 0.5f).Moved(0, -height / 2);
            s.Flat(cover.Moved(0, 2), stone.Dark(0.3f));
            s.Flat(cover, green);
            return;
        }
        // Each mark is 16 wide and they are spaced 16 apart, so they join into one zigzag.
        foreach (var (x, y, degrees) in Craft.Along(Craft.Centred(width - 11, height - 11, 14), 16))
            s.Put(mark => mark.Line("M-8 3L0-3L8 3", Linen, 2.5f), x, y, 1, degrees);
    }
}
