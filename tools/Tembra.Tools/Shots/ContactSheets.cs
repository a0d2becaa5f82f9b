using SkiaSharp;

namespace Tembra.Tools.Shots;

/// <summary>Lays pictures out in labelled grids, saving a sheet whenever one is full. The first picture sets the cell size.</summary>
public sealed class ContactSheets(string pathPrefix) : IDisposable
{
    private const int MaxSheetSide = 2000;
    private const int MinCellWidth = 150;
    private const int MaxCellWidth = 640;
    private const int Gap = 12;
    private const int LabelHeight = 24;
    private static readonly SKColor Paper = new(0xDD, 0xE3, 0xEA);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly SKFont font = new(SKTypeface.Default, 16);
    private readonly SKPaint ink = new() { Color = SKColors.Black, IsAntialias = true };
    private SKSurface? sheet;
    private SKSizeI cell;
    private int filled;
    private int saved;

    private int Columns => Math.Max(1, (MaxSheetSide - Gap) / (cell.Width + Gap));
    private int RowHeight => cell.Height + LabelHeight + Gap;
    private int Rows => Math.Max(1, (MaxSheetSide - Gap) / RowHeight);

    public void Add(string label, SKImage image)
    {
        if (cell.IsEmpty)
        {
            var width = Math.Min(image.Width, MaxCellWidth);
            cell = new(Math.Max(width, MinCellWidth), Math.Min(image.Height * width / image.Width, MaxCellWidth));
        }
        if (sheet is null)
        {
            sheet = SKSurface.Create(new SKImageInfo(MaxSheetSide, MaxSheetSide));
            sheet.Canvas.Clear(Paper);
        }

        var corner = new SKPoint(Gap + filled % Columns * (cell.Width + Gap), Gap + filled / Columns * RowHeight);
        var box = SKRect.Create(corner, cell);
        sheet.Canvas.DrawImage(image, box.AspectFit(new SKSize(image.Width, image.Height)), Smooth);
        sheet.Canvas.DrawText(label, box.MidX, box.Bottom + font.Size + 2, SKTextAlign.Center, font, ink);
        if (++filled == Columns * Rows)
            Save();
    }

    public void Dispose()
    {
        Save();
        font.Dispose();
        ink.Dispose();
    }

    private void Save()
    {
        if (sheet is null)
            return;
        var used = new SKSizeI(
            Gap + Math.Min(filled, Columns) * (cell.Width + Gap),
            Gap + (filled + Columns - 1) / Columns * RowHeight
        );
        var path = $"{pathPrefix}-{++saved}.png";
        using (var image = sheet.Snapshot(SKRectI.Create(used)))
            Png.Save(image, path);
        Console.WriteLine(path);
        sheet.Dispose();
        (sheet, filled) = (null, 0);
    }
}
