using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Furnishings;

/// <summary>The joinery that furniture of all materials shares.</summary>
internal static class Craft
{
    public static readonly Ink Face = 0xFFFCF3;

    /// <summary>How far up the edges of what lies would meet.</summary>
    private const float FarPoint = 2200;

    public static Form Centred(float width, float height, float corner)
    {
        corner = Math.Min(corner, Math.Min(width, height) / 3);
        return Box(-width / 2, -height / 2, width, height, corner);
    }

    /// <summary>
    /// Until the result is disposed, a tray or a mat of that height is painted lying, as a child sees it.
    /// </summary>
    public static IDisposable Lying(this Sketch s, float height) =>
        s.Lying(height, Math.Clamp(height / FarPoint, 0.08f, 0.14f));

    /// <summary>Evenly spaced spots on an outline, with the direction in which it runs there.</summary>
    /// <param name="sides">How many of them are to look alike.</param>
    public static IEnumerable<(float X, float Y, float Degrees)> Along(Form edge, float step, int sides = 1)
    {
        using var line = new SKPathMeasure(edge.Path);
        var count = sides * Math.Max(1, MathF.Round(line.Length / step / sides));
        for (var spot = 0; spot < count; spot++)
            if (line.GetPositionAndTangent((spot + 0.5f) * line.Length / count, out var place, out var way))
                yield return (place.X, place.Y, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }

    /// <summary>
    /// A board seen a little from above: a lit top over a front edge. It hangs from y = 0, about x = 0.
    /// </summary>
    public static void Slab(this Sketch s, float width, float height, Ink ink, Ink? top = null, float corner = 6)
    {
        var body = Box(-width / 2, 0, width, height, Math.Min(corner, height / 3));
        s.Bold(body, ink, 3);
        using (s.Within(body))
        {
            s.Flat(Box(-width / 2, 0, width, Lit(height)), top ?? ink.Light(0.42f));
            s.Flat(Box(-width / 2, Lit(height), width, 2.5f), ink.Light(0.7f));
        }
    }

    /// <summary>How much of a board of that height is its upper side.</summary>
    public static float Lit(float height) => Math.Min(15, height * 0.46f);

    /// <summary>Streaks along the wood, and never so many that they catch the eye.</summary>
    public static void Grain(this Sketch s, Form form, Ink ink, bool upright = false)
    {
        var box = form.Bounds;
        var count = 2 + (int)(box.Width * box.Height / 1500);
        using var _ = s.Within(form);
        foreach (var (x, y, size) in Scatter.Over(count, box.Left, box.Top + 3, box.Right, box.Bottom - 3))
            s.Flat(upright ? Box(x, y - 12, 2.5f, 26 * size, 1.2f) : Box(x - 20, y, 44 * size, 2.5f, 1.2f), ink);
    }

    /// <summary>A face let into its frame, whose upper left edge throws a little shade on it.</summary>
    public static void Recess(this Sketch s, Form face, Ink ink)
    {
        s.Flat(face, ink.Dark(0.22f));
        using (s.Within(face))
            s.Flat(face.Moved(2.5f, 4), ink);
    }

    /// <summary>
    /// A rim round a calm floor, seen a little from above: its front edge shows, and the far side of its inside.
    /// </summary>
    public static void Dish(this Sketch s, float width, float height, Ink rim, Ink floor, float corner = 20)
    {
        const float Front = 8;
        const float InnerWall = 7;
        s.Bold(Centred(width, height, corner), rim.Dark(0.28f), 0);
        var top = Centred(width, height - Front, corner).Moved(0, -Front / 2);
        s.Solid(top, rim, 3);
        s.Flat(
            (
                Centred(width - 6, height - Front - 6, corner - 3)
                - Centred(width - 10, height - Front - 10, corner - 5)
            ).Moved(0, -Front / 2),
            rim.Light()
        );
        var inside = Centred(width - 26, height - Front - 20, corner - 8).Moved(0, -Front / 2);
        s.Flat(inside, rim.Dark(0.2f));
        using (s.Within(inside))
            s.Flat(inside.Moved(0, InnerWall), floor);
    }

    /// <summary>Four rods tied together at the corners, round a pale sheet.</summary>
    public static void Rods(this Sketch s, float width, float height, Ink rod, Ink cord, Ink? face = null)
    {
        const float Thick = 10;
        var (x, y) = ((width - Thick) / 2, (height - Thick) / 2);
        s.Recess(Centred(width - 12, height - 12, 3), face ?? Face);
        foreach (var side in new[] { -1, 1 })
            s.Bold(Box(side * x - Thick / 2, 2 - height / 2, Thick, height - 4, 5), rod, 3);
        foreach (var side in new[] { -1, 1 })
            s.Bold(Box(-width / 2, side * y - Thick / 2, width, Thick, 5), rod, 3);
        s.Corners(
            width,
            height,
            9,
            knot =>
            {
                using var _ = knot.At(0, 0, 1, -45);
                knot.Bold(Box(-11, -7, 22, 14, 5), cord, 0);
                knot.Flat(Box(-11, -3.4f, 22, 2) + Box(-11, 1.4f, 22, 2), cord.Dark(0.35f));
            }
        );
    }

    /// <summary>A twisted rope that follows an outline.</summary>
    public static void Rope(this Sketch s, Form path, float width, Ink ink)
    {
        s.Edge(path, ink.Dark(0.55f), width + 4);
        s.Edge(path, ink, width);
        foreach (var (x, y, degrees) in Along(path, width * 1.3f))
        {
            using var _ = s.At(x, y, 1, degrees + 56);
            s.Flat(Box(-width * 0.55f, -1, width * 1.1f, 2, 1), ink.Dark(0.4f));
        }
    }

    /// <summary>A small thing at each corner, that far from the edges. It is drawn for the upper left one.</summary>
    public static void Corners(this Sketch s, float width, float height, float inset, Action<Sketch> draw)
    {
        var (x, y) = (width / 2 - inset, height / 2 - inset);
        foreach (var (turn, (left, top)) in new[] { (-x, -y), (x, -y), (x, y), (-x, y) }.Index())
            s.Put(draw, left, top, 1, turn * 90);
    }

    /// <summary>A form with a fine contour, for what is too small for a bold one.</summary>
    public static void Fine(this Sketch s, Form form, Ink ink)
    {
        s.Edge(form, ink.Dark(0.55f), 3);
        s.Solid(form, ink);
    }

    /// <summary>Leaves laid round a calm floor, each over the stalk of the next.</summary>
    public static void LeafMat(this Sketch s, float width, float height, Ink leaf)
    {
        s.Bold(Centred(width - 12, height - 12, 24), leaf.Dark(0.2f), 4);
        foreach (var (index, (x, y, degrees)) in Along(Centred(width - 19, height - 19, 20), 23).Index())
            s.Put(
                one =>
                {
                    one.Fine(Leaf(-16, 0, 34, 90, 0.32f), leaf.Light(index % 2 * 0.14f));
                    one.Flat(Box(-9, -1, 17, 2, 1), leaf.Dark(0.25f));
                },
                x,
                y,
                1,
                degrees
            );
        var floor = Centred(width - 34, height - 34, 14);
        s.Edge(floor, leaf.Dark(0.5f), 3);
        s.Recess(floor, leaf.Light(0.84f));
    }

    /// <summary>
    /// Snow or moss that hangs down from y = 0, about x = 0, by uneven lengths up to <paramref name="depth"/>.
    /// </summary>
    /// <param name="bare">How much of the width is left free, from 0 to 1.</param>
    public static Form Cover(float width, float depth, float bare = 0) =>
        Built(path =>
        {
            const float Lobe = 25;
            for (var (lobe, x) = (1, -width / 2 - 4); x < width / 2; lobe++, x += Lobe)
            {
                var growth = MathF.Sin(lobe * 0.55f + width) + 1 - 2 * bare;
                var length = depth * (0.45f + 0.55f * MathF.Abs(MathF.Sin(lobe * 1.9f)));
                if (bare > 0)
                    length *= Math.Min(1, 0.3f + growth);
                if (growth >= 0)
                    path.AddRoundRect(SKRect.Create(x, -12, Lobe + 5, length + 12), 12, 12);
            }
        });

    /// <summary>Every other square of a grid over the box.</summary>
    public static Form Checks(float width, float height, float side) =>
        Built(path =>
        {
            var (columns, rows) = (MathF.Round(width / side), MathF.Round(height / side));
            var (across, down) = (width / columns, height / rows);
            for (var row = 0; row < rows; row++)
            for (var column = row % 2; column < columns; column += 2)
                path.AddRect(SKRect.Create(column * across - width / 2, row * down - height / 2, across, down));
        });
}
