using Tembra.Art.Sketching;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A large shape that is made of one tile, laid again and again around its middle.</summary>
/// <param name="Corners">Of the first tile, in pixels from the middle of the whole, with y down.</param>
public sealed record Mosaic(Shape Whole, Shape Tile, Hue Hue, int Count, params Vector2[] Corners)
{
    private const float Rim = 6;

    /// <summary>One tile, with the middle of its corners as its pivot.</summary>
    public Sprite Piece =>
        Drawn.Sprite(
            $"{Tile} tile of a {Whole}",
            s =>
            {
                var tile = Polygon(Corners.Select(corner => corner - Middle));
                s.Flat(tile, new Ink(Hue.Color));
                s.Edge(tile, new Ink(Hue.Color).Dark(0.5f), Rim);
            }
        );

    /// <summary>The empty whole, with a faint line round each tile's place.</summary>
    public Sprite Outline =>
        Drawn.Sprite(
            $"outline of a {Whole} of {Count} {Tile} tiles",
            s =>
            {
                Form[] places =
                [
                    .. Enumerable
                        .Range(0, Count)
                        .Select(place => Polygon(Corners.Select(corner => Turned(corner, -AngleOf(place))))),
                ];
                Array.ForEach(places, place => s.Edge(place, Ink.Dusk, 2 * Rim));
                Array.ForEach(places, place => s.Flat(place, Ink.White));
                Array.ForEach(places, place => s.Edge(place, Ink.Dusk.Light(0.7f), Rim / 2));
            }
        );

    /// <summary>The longer side of a tile, in units.</summary>
    public float TileSize => Math.Max(Piece.Size.X, Piece.Size.Y);

    private Vector2 Middle => Corners.Aggregate(Vector2.Add) / Corners.Length;

    /// <summary>The degrees by which the tile at a place is turned, against the clock.</summary>
    public float AngleOf(int place) => 360f * place / Count;

    /// <summary>Where a tile lies, in units from the middle of the whole.</summary>
    public Vector2 PlaceOf(int place) => Turned(Middle with { Y = -Middle.Y } / Screen.PixelsPerUnit, AngleOf(place));

    private static Vector2 Turned(Vector2 point, float degrees) =>
        Vector2.Transform(point, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));

    private static Form Polygon(IEnumerable<Vector2> corners) =>
        Forms.Polygon([.. corners.SelectMany(corner => (float[])[corner.X, corner.Y])]);
}
