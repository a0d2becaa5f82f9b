/*
 * Packs labelled images into fixed grids and writes numbered PNG files. Add draws into the current
 * sheet, creating it when needed, and Save writes it out and resets the count. The cell size
 * outlives each sheet, so later sheets keep the same grid. Dispose must be called at the end, or a
 * partly filled sheet is lost.
 */
using SkiaSharp;
using Tembra.Art.Type;

namespace Tembra.Tools.Shots;

/// <summary>
/// Lays pictures out in labelled grids, saving a sheet whenever one is full. The first picture sets the cell size.
/// </summary>
public sealed class ContactSheets(string pathPrefix) : IDisposable
{
    private const int MaxSheetSide = 2000;
    private const int MinCellWidth = 150;
    private const int MaxCellWidth = 640;
    private const int Gap = 12;
    private const int LabelHeight = 24;
    private const int LabelSize = 17;
    private static readonly SKColor Paper = new(0xDD, 0xE3, 0xEA);
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private SKSurface? sheet;
    private SKSizeI cell;
    private int filled;
    private int saved;

    /// <summary>
    /// A cell 640 wide gives 1988 / 652 = 3 columns.
    /// </summary>
    private int Columns => Math.Max(1, (MaxSheetSide - Gap) / (cell.Width + Gap));
    private int RowHeight => cell.Height + LabelHeight + Gap;
    private int Rows => Math.Max(1, (MaxSheetSide - Gap) / RowHeight);

    public void Add(string label, SKImage image)
    {
        if (cell.IsEmpty)
        {
            var width = Math.Min(image.Width, MaxCellWidth);
            // Multiplying before dividing keeps the proportions in whole numbers: 1280 by 800
            // becomes 640 by 400.
            cell = new(Math.Max(width, MinCellWidth), Math.Min(image.Height * width / image.Width, MaxCellWidth));
        }
        if (sheet is null)
        {
            sheet = SKSurface.Create(new SKImageInfo(MaxSheetSide, MaxSheetSide));
            sheet.Canvas.Clear(Paper);
        }

        // With cells of 640 by 400 and five filled, the next goes to column 2, row 1, at (1316,
        // 448).
        var corner = new SKPoint(Gap + filled % Columns * (cell.Width + Gap), Gap + filled / Columns * RowHeight);
        var box = SKRect.Create(corner, cell);
        sheet.Canvas.DrawImage(image, box.AspectFit(new SKSize(image.Width, image.Height)), Smooth);
        Fonts.Learning.DrawCentered(
            sheet.Canvas,
            label,
            box.MidX,
            box.Bottom + LabelHeight / 2,
            LabelSize,
            Color.Black,
            cell.Width
        );
        if (++filled == Columns * Rows)
            Save();
    }

    public void Dispose() => Save();

    private void Save()
    {
        if (sheet is null)
            return;
        // Crops to the used part; the row count rounds up, so four pictures in three columns need
        // two rows.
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
