/*
 * Supplies the parts that Furniture asks for, a top, leg, tray and board, in the constructor's
 * inks, with the leg running down from y 0 and the board's recess centred on the origin.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>Painted tables with turned legs, for rooms where children play and learn.</summary>
internal sealed class Joinery(string name, Ink paint, Ink legs, Ink frame, Basketry basketry)
    : Furniture(name, basketry)
{
    protected override Ink Trim => legs;

    protected override void DrawTop(Sketch s, float width, float height) => s.Slab(width, height, paint, corner: 9);

    protected override void DrawLeg(Sketch s, float width, float height)
    {
        s.Bold(Polygon(-15, 0, 15, 0, 9, height - 14, -9, height - 14).Rounded(2), legs, 5);
        // Sits at 8 on tall legs and moves up on those under 40: a height of 30 puts it at 6.
        s.Bold(Box(-17, Math.Min(8, height * 0.2f), 34, 9, 4), Linen, 2);
        s.Bold(Oval(0, height - 9, 14, 9), paint, 3);
    }

    protected override void DrawTray(Sketch s, float width, float height)
    {
        s.Dish(width, height, paint, Craft.Face, 24);
        s.Corners(width, height, 11, dot => dot.Flat(Disc(0, 0, 3.5f), Ink.White));
    }

    protected override void DrawBoard(Sketch s, float width, float height)
    {
        s.Dish(width, height, frame, Craft.Face, 14);
        s.Recess(Craft.Centred(width - 20, height - 20, 5), Craft.Face);
        // Captured by the lambda below, so each call takes the next index to Bright, starting from
        // 0.
        var pin = 0;
        s.Corners(width, height, 13, head => head.Bold(Disc(0, 0, 5.5f), Bright(pin++), 2));
    }
}
