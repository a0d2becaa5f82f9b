using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>The furniture of a game: what answers stand on and are dragged into. Sizes are in stage pixels.</summary>
public static class Props
{
    private static readonly Ink Wood = new(Palette.Wood);
    private static readonly Ink Wicker = 0xE9B464;

    /// <summary>A wide basket. Lay <see cref="BasketFront"/> over what is put into it.</summary>
    public static readonly Sprite Basket = Drawn(
        "basket",
        260,
        220,
        s =>
        {
            s.Bold(Tube("M-104 0C-104-136 104-136 104 0", 12), Wicker.Dark(0.1f), 3);
            s.Bold(Oval(0, 0, 120, 24), Wicker.Dark(0.45f), 0);
            DrawBasketFront(s);
        }
    );

    public static readonly Sprite BasketFront = Drawn("basket front", 260, 220, DrawBasketFront);

    /// <summary>An open bin to sort things into. Its face takes the label.</summary>
    public static Holder Bin(Hue hue) =>
        new(
            $"{hue} bin",
            240,
            190,
            Around(0, 24, 112, 84),
            s =>
            {
                s.Bold(Polygon(-92, -86, 92, -86, 110, -50, -110, -50).Rounded(4), hue.Ink.Dark(0.45f), 0);
                s.Bold(Polygon(-102, -46, 102, -46, 88, 80, -88, 80).Rounded(10), hue.Ink, 9);
                s.Bold(Box(-116, -58, 232, 24, 10), hue.Ink.Light(0.25f), 4);
                s.Flat(Box(-64, -24, 128, 96, 14), new Ink(Palette.Paper));
            }
        );

    /// <summary>A plank on two brackets. Things stand on its top edge.</summary>
    public static Sprite Shelf(int width) =>
        Drawn(
            $"shelf {width}",
            width,
            70,
            s =>
            {
                s.Bold(Curve("M0-12H16V0Q16 24 0 31Z").Moved(width / 2f - 64, 0).Paired, Wood.Dark(0.25f), 3);
                s.Bold(Box(3 - width / 2f, -32, width - 6, 24, 8), Wood, 6);
            }
        );

    /// <summary>A table of any width, seen from the front. Things stand on its top edge.</summary>
    public static Sprite Table(int width, int height = 150) =>
        Drawn(
            $"table {width}x{height}",
            width,
            height,
            s =>
            {
                var top = 3 - height / 2f;
                s.Bold(
                    Box(width / 2f - 58, top, 26, height - 6, 6).Paired + Box(40 - width / 2f, top, width - 80, 48),
                    Wood.Dark(0.2f),
                    5
                );
                s.Bold(Box(3 - width / 2f, top, width - 6, 26, 10), Wood, 6);
            }
        );

    public static Sprite Tray(int width, int height = 160) =>
        Drawn(
            $"tray {width}x{height}",
            width,
            height,
            s =>
            {
                s.Bold(Centred(width - 6, height - 6, 26), Wood, 5);
                s.Flat(Centred(width - 34, height - 34, 16), Wood.Dark(0.2f));
                s.Flat(Centred(width - 36, height - 40, 15).Moved(1, 3), Wood.Light(0.6f));
            }
        );

    /// <summary>A light board that sets a question or a group apart from the scenery.</summary>
    public static Sprite Panel(int width, int height) =>
        Drawn(
            $"panel {width}x{height}",
            width,
            height,
            s =>
            {
                s.Flat(Centred(width, height - 6, 30).Moved(0, 3), Ink.Dusk.Alpha(0.18f));
                s.Flat(Centred(width, height - 6, 30).Moved(0, -3), new Ink(Palette.Paper));
            }
        );

    /// <summary>An open frame to put round an answer.</summary>
    public static Sprite Frame(int width, int height, Hue hue) =>
        Drawn(
            $"{hue} frame {width}x{height}",
            width,
            height,
            s =>
            {
                var edge = Centred(width - 16, height - 16, 26);
                s.Edge(edge, Ink.White, 16);
                s.Edge(edge, hue.Ink, 10);
            }
        );

    /// <summary>The dashed place where something belongs.</summary>
    public static Sprite Slot(int width = 150, int height = 150) =>
        Painted(
            $"slot {width}x{height}",
            width,
            height,
            canvas =>
            {
                const float dashLength = 26;
                var edge = Centred(width - 8, height - 8, 22);
                new Sketch(canvas).Flat(edge, Ink.White.Alpha(0.62f));
                using var outline = new SKPathMeasure(edge.Path);
                var dash = outline.Length / MathF.Round(outline.Length / dashLength);
                using var dashes = SKPathEffect.CreateDash([dash / 2, dash / 2], 0);
                using var pen = Sketch.Pen(5);
                (pen.Color, pen.PathEffect) = (Ink.Dusk.Light(0.25f).Value, dashes);
                canvas.DrawPath(edge.Path, pen);
            }
        );

    /// <summary>The patch of shade under a thing that stands on the ground.</summary>
    public static Sprite Shadow(int width = 140) =>
        Drawn($"shadow {width}", width, width * 0.18f, s => s.Shadow(0, 0, width / 2f));

    private static Form Centred(float width, float height, float corner) =>
        Box(-width / 2, -height / 2, width, height, corner);

    private static void DrawBasketFront(Sketch s)
    {
        var body = Curve("M-118 4Q0 40 118 4L100 84Q96 105 70 105H-70Q-96 105-100 84Z");
        s.Bold(body, Wicker, 9);
        using (s.Within(body))
            s.Line(
                "M-120 38Q0 66 120 38M-120 68Q0 92 120 68M-80 10L-68 108M-40 10L-34 108M0 10V108M40 10L34 108M80 10L68 108",
                Wicker.Dark(0.25f),
                3.5f
            );
        s.Bold(Tube("M-118 3Q0 42 118 3", 17), Wicker.Light(0.25f), 4);
    }
}
