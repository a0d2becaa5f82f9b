/*
 * Draws dishes, ovens and vessels in several ways: static fields hold one sprite or holder,
 * methods that take a hue ask for one per call, and Plate paints straight onto a caller's sketch.
 * Steaming instead wraps a given Thing, painting steam and then the dish on a canvas of
 * Thing.Size. In the recipes later shapes cover earlier ones, so joints such as chimney to oven
 * are made by overlap.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What food is made in and served on.</summary>
public static class Kitchen
{
    /// <summary>A dish so hot that it steams.</summary>
    public static Thing Steaming(Thing dish) =>
        dish.With(
            Composed.Painted(
                $"steaming {dish}",
                Thing.Size,
                Thing.Size,
                canvas =>
                {
                    // The three wisps rise from -28 to -60. Their feet lie within the area for the
                    // dish, which spans -30 to 64, and the dish is painted over them.
                    new Sketch(canvas).Line(
                        "M-24-28q-11-8 0-16t0-16M0-28q-11-8 0-16t0-16M24-28q-11-8 0-16t0-16",
                        0x94A6C4,
                        5
                    );
                    canvas.DrawFitted(dish, Composed.Around(0, 17, 94, 94));
                }
            )
        );

    /// <summary>Seen from above, for a cookie that is nearly as large.</summary>
    public static readonly Sprite RoundPlate = Composed.Drawn(
        "round plate",
        200,
        200,
        s =>
        {
            s.Bold(Disc(0, 0, 96), Ink.White, 6);
            s.Edge(Disc(0, -1, 87), 0x6CB8F0, 5);
        }
    );

    public static readonly Sprite SoupBowl = Drawn.Sprite(
        "soup bowl",
        s =>
        {
            s.Bold(Box(-410, 330, 820, 40, 14) + Box(330, 360, 30, 60, 6).Paired, Timber, 5);
            s.Bold(Curve("M-120 290Q-126 322-150 334Q0 352 150 334Q126 322 120 290Z"), Cobalt.Light(0.1f), 6);
            s.Bold(Curve("M-396 0C-396 210-210 318 0 318S396 210 396 0Z"), Cobalt.Light(0.25f), 16);
            // Hides the straight top edge of the body, so the viewer seems to look down into the
            // bowl.
            s.Bold(Oval(0, 0, 400, 226), Linen, 6);
            s.Flat(Oval(0, 0, 376, 204), Linen.Dark(0.1f));
        }
    );

    public static readonly Sprite BowlOfWater = Drawn.Sprite(
        "bowl of water",
        s =>
        {
            s.Shadow(0, 84, 110);
            s.Bold(Curve("M-124-14Q-112 84 0 84T124-14Z"), Lilac, 10);
            s.Bold(Oval(0, -14, 124, 36), Lilac.Light(0.5f), 0);
            s.Solid(Oval(0, -11, 110, 27), Water, 5);
        }
    );

    public static readonly Sprite BrickOven = Drawn.Sprite(
        "pizza oven",
        s =>
        {
            Ink brick = 0xE2703F;
            s.Shadow(0, 140, 190);
            s.Bold(Box(-30, -270, 60, 90, 4), brick.Dark(0.15f), 6);
            s.Bold(Arch(0, 138, 340, 340), brick, 12);
            // Four rows of brick pairs: (-150, 60), (-150, 0), (-150, -60) and (-128, -120). The
            // shift tests the old y, so it first acts after -60, moving the bricks inwards where
            // the arch narrows.
            for (var (x, y) = (-150, 60); y > -130; (x, y) = (x + (y < 0 ? 22 : 0), y - 60))
                s.Flat(Box(x, y, 26, 14, 4).Paired, brick.Light(0.3f));
            s.Flat(Arch(0, 100, 216, 220), Ink.Dusk);
            // Painted after the dark opening, which would otherwise cover it.
            s.Glow(0, 40, 110, new Ink(Palette.Orange));
            s.Bold(Box(-180, 96, 360, 22, 8), 0xC9CFDC, 4);
        }
    );

    public static readonly Holder Vase = new(
        "dotted vase",
        150,
        146,
        Composed.Around(0, 18, 92, 92),
        s =>
        {
            // The neck reaches 20 units into the body, and both are painted as one form.
            s.Bold(Box(-66, -44, 132, 114, 40) + Box(-34, -64, 68, 40), new Ink(Palette.Teal), 8);
            s.Bold(Box(-44, -70, 88, 14, 7), new Ink(Palette.Teal).Light(0.3f), 3);
        }
    );

    /// <summary>
    /// Calls Composed.Drawn at each read, unlike the static fields, which keep the sprite they were
    /// given at initialisation.
    /// </summary>
    public static Sprite GlassOfWater =>
        Composed.Drawn(
            "glass of water",
            128,
            128,
            s =>
            {
                s.Bold(Polygon(-38, -54, 38, -54, 29, 56, -29, 56).Rounded(4), 0xE6F7FF, 4);
                s.Solid(Polygon(-32, -26, 32, -26, 25, 52, -25, 52).Rounded(2), Water, 5);
                s.Line("M-20-14L-15 38", Ink.White.Alpha(0.7f), 6);
            }
        );

    /// <summary>A plate that lies flat before the viewer, about its (x, y).</summary>
    public static void Plate(this Sketch s, float x, float y, float width, float depth)
    {
        // Works from x and y without moving the sketch's origin. At 200 by 80 the plate has radii
        // of 100 and 40, and the ring 76 and 27.2.
        s.Bold(Oval(x, y, width / 2, depth / 2), Ink.White, 4);
        s.Edge(Oval(x, y - 1, width * 0.38f, depth * 0.34f), Cobalt.Light(0.5f), 4);
    }

    public static Sprite RoundOven(Hue hue) =>
        Drawn.Sprite(
            $"{hue} pizza oven",
            s =>
            {
                s.Bold(Box(44, -286, 30, 80, 4), 0x8D97AD, 4);
                s.Bold(Arch(0, 0, 208, 256), new Ink(hue.Color), 9);
                s.Bold(Box(-104, -18, 208, 18, 6), 0xC9CFDC, 3);
            }
        );

    public static Sprite IceCreamTub(Hue hue) =>
        Composed.Drawn(
            $"{hue} ice cream tub",
            180,
            190,
            s =>
            {
                var flavour = new Ink(hue.Color);
                // The scoops reach down to 14, below the tub's top at -8, so tub and rim must
                // follow them.
                s.Bold(Puffs(-40, -22, 36, 40, -22, 36, 0, -48, 42), flavour.Light(0.45f), 8);
                s.Bold(Polygon(-76, -8, 76, -8, 62, 84, -62, 84).Rounded(5), flavour, 9);
                s.Bold(Box(-86, -18, 172, 22, 9), Ink.White, 4);
                s.Flat(Star(0, 44, 26).Rounded(2), Ink.White);
            }
        );
}
