/*
 * Paints vehicles from the side, and one bus from above, in layers from back to front.
 * RecyclingTruck and Bus have the road at about y 0, while RaceCar and BusFromAbove lie around the
 * origin. Paired mirrors a form across x 0, so a wheel is given once and its twin sits evenly on
 * the other side. The fields build their sprite once, the other sprites and the holder are made on
 * each use, and OpenCar paints straight onto the caller's Sketch.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Cars, trucks and buses.</summary>
public static class Cars
{
    /// <summary>Facing left, with its pivot on the road between its wheels.</summary>
    public static readonly Sprite RecyclingTruck = Drawn.Sprite(
        "recycling truck",
        s =>
        {
            s.Flat(Oval(0, -4, 236, 14), Ink.Dusk.Alpha(0.2f));
            s.Bold(Box(-90, -190, 320, 150, 14), Leaves, 8);
            s.Bold(Curve("M-230-40V-110L-196-176H-100V-40Z").Rounded(6), Lemon, 7);
            s.Flat(Polygon(-212, -112, -186, -162, -124, -162, -124, -112).Rounded(2), 0xD6F3FF);
            s.Line("M-176-108V-60M-112-168V-60", Lemon.Dark(0.28f), 4);
            s.Flat(Box(-140, -98, 20, 7, 3), Steel);
            s.Bold(Disc(-218, -76, 10), Ink.White, 2);
            s.Line("M-58-180V-62M200-180V-62", Leaves.Dark(0.14f), 6);
            // Wheel arches: the wheels painted later are smaller, 34 against 42, so a dark ring
            // stays visible around them. With their centre at -34 the wheels touch the road at y
            // 0.
            s.Flat(Disc(150, -40, 42).Paired, Ink.Dusk.Light(0.05f));
            s.Bold(Box(-240, -56, 476, 22, 8), Steel, 3);
            s.Bold(Box(-250, -58, 36, 28, 8), Stone, 3);
            s.Bold(Disc(150, -34, 34).Paired, Ink.Dusk.Light(0.15f), 4);
            s.Flat(Disc(150, -34, 14).Paired, Linen);
            // The shaft of the arrow is centred 27 below the pivot at (70, -122). Turned by 0, 120
            // and 240 degrees, the three form the sides of a triangle and follow each other round;
            // without that offset they would cross in one point.
            for (var arrow = 0; arrow < 3; arrow++)
                s.Put(
                    one => one.Flat(Polygon(-34, 20, 12, 20, 12, 10, 36, 27, 12, 44, 12, 34, -34, 34), Ink.White),
                    70,
                    -122,
                    degrees: 120 * arrow
                );
        }
    );

    /// <summary>Facing left, with its pivot on the road.</summary>
    public static readonly Sprite Bus = Drawn.Sprite(
        "bus with five seats",
        s =>
        {
            s.Flat(Oval(26, 0, 340, 22), Ink.Dusk.Alpha(0.14f));
            s.Bold(Box(-334, -52, 716, 20, 8), Steel, 3);
            s.Bold(Box(-320, -220, 690, 196, 36), Lemon, 8);
            s.Flat(Box(-316, -84, 682, 14), Tangerine);
            var cab = Box(-304, -196, 44, 96, 16);
            s.Flat(cab, Water.Light(0.6f));
            // Cuts seat and driver to the cab window: the seat reaches x -256, while the window
            // ends at -260.
            using (s.Within(cab))
            {
                s.Bold(Box(-300, -124, 44, 40, 14), Cobalt, 2);
                s.Bold(Disc(-280, -140, 17), 0xC98A5B, 2);
                s.Flat(Disc(-288, -141, 2.5f), Ink.Dusk);
                s.Line("M-293-132Q-288-128-283-131", Ink.Dusk, 2);
                s.Bold(Box(-296, -170, 33, 17, 7) + Box(-303, -158, 26, 6, 3), Cobalt.Dark(0.3f), 2);
            }
            s.Bold(Box(258, -202, 92, 172, 10), Tangerine, 3);
            s.Flat(Box(266, -194, 35, 116, 6) + Box(307, -194, 35, 116, 6), Water.Light(0.6f));
            // Window centres fall at -200, -100, 0, 100 and 200. Each is 88 wide, which leaves 12
            // between them, and the row spans -244 to 244. That just fits between the cab window's
            // end at -260 and the door at 258.
            for (var seat = -2; seat <= 2; seat++)
                s.Flat(Box(100 * seat - 44, -196, 88, 96, 14), Water.Light(0.6f));
            s.Flat(Disc(-304, -50, 11), Ink.White);
            s.Bold(Disc(190, -32, 34).Paired, Ink.Dusk, 2);
            s.Flat(Disc(190, -32, 14).Paired, Steel);
        }
    );

    /// <summary>Puffs that trail off to the right.</summary>
    public static readonly Sprite Exhaust = Drawn.Sprite(
        "exhaust",
        s => s.Flat(Puffs(12, 0, 8, 30, -5, 13, 52, -12, 17), Ink.White.Alpha(0.75f)),
        Posture.Floats
    );

    public static Sprite BusFromAbove =>
        Drawn.Sprite(
            "bus from above",
            s =>
            {
                // The numbers are the left edges of the tyres, each 22 long. At 66 across against
                // the body's 56, they show 5 on each side. The cast gives the collection
                // expression the type that foreach needs.
                foreach (var axle in (float[])[-42, 22])
                    s.Flat(Box(axle, -33, 22, 66, 5), Ink.Dusk);
                s.Bold(Box(-58, -28, 116, 56, 14), 0xF5D9AE, 3);
                s.Flat(Box(-50, -27, 92, 6) + Box(-50, 21, 92, 6), Tangerine);
                s.Flat(Box(30, -21, 16, 42, 6), Cobalt);
                s.Flat(Box(-48, -18, 68, 36, 8), Ink.White);
                s.Flat(Box(-36, -9, 16, 18, 3) + Box(-10, -9, 16, 18, 3), Steel);
                s.Flat(Disc(53, -16, 4) + Disc(53, 16, 4), Ink.White);
            }
        );

    public static Sprite MoonRover =>
        Drawn.Sprite(
            "moon rover",
            s =>
            {
                // Mast and dome are painted before the hull, whose top at -124 hides their lower
                // ends at -110 and -116.
                s.Line("M-130-110V-210", Steel, 6);
                s.Bold(Disc(-130, -216, 13), Cherry, 2);
                s.Bold(Curve("M54-116L78-186Q130-170 140-116Z"), 0xCFF4FA, 0);
                s.Bold(Box(-160, -124, 320, 84, 26), Tangerine, 8);
                s.Flat(Box(-160, -104, 320, 12), Linen);
                s.Bold(Disc(156, -84, 13), Lemon, 0);
            }
        );

    /// <summary>An open car 230 long at full size.</summary>
    public static void OpenCar(this Sketch s, float x, float y, float size, Ink ink)
    {
        // Holds the placement until the method returns, so all the numbers below are full-size
        // coordinates around (x, y).
        using var _ = s.At(x, y, size);
        s.Flat(Polygon(42, -86, 34, -128, 68, -86), Ink.White.Alpha(0.6f));
        s.Line("M68-86L34-128", Steel, 5);
        s.Bold(Box(-124, -40, 20, 10, 4), Stone, 2);
        s.Bold(Curve("M-112-26V-72Q-112-100-80-100H-62Q-56-86-40-86H62Q112-82 114-50V-26Z").Rounded(3), ink, 9);
        s.Line("M-104-66H88", ink.Light(0.6f), 6);
        s.Bold(Oval(106, -60, 8, 11), Lemon, 2);
        s.Bold(Box(96, -36, 26, 13, 6), Stone, 2);
    }

    public static Sprite PuffingCar(Hue hue) =>
        Drawn.Sprite(
            $"{hue} puffing car",
            s =>
            {
                s.Flat(Disc(-92, -102, 9) + Disc(-80, -128, 13), Ink.White);
                s.Bold(Box(-100, -88, 12, 40, 4), Steel, 2);
                s.Bold(
                    Box(-114, -58, 228, 60, 22) + Curve("M-68-56Q-58-108-14-108H20Q58-108 76-56Z"),
                    new Ink(hue.Color),
                    8
                );
                // The box taken out of the glass is 8 wide and leaves a post between two windows.
                s.Flat(Curve("M-52-60Q-44-96-14-96H18Q48-96 60-60Z") - Box(-2, -100, 8, 44), 0xD9F3FF);
                s.Flat(Disc(100, -36, 9), Lemon);
            }
        );

    public static Holder RaceCar(Hue hue) =>
        new(
            $"{hue} race car",
            330,
            160,
            Composed.Around(0, 2, 88, 78),
            s =>
            {
                var paint = new Ink(hue.Color);
                s.Shadow(0, 70, 140);
                s.Bold(Box(124, -34, 12, 40) + Box(104, -46, 56, 16, 6), paint.Dark(0.2f), 2);
                s.Bold(Curve("M-160 48Q-164 4-84-8Q-56-74 6-74Q70-74 92-14L152-8V52Z"), paint, 6);
                s.Flat(Curve("M-72-14Q-58-48-38-58L-58-14Z"), Water.Light(0.7f));
                // This disc backs the room declared above, 88 by 78 around (0, 2); move both
                // together.
                s.Flat(Disc(0, 0, 53), Ink.White);
                s.Bold(Disc(100, 46, 29).Paired, Ink.Dusk, 2);
                s.Flat(Disc(100, 46, 12).Paired, Steel);
            }
        );
}
