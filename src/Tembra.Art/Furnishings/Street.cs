/*
 * Draws town furniture by overriding the hooks of Furniture: a slatted seat on iron legs, a plain
 * dish as the tray and a lamp-lit sign as the board. The sign ink also serves as the trim.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Benches with iron legs, and shop signs set with lamps.</summary>
internal sealed class Street(string name, Ink seat, Ink iron, Ink sign, Basketry basketry) : Furniture(name, basketry)
{
    protected override Ink Trim => sign;

    protected override float LegWidth => 84;

    protected override void DrawTop(Sketch s, float width, float height)
    {
        s.Slab(width, height, seat);
        s.Flat(Box(2 - width / 2, Craft.Lit(height) * 0.5f, width - 4, 2), seat.Light(0.1f));
        s.Flat(Disc(width / 2 - 18, height * 0.74f, 3.4f).Paired, iron);
    }

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        var y = (int)height;
        // The right half repeats the left with its x values negated. T mirrors the previous
        // control point, so each leg passes its middle without a corner.
        s.Bold(Tube($"M-24 0Q-2 {y / 3}-4 {y / 2}T-28 {y - 6}M24 0Q2 {y / 3} 4 {y / 2}T28 {y - 6}", 9), iron, 2);
        // Lies across the middle, where the two halves come within 8 of each other, and ties them
        // together.
        s.Bold(Box(-13, height / 2 - 7, 26, 12, 6), iron.Light(0.25f), 2);
    }

    protected override void DrawTray(Sketch s, float width, float height) =>
        s.Dish(width, height, sign, Craft.Face, 34);

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Bold(Craft.Centred(width, height, 18), sign, 4);
        s.Recess(Craft.Centred(width - 22, height - 22, 9), Craft.Face);
        // Runs 5.5 in from the edge, the middle of a frame 11 wide.
        foreach (var (x, y, _) in Craft.Along(Craft.Centred(width - 11, height - 11, 13), 34))
            s.Flat(Disc(x, y, 3.2f), Lemon.Light(0.4f));
    }
}
