/*
 * Draws a basket from above with DrawFlat and from the side with DrawDeep or DrawFront. The static
 * factories are the way to get one: they choose the inks, one of three outlines, a painter for the
 * wall and, where wanted, a handle, studs and a bottom. A wall painter takes whatever form it is
 * given, clips to it and measures from its bounds, so the same one serves the front, the rim, the
 * inside and the side view. Layers are painted from back to front, and much of the look comes from
 * later ones covering earlier ones.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>A kind of basket, which can be drawn from above and from the side.</summary>
public sealed class Basketry
{
    /// <summary>
    /// The side view spans 236 across and, with an arched handle, from about -100 to 104 in height
    /// before outlines, so it fits 260 by 220 with little to spare.
    /// </summary>
    internal const int Width = 260;
    internal const int Height = 220;

    /// <summary>
    /// Thickness of the wall seen from above. The floor is inset by it on each side, and the corner
    /// radii derive from it too.
    /// </summary>
    private const float Wall = 20;

    /// <summary>
    /// How much of a flat basket's outside is seen below its mouth, and of its inside at the far end.
    /// </summary>
    private const float Front = 32;
    private const float InnerWall = 10;

    /// <summary>
    /// The three parts must agree. The side's upper edge dips to 22 in the middle, just above the
    /// mouth's lowest point at 24, so the wall covers the front of the opening, and the rim follows
    /// that edge at 22.5.
    /// </summary>
    private static readonly Shape Tapered = new(
        Curve("M-118 4Q0 40 118 4L100 84Q96 104 70 104H-70Q-96 104-100 84Z"),
        Oval(0, 0, 118, 24),
        Curve("M-118 3Q0 42 118 3")
    );

    /// <summary>
    /// Its side begins with the same upper edge as Tapered, which is why the mouth and rim can be
    /// kept. Tapered must be declared above it.
    /// </summary>
    private static readonly Shape Bowl = Tapered with
    {
        Side = Curve("M-118 4Q0 40 118 4Q116 74 66 98Q50 104 0 104Q-50 104-66 98Q-116 74-118 4Z"),
    };

    /// <summary>
    /// The upper edge is straight at 14, where the mouth also ends, and the rim runs along it.
    /// </summary>
    private static readonly Shape Boxy = new(
        Curve("M-117 14H117L110 92Q109 104 98 104H-98Q-109 104-110 92Z"),
        Polygon(-102, -20, 102, -20, 117, 14, -117, 14).Rounded(2),
        Curve("M-117 14H117")
    );

    private readonly Ink ink;
    private readonly Ink rim;
    private readonly Shape shape;
    /// <summary>
    /// Called several times in one drawing with different forms and darker inks, so a painter must
    /// use the ink it is passed for its wall colour and keep within the form.
    /// </summary>
    private readonly Action<Sketch, Form, Ink> wall;
    private readonly Action<Sketch>? handle;

    /// <summary>What runs round a flat basket, where that is not the pattern of its wall.</summary>
    private readonly Action<Sketch>? stud;

    /// <summary>What shows faintly on the bottom of a flat basket.</summary>
    private readonly Action<Sketch, Form, Ink>? bottom;

    private Basketry(
        Ink ink,
        Ink rim,
        Shape shape,
        Action<Sketch, Form, Ink> wall,
        Action<Sketch>? handle = null,
        Action<Sketch>? stud = null,
        Action<Sketch, Form, Ink>? bottom = null
    )
    {
        (this.ink, this.rim, this.shape, this.wall, this.handle, this.stud) = (ink, rim, shape, wall, handle, stud);
        // Without studs the wall's pattern also serves as the bottom, and a bottom passed in is
        // not used. With studs it is what was passed, or nothing: Wicker gets Woven, Bushel gets
        // Slats and Bucket gets null.
        this.bottom = stud is null ? wall : bottom;
    }

    public static Basketry Wicker(Ink ink) => new(ink, ink.Light(0.25f), Tapered, Woven, Arch(ink.Dark(0.1f)));

    /// <summary>Upright slats held by hoops.</summary>
    public static Basketry Bushel(Ink ink, Ink hoops) =>
        new(
            ink,
            hoops,
            Tapered,
            (s, wall, wood) => Slatted(s, wall, wood, hoops),
            Wire,
            slat => slat.Flat(Box(-1, -8, 2.5f, 16), ink.Dark(0.35f)),
            Slats
        );

    public static Basketry Bucket(Ink ink, Ink rim) =>
        new(ink, rim, Tapered, Striped, Arch(Ink.White.Mix(rim, 0.2f), 11), Stitch(ink.Light(0.5f)));

    public static Basketry ShoppingBasket(Ink ink) =>
        new(ink, ink.Light(0.2f), Tapered, Slotted, Arch(0x5D6B9E, 12), Stitch(ink.Dark(0.45f)));

    public static Basketry Chest(Ink ink, Ink trim) => new(ink, trim, Boxy, Panelled, stud: Stitch(trim));

    public static Basketry Bin(Ink ink, Ink rim) =>
        new(ink, rim, Boxy, Riveted, stud: bolt => bolt.Flat(Disc(0, 0, 3), ink.Light(0.6f)));

    public static Basketry Nutshell(Ink ink, Ink rim) => new(ink, rim, Bowl, Scaled);

    public static Basketry Net(Ink ink, Ink rope) => new(ink, rope, Bowl, Meshed, Arch(rope, 11));

    public static Basketry Ice() => new(0xBFE8FA, Ink.White, Boxy, Frosted);

    /// <summary>Its mouth is centred on the origin. Below it is the front, and a shade on the ground.</summary>
    internal void DrawFlat(Sketch s, float width, float height)
    {
        var body = Craft.Centred(width, height, 2 * Wall);
        // Starts at the middle of the body, which hides its upper part. At a height of 100 it runs
        // from 0 to 82 while the body ends at 50, so 32 stays in sight.
        var front = Box(12 - width / 2, 0, width - 24, height / 2 + Front, 2 * Wall);
        s.Shadow(0, height / 2 + Front, width / 2);
        using var _ = s.Lying(height);
        s.Bold(front, ink, 6);
        wall(s, front, ink);
        // Painted between front and body, so that just a strip of 6 shows, as the shade of the rim
        // on the front.
        s.Flat(body.Moved(0, 6), Ink.Dusk.Alpha(0.2f));
        s.Bold(body, ink, 6);
        if (stud is null)
            wall(s, body, ink);
        else
            foreach (var (x, y, degrees) in Craft.Along(Craft.Centred(width - 27, height - 27, 1.35f * Wall), 28))
                s.Put(stud, x, y, 1, degrees);
        s.Edge(Craft.Centred(width - 8, height - 8, 2 * Wall - 4), rim, 7);
        // Inset by 20 with a radius of 20 inside an outer radius of 40, so the band keeps its
        // width round the corners.
        var floor = Craft.Centred(width - 2 * Wall, height - 2 * Wall, Wall);
        s.Edge(floor, ink.Dark(0.55f), 4);
        // The far wall is seen from inside.
        s.Flat(floor, ink.Dark(0.15f));
        wall(s, floor, ink.Dark(0.15f));
        using (s.Within(floor))
        {
            // Moved down by 10, so that a strip of the far wall stays visible at the top. What
            // then hangs over at the lower end is cut off by the floor.
            var ground = Craft.Centred(width - 2 * Wall, height - 2 * Wall, Wall / 3).Moved(0, InnerWall);
            s.Flat(ground, Craft.Face);
            // The pattern is painted at full strength and then veiled at 0.9, so a tenth of it
            // shows through. With no pattern the veil is opaque.
            bottom?.Invoke(s, ground, ink);
            s.Flat(ground, Craft.Face.Mix(ink, 0.18f).Alpha(bottom is null ? 1 : 0.9f));
            // The far wall throws a shade.
            s.Flat(ground - ground.Moved(0, 14), Ink.Dusk.Alpha(0.14f));
        }
    }

    /// <summary>
    /// Halving in whole numbers keeps decimal signs out of the path text; an odd width loses half a
    /// unit at each end. The middle of the curve stands three quarters of 150, or 112.5, above the
    /// ends.
    /// </summary>
    internal void DrawHandle(Sketch s, int width) =>
        s.Bold(Tube($"M-{width / 2} 0C-{width / 2}-150 {width / 2}-150 {width / 2} 0", 16), rim.Dark(0.1f), 3);

    /// <summary>
    /// The handle comes first, so that the mouth and the front cover its ends. The inside takes the
    /// bottom pattern where there is one, which keeps the hoops of Bushel on the outside.
    /// </summary>
    internal void DrawDeep(Sketch s)
    {
        handle?.Invoke(s);
        s.Bold(shape.Mouth, ink.Dark(0.5f), 0);
        (bottom ?? wall)(s, shape.Mouth, ink.Dark(0.5f));
        DrawFront(s);
    }

    internal void DrawFront(Sketch s)
    {
        s.Bold(shape.Side, ink, 9);
        wall(s, shape.Side, ink);
        // Taking away a copy moved left and up leaves a sliver along the right and lower edges,
        // which reads as shade.
        s.Flat(shape.Side - shape.Side.Moved(-8, -10), Ink.Dusk.Alpha(0.12f));
        s.Bold(shape.Rim.Traced(16), rim, 4);
    }

    private static Action<Sketch> Arch(Ink ink, float thickness = 13) =>
        s => s.Bold(Tube("M-104 0C-104-134 104-134 104 0", thickness), ink, 3);

    /// <summary>
    /// The curve peaks at about -77, and the grip, from -84 to -69, is centred on it.
    /// </summary>
    private static void Wire(Sketch s)
    {
        s.Bold(Tube("M-108 2C-96-104 96-104 108 2", 5), 0x8C93B4, 1);
        s.Bold(Box(-30, -84, 60, 15, 7), 0xC98A50, 3);
    }

    private static void Woven(Sketch s, Form wall, Ink ink)
    {
        const float Across = 30;
        const float Down = 11.5f;
        var box = wall.Bounds;
        // Gathers all strands in one form. The first use gives strands of 29 by 10, the second
        // highlights of 16 by 4 inside them.
        Form Strands(float lift, float trimmed) =>
            Built(path =>
            {
                // Even rows start 15 to the left of the box and odd rows 30, so joints are
                // staggered by half a strand and no gap opens at the left edge.
                for (var (row, y) = (0, box.Top); y < box.Bottom; row++, y += Down)
                for (var x = box.Left - Across * (row % 2 + 1) / 2; x < box.Right; x += Across)
                    path.AddRoundRect(
                        SKRect.Create(x + trimmed, y + lift, Across - 2 * trimmed, Down - 1.5f - 2 * lift),
                        6,
                        6
                    );
            });
        using var _ = s.Within(wall);
        s.Flat(wall, ink.Dark(0.34f));
        s.Flat(Strands(0, 0.5f), ink);
        s.Flat(Strands(3, 7), ink.Light(0.3f));
    }

    private static void Slats(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        // Rounding makes the slats fill the width evenly: 236 / 26 gives 9 slats and so 8 gaps.
        // Below two slats the loop draws nothing, so a count of zero never divides.
        var slats = MathF.Round(box.Width / 26);
        for (var slat = 1; slat < slats; slat++)
            s.Flat(Box(box.Left + slat * box.Width / slats - 1.5f, box.Top, 3, box.Height), ink.Dark(0.3f));
    }

    private static void Slatted(Sketch s, Form wall, Ink ink, Ink hoops)
    {
        Slats(s, wall, ink);
        var box = wall.Bounds;
        // The clip set inside Slats ended when it returned, so the hoops need their own.
        using var _ = s.Within(wall);
        s.Flat(Box(box.Left, box.MidY + 6, box.Width, 13), hoops);
        s.Flat(Box(box.Left, box.MidY + 19, box.Width, 3), ink.Dark(0.35f));
    }

    private static void Striped(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        s.Flat(Box(box.Left, box.Bottom - 34, box.Width, 16), ink.Light(0.55f));
        s.Flat(Box(box.Left + 34, box.Top + 44, 9, 26, 4.5f), Ink.White.Alpha(0.5f));
    }

    private static void Slotted(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        // Leaves 36 free at the top and 18 at the bottom. A form 100 high gets three rows, and one
        // of 54 or less gets none.
        for (var y = box.Top + 36; y < box.Bottom - 18; y += 22)
        for (var x = box.Left + 6; x < box.Right; x += 24)
            s.Flat(Box(x, y, 13, 13, 4), ink.Dark(0.45f));
    }

    private static void Panelled(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        s.Flat(Box(box.Left, box.Bottom - 14, box.Width, 14), ink.Dark(0.18f));
        for (var panel = 0; panel < 3; panel++)
            s.Flat(Box(box.MidX - 94 + panel * 65, box.Top + 20, 58, 46, 9), ink.Light(0.24f));
        s.Flat(Box(box.MidX - 16, box.Top + 32, 32, 12, 6), ink.Dark(0.45f));
    }

    private static void Riveted(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        s.Flat(Box(box.Left, box.Bottom - 20, box.Width, 20), ink.Dark(0.25f));
        for (var x = box.Left + 14; x < box.Right; x += 34)
            s.Flat(Disc(x, box.Bottom - 10, 3.5f) + Disc(x, box.Top + 8, 3.5f), ink.Light(0.6f));
        s.Flat(Box(box.MidX - 34, box.MidY, 68, 24, 6), ink.Light(0.55f));
        s.Flat(Box(box.MidX - 22, box.MidY + 9, 44, 6, 3), ink.Dark(0.3f));
    }

    private static void Scaled(Sketch s, Form wall, Ink ink)
    {
        const float Step = 26;
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        // Goes from the bottom up, so that each row overlaps the one below. A dark disc of 14
        // under a lighter one of 13, raised by 2.5, leaves a dark edge 3.5 deep at the foot of a
        // scale.
        for (var (row, y) = (0, box.Bottom); y > box.Top - 12; row++, y -= 15)
        {
            Form Scales(float radius) =>
                Built(path =>
                {
                    for (var x = box.Left - row % 2 * Step / 2; x < box.Right + Step / 2; x += Step)
                        path.AddOval(SKRect.Create(x - radius, y - radius, 2 * radius, 2 * radius));
                });
            s.Flat(Scales(14), ink.Dark(0.3f));
            s.Flat(Scales(13).Moved(0, -2.5f), ink.Light(row % 2 * 0.1f));
        }
    }

    private static void Meshed(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        // Strands run as far across as down, so they slant at 45 degrees. Starting a full height
        // to the left lets them reach the lower left corner.
        for (var x = box.Left - box.Height; x < box.Right; x += 24)
        {
            s.Edge(Polygon(x, box.Top, x + box.Height, box.Bottom), ink.Light(0.65f), 3.5f);
            s.Edge(Polygon(x + box.Height, box.Top, x, box.Bottom), ink.Light(0.65f), 3.5f);
        }
    }

    private static void Frosted(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        // Odd rows start half a block, 30, further left and are lighter, as in brickwork.
        for (var (row, y) = (0, box.Top + 6); y < box.Bottom; row++, y += 32)
        for (var x = box.Left - row % 2 * 30; x < box.Right; x += 60)
            s.Flat(Box(x + 2, y + 2, 56, 28, 5), ink.Light(0.35f + row % 2 * 0.15f));
    }

    /// <summary>
    /// Centred on the origin, because DrawFlat moves and turns it to its place on the rim.
    /// </summary>
    private static Action<Sketch> Stitch(Ink ink) => s => s.Flat(Box(-6, -2.5f, 12, 5, 2.5f), ink);

    /// <param name="Side">The wall as seen from the side.</param>
    /// <param name="Mouth">The opening, of which the wall covers the lower part.</param>
    /// <param name="Rim">The line along the upper edge of the wall.</param>
    private sealed record Shape(Form Side, Form Mouth, Form Rim);
}
