using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>A kind of basket, which can be drawn from above and from the side.</summary>
/// <param name="ink">The colour of its wall.</param>
/// <param name="weave">Paints the pattern of the wall onto a form that is already filled.</param>
/// <param name="side">The outline of the wall from the side, with its rim at y = 4.</param>
public sealed class Basketry(
    Ink ink,
    Ink rim,
    Action<Sketch, Form, Ink> weave,
    Form side,
    Action<Sketch>? handle = null
)
{
    public const int Width = 260;
    public const int Height = 220;

    private const float Wall = 20;

    private static readonly Form Tapered = Curve("M-118 4Q0 40 118 4L100 84Q96 104 70 104H-70Q-96 104-100 84Z");
    private static readonly Form Round = Curve(
        "M-118 4Q0 40 118 4Q116 74 66 98Q50 104 0 104Q-50 104-66 98Q-116 74-118 4Z"
    );
    private static readonly Form Square = Curve("M-116 4Q0 38 116 4L112 92Q112 104 100 104H-100Q-112 104-112 92Z");

    public static Basketry Wicker(Ink ink) => new(ink, ink.Light(0.25f), Woven, Tapered, Arch(ink.Dark(0.1f)));

    /// <summary>Upright slats held by hoops.</summary>
    public static Basketry Bushel(Ink ink, Ink hoops) =>
        new(ink, hoops, (s, wall, wood) => Slatted(s, wall, wood, hoops), Tapered, Wire);

    public static Basketry Bucket(Ink ink, Ink rim) =>
        new(ink, rim, Striped, Tapered, Arch(Ink.White.Mix(rim, 0.2f), 11));

    public static Basketry ShoppingBasket(Ink ink) => new(ink, ink.Light(0.2f), Slotted, Tapered, Arch(0x5D6B9E, 12));

    public static Basketry Chest(Ink ink, Ink trim) => new(ink, trim, Starred, Square);

    public static Basketry Bin(Ink ink, Ink rim) => new(ink, rim, Riveted, Square);

    public static Basketry Nutshell(Ink ink, Ink rim) => new(ink, rim, Scaled, Round);

    public static Basketry Net(Ink ink, Ink rope) => new(ink, rope, Meshed, Round, Arch(rope, 11));

    public static Basketry Ice => new(0xBFE8FA, Ink.White, Frosted, Square);

    /// <summary>About the origin, with a shade on the ground below it.</summary>
    internal void DrawFlat(Sketch s, float width, float height)
    {
        var body = Craft.Centred(width, height, 2 * Wall);
        s.Shadow(0, height / 2, width / 2);
        s.Bold(body, ink, 6);
        weave(s, body, ink);
        s.Edge(Craft.Centred(width - 8, height - 8, 2 * Wall - 4), rim, 7);
        var floor = Craft.Centred(width - 2 * Wall, height - 2 * Wall, Wall);
        s.Edge(floor, ink.Dark(0.55f), 4);
        s.Recess(floor, Craft.Face.Mix(ink, 0.1f));
    }

    internal void DrawDeep(Sketch s)
    {
        handle?.Invoke(s);
        s.Bold(Oval(0, 0, 118, 24), ink.Dark(0.5f), 0);
        DrawFront(s);
    }

    internal void DrawFront(Sketch s)
    {
        s.Bold(side, ink, 9);
        weave(s, side, ink);
        s.Flat(side - side.Moved(-8, -10), Ink.Dusk.Alpha(0.12f));
        s.Bold(Tube("M-118 3Q0 42 118 3", 16), rim, 4);
    }

    private static Action<Sketch> Arch(Ink ink, float thickness = 13) =>
        s => s.Bold(Tube("M-104 0C-104-134 104-134 104 0", thickness), ink, 3);

    private static void Wire(Sketch s)
    {
        s.Bold(Tube("M-108 2C-96-104 96-104 108 2", 5), 0x8C93B4, 1);
        s.Bold(Box(-30, -84, 60, 15, 7), 0xC98A50, 3);
    }

    private static void Woven(Sketch s, Form wall, Ink ink)
    {
        const float Across = 26;
        const float Down = 13;
        var box = wall.Bounds;
        var strands = Built(path =>
        {
            for (var (row, y) = (0, box.Top); y < box.Bottom; row++, y += Down)
            for (var x = box.Left - Across * (row % 2 + 1) / 2; x < box.Right; x += Across)
                path.AddRoundRect(SKRect.Create(x + 1.5f, y + 1.2f, Across - 3, Down - 2.4f), 5, 5);
        });
        using var _ = s.Within(wall);
        s.Flat(wall, ink.Dark(0.3f));
        s.Flat(strands, ink);
        s.Flat(strands & strands.Moved(0, -7), ink.Light(0.22f));
    }

    private static void Slatted(Sketch s, Form wall, Ink ink, Ink hoops)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        var slats = MathF.Round(box.Width / 26);
        for (var slat = 1; slat < slats; slat++)
            s.Flat(Box(box.Left + slat * box.Width / slats - 1.5f, box.Top, 3, box.Height), ink.Dark(0.3f));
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
        for (var y = box.Top + 36; y < box.Bottom - 18; y += 22)
        for (var x = box.Left + 6; x < box.Right; x += 24)
            s.Flat(Box(x, y, 13, 13, 4), ink.Dark(0.45f));
    }

    private static void Starred(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        s.Flat(Box(box.Left, box.Bottom - 14, box.Width, 14), ink.Dark(0.18f));
        s.Flat(Star(box.MidX, box.MidY + 16, 22).Rounded(3), 0xFFE48A);
        s.Flat(Star(box.MidX - 68, box.MidY + 10, 12).Rounded(2), ink.Light(0.5f));
        s.Flat(Star(box.MidX + 68, box.MidY + 10, 12).Rounded(2), ink.Light(0.5f));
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
        var box = wall.Bounds;
        using var _ = s.Within(wall);
        for (var (row, y) = (0, box.Bottom); y > box.Top - 12; row++, y -= 15)
        for (var x = box.Left - row % 2 * 13; x < box.Right + 13; x += 26)
        {
            s.Flat(Disc(x, y, 14), ink.Dark(0.3f));
            s.Flat(Disc(x, y - 2.5f, 13), ink.Light(row % 2 * 0.1f));
        }
    }

    private static void Meshed(Sketch s, Form wall, Ink ink)
    {
        var box = wall.Bounds;
        using var _ = s.Within(wall);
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
        for (var (row, y) = (0, box.Top + 6); y < box.Bottom; row++, y += 32)
        for (var x = box.Left - row % 2 * 30; x < box.Right; x += 60)
            s.Flat(Box(x + 2, y + 2, 56, 28, 5), ink.Light(0.35f + row % 2 * 0.15f));
    }
}
