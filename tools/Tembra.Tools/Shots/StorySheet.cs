using SkiaSharp;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Tools.Shots;

/// <summary>A page of up to twelve pictures, each with its words beneath it.</summary>
internal static class StorySheet
{
    public const int MostPictures = 12;

    private const int Columns = 4;
    private const int Gap = 10;
    private const int PictureWidth = 480;
    private const int PictureHeight = 300;
    private const int WordsHeight = 46;
    private static readonly SKSizeI Cell = new(PictureWidth + Gap, PictureHeight + WordsHeight + Gap);
    private static readonly SKColor Paper = new(0xDD, 0xE3, 0xEA);
    private static readonly TextStyle Writing = new(Fonts.Learning, 17, Color.Black) { LineHeight = 1.2f };

    public static SKImage Draw(IReadOnlyList<SpokenMoment> moments) =>
        Draw(
            moments.Count,
            (canvas, index) =>
            {
                canvas.Save();
                canvas.ClipRect(SKRect.Create(PictureWidth, PictureHeight));
                canvas.Scale((float)PictureWidth / Screen.Width);
                canvas.DrawPicture(moments[index].Stage);
                canvas.Restore();
                using var words = new TextLayout(
                    $"{index + 1}. {moments[index].Words}",
                    Writing,
                    PictureWidth,
                    maxLines: 2
                );
                words.Draw(canvas, 0, PictureHeight + 3, Writing.Color);
            }
        );

    /// <summary>The pictures and words that two sheets do not share, the old ones above the new.</summary>
    /// <returns>Null if they look the same.</returns>
    public static SKImage? DrawChanges(SKImage before, SKImage after)
    {
        var changed = Enumerable
            .Range(0, MostPictures)
            .Where(index => !PixelsAt(before, index).SequenceEqual(PixelsAt(after, index)))
            .ToList();
        if (changed.Count == 0)
            return null;
        // A row of old ones, and below it the row of new ones.
        List<(SKImage Sheet, int Picture)> cells =
        [
            .. changed
                .Chunk(Columns)
                .SelectMany(row => ((SKImage[])[before, after]).SelectMany(sheet => Row(sheet, row))),
        ];
        return Draw(
            cells.Count,
            (canvas, index) =>
            {
                if (cells[index] is (var sheet, >= 0 and var picture))
                    canvas.DrawImage(sheet, PlaceOf(picture), SKRect.Create(Cell), SKSamplingOptions.Default);
            }
        );

        static IEnumerable<(SKImage, int)> Row(SKImage sheet, int[] pictures) =>
            pictures.Concat(Enumerable.Repeat(-1, Columns)).Take(Columns).Select(picture => (sheet, picture));
    }

    private static SKImage Draw(int count, Action<SKCanvas, int> drawCell)
    {
        var rows = Math.Max(1, (count + Columns - 1) / Columns);
        using var sheet = SKSurface.Create(new SKImageInfo(Columns * Cell.Width + Gap, rows * Cell.Height + Gap));
        sheet.Canvas.Clear(Paper);
        for (var index = 0; index < count; index++)
        {
            sheet.Canvas.Save();
            var place = PlaceOf(index);
            sheet.Canvas.Translate(place.Left, place.Top);
            drawCell(sheet.Canvas, index);
            sheet.Canvas.Restore();
        }
        return sheet.Snapshot();
    }

    private static SKRectI PlaceOf(int index) =>
        SKRectI.Create(new SKPointI(Gap + index % Columns * Cell.Width, Gap + index / Columns * Cell.Height), Cell);

    private static byte[] PixelsAt(SKImage sheet, int index)
    {
        var place = PlaceOf(index);
        if (!SKRectI.Create(sheet.Width, sheet.Height).Contains(place))
            return [];
        using var part = sheet.Subset(place);
        using var pixels = new SKBitmap(part.Width, part.Height);
        part.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        return pixels.Bytes;
    }
}
