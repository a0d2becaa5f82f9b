/*
 * Draws the sprite stretched onto a small square grid and joins each row's outermost solid cells
 * into one polygon, so gaps within a row are bridged. Without solid cells the result is empty.
 */
using SkiaSharp;

namespace Tembra.Engine.Drawing;

/// <summary>Finds a sprite's silhouette: down its left edge row by row, and back up its right.</summary>
internal static class SpriteOutline
{
    private const int Cells = 32;
    private const byte Solid = 64;

    public static Vector2[] Trace(Sprite sprite)
    {
        using var image = sprite.ToImage(Cells, Cells);
        using var pixels = SKBitmap.FromImage(image);
        List<Vector2> left = [];
        List<Vector2> right = [];

        for (var row = 0; row < Cells; row++)
        {
            int[] solid = [.. Enumerable.Range(0, Cells).Where(column => pixels.GetPixel(column, row).Alpha >= Solid)];
            if (solid.Length == 0)
                continue;
            left.Add(Point(solid[0], row + 0.5f));
            // Inserting in front orders this side bottom to top, so the joined sides form one
            // loop.
            right.Insert(0, Point(solid[^1] + 1, row + 0.5f));
        }
        return [.. left, .. right];

        // Rows run down but units up: row 0.5 lands at 31.5/32 of the height.
        Vector2 Point(float column, float row) =>
            sprite.Bounds.Min + sprite.Size * new Vector2(column, Cells - row) / Cells;
    }
}
