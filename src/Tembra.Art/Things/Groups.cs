using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>Pictures of how many: groups of things, ten-frames, dice, tallies and towers of cubes.</summary>
public static class Groups
{
    private const int RowOfFive = 5;

    /// <summary>Which of a die's nine places, row by row, carry a dot for 0 to 9.</summary>
    private static readonly string[] DiceFaces =
    [
        "",
        "4",
        "26",
        "246",
        "0268",
        "02468",
        "023568",
        "0234568",
        "01235678",
        "012345678",
    ];

    /// <summary>
    /// So many of a thing in tidy rows, in a square. Groups that are compared should share <paramref name="roomFor"/>
    /// (the largest count), so that their things are equally big.
    /// </summary>
    public static Sprite Of(Sprite thing, int count, int roomFor = 0)
    {
        const float side = 200;
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        var widest = Math.Max(2, ColumnsFor(Math.Max(count, roomFor)));
        var height = roomFor > 0 ? side * RowsFor(Math.Max(count, roomFor), widest) / widest : side;
        return Painted(
            $"{count} of {thing.Name} in {widest} columns and {height:F0} high",
            side,
            height,
            canvas => DrawRows(canvas, thing, count, ColumnsFor(count), side / widest)
        );
    }

    /// <summary>So many of a thing in rows of five, or of <paramref name="perRow"/>.</summary>
    public static Sprite Rows(Sprite thing, int count, int perRow = RowOfFive)
    {
        const float cell = 80;
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        return Painted(
            $"{count} of {thing.Name} in rows of {perRow}",
            Math.Clamp(count, 1, perRow) * cell,
            Math.Max(1, RowsFor(count, perRow)) * cell,
            canvas => DrawRows(canvas, thing, count, perRow, cell, centred: false)
        );
    }

    /// <summary>
    /// Pictures side by side, each as big as it is, with their feet on one line: a pattern, or a sum in pictures.
    /// </summary>
    public static Sprite Line(params Sprite[] pictures)
    {
        const float gap = 12;
        var width = pictures.Sum(picture => picture.PixelSize.X + gap) - gap;
        var height = pictures.Max(picture => picture.PixelSize.Y);
        return Painted(
            $"line of {string.Join(", ", pictures.Select(picture => $"{picture.Name} {picture.PixelSize.Y:F0}"))}",
            width,
            height,
            canvas =>
            {
                var left = -width / 2;
                foreach (var picture in pictures)
                {
                    var size = picture.PixelSize;
                    var underFeet =
                        picture.Posture == Posture.Floats
                            ? 0
                            : size.Y - picture.AboveFeet.Height * Screen.PixelsPerUnit;
                    picture.Draw(canvas, SKRect.Create(left, height / 2 - size.Y + underFeet, size.X, size.Y));
                    left += size.X + gap;
                }
            }
        );
    }

    /// <summary>A ten-frame filled from its top left with dots or things; above ten, two frames.</summary>
    public static Sprite TenFrame(int count, Sprite? counter = null)
    {
        const float cell = 56;
        const float frameHeight = 2 * cell + 16;
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        counter ??= Dot(Hue.Red);
        var frames = Math.Max(1, RowsFor(count, 10));
        return Painted(
            $"ten-frame of {count} {counter.Name}",
            RowOfFive * cell + 12,
            frames * frameHeight,
            canvas =>
            {
                var s = new Sketch(canvas);
                for (var place = 0; place < frames * 10; place++)
                {
                    var x = (place % RowOfFive - 2) * cell;
                    var y = (place / 10 - (frames - 1) / 2f) * frameHeight + (place % 10 / RowOfFive - 0.5f) * cell;
                    var box = Box(x - cell / 2, y - cell / 2, cell, cell);
                    s.Flat(box, new Ink(Palette.Paper));
                    s.Edge(box, Ink.Dusk.Light(0.15f), 4);
                    if (place < count)
                        canvas.DrawFitted(counter, Around(x, y, cell - 11, cell - 11));
                }
            }
        );
    }

    /// <summary>The face of a die with up to nine dots.</summary>
    public static Sprite Dice(int dots)
    {
        const float apart = 35;
        var places = DiceFaces[dots];
        return Drawn(
            $"die showing {dots}",
            140,
            140,
            s =>
            {
                s.Bold(Box(-66, -66, 132, 132, 26), Ink.White, 6);
                foreach (var place in places.Select(digit => digit - '0'))
                    s.Flat(Disc((place % 3 - 1) * apart - 1, (place / 3 - 1) * apart - 2, 13), new Ink(Palette.Text));
            }
        );
    }

    public static Sprite Tally(int count)
    {
        const float bundle = 104;
        var width = Math.Max(1, RowsFor(count, RowOfFive)) * bundle;
        return Drawn(
            $"tally of {count}",
            width,
            100,
            s =>
            {
                for (var mark = 0; mark < count; mark++)
                {
                    var left = mark / RowOfFive * bundle - width / 2;
                    var stroke =
                        mark % RowOfFive == 4
                            ? Tube("M10 26L94-26", 8)
                            : Tube("M22-42V42", 8).Moved(mark % RowOfFive * 20, 0);
                    s.Flat(stroke.Moved(left, 0), new Ink(Palette.Text));
                }
            }
        );
    }

    /// <summary>
    /// Linking cubes stacked into a tower, or laid in a line to measure with. Those that are compared should share
    /// <paramref name="roomFor"/> (the largest count), so that they all start at one line.
    /// </summary>
    public static Sprite Cubes(int count, Hue hue, bool lying = false, int roomFor = 0)
    {
        const float cube = 44;
        var (length, breadth) = (Math.Max(count, roomFor) * cube + 14, cube + 6);
        return Drawn(
            $"{count} {hue} cubes {(lying ? "lying" : "standing")} in {length}",
            lying ? length : breadth,
            lying ? breadth : length,
            s =>
            {
                using var _ = s.At(0, 0, degrees: lying ? 90 : 0);
                var top = length / 2 - count * cube - 3;
                s.Bold(Box(-10, top - 8, 20, 12, 3), hue.Ink, 2);
                for (var index = 0; index < count; index++)
                {
                    s.Bold(Box(-cube / 2, top + index * cube, cube, cube - 1, 5), hue.Ink, 4);
                    s.Flat(Disc(-1, top + (index + 0.47f) * cube, 10), hue.Ink.Light(0.35f));
                }
            }
        );
    }

    /// <summary>A round counter.</summary>
    public static Sprite Dot(Hue hue) => Drawn($"{hue} dot", 64, 64, s => s.Bold(Disc(0, 0, 29), hue.Ink, 5));

    private static int ColumnsFor(int count) => (int)Math.Ceiling(Math.Sqrt(Math.Max(1, count)));

    private static int RowsFor(int count, int perRow) => (count + perRow - 1) / perRow;

    private static void DrawRows(SKCanvas canvas, Sprite thing, int count, int perRow, float cell, bool centred = true)
    {
        var rows = RowsFor(count, perRow);
        for (var index = 0; index < count; index++)
        {
            var (row, column) = Math.DivRem(index, perRow);
            var across = Math.Min(perRow, centred ? count - row * perRow : count);
            var (x, y) = (column - (across - 1) / 2f, row - (rows - 1) / 2f);
            canvas.DrawFitted(thing, Around(x * cell, y * cell, cell * 0.94f, cell * 0.94f));
        }
    }
}
