/*
 * Draws the sprites for the board, its tray and the pieces of path. The fixed pictures are static
 * fields, while Piece and FacingRight build a sprite from what they are given. The field, the
 * turf, the frame and the pieces all take their size from Side and so keep fitting each other; the
 * tray has numbers of its own.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game428;

/// <summary>The field, seen from above, and the pieces of path that are laid on it.</summary>
internal static class PathArt
{
    /// <summary>The side of a cell, in units.</summary>
    public const float CellSize = 1.3f;

    private const int Side = 104;
    private const int Half = Side / 2;

    /// <summary>Earth, paving and water: the colour of each, of its edges, and of the marks along its middle.</summary>
    private static readonly (Ink Surface, Ink Edge, Ink Marks)[] Kinds =
    [
        (Paints.Sand, Paints.Bark, Paints.Timber),
        (0xD9DCEB, Paints.Steel, Paints.Stone),
        (Paints.Water, Paints.Sand, 0xD6F6FF),
    ];

    public static readonly Sprite Field = Drawn.Sprite(
        "field of squares",
        s =>
        {
            // This makes 624 by 416, centred on 0, so the first square starts at (-312, -208). The
            // timber box is 16 larger on each side and drawn before the squares, so a rim of it
            // shows around them.
            var (width, height) = (Side * PathPuzzle.Width, Side * PathPuzzle.Height);
            s.Bold(Box(220, 200, 26, 70, 4).Paired, Paints.Bark, 3);
            s.Bold(Box(-width / 2 - 16, -height / 2 - 16, width + 32, height + 32, 18), Paints.Timber, 6);
            for (var x = 0; x < PathPuzzle.Width; x++)
            for (var y = 0; y < PathPuzzle.Height; y++)
                s.Flat(
                    Box(x * Side - width / 2, y * Side - height / 2, Side, Side),
                    (x + y) % 2 == 0 ? 0x86D35C : 0x72C653
                );
        }
    );

    public static readonly Sprite Tray = Drawn.Sprite(
        "tray of path pieces",
        s => s.Bold(Box(-404, -70, 808, 140, 18), Paints.Timber, 6)
    );

    /// <summary>
    /// At 110 it reaches 3 beyond a cell on each side and covers the cell's edges too.
    /// </summary>
    public static readonly Sprite Turf = Drawn.Sprite(
        "square of turf",
        s => s.Bold(Box(-Half - 3, -Half - 3, Side + 6, Side + 6, 8), 0x86D35C, 0),
        Posture.Floats
    );

    public static readonly Sprite Loose = Composed.Drawn(
        "frame of a loose piece",
        Side,
        Side,
        s => s.Edge(Box(4 - Half, 4 - Half, Side - 8, Side - 8, 8), Paints.Tangerine, 6)
    );

    public static readonly Sprite Sunburst = Drawn.Sprite(
        "sunburst behind a goal",
        s =>
        {
            s.Flat(Star(0, 0, 64, 12, 0.7f), Paints.Lemon);
            s.Glow(0, 0, 46, Ink.White);
        }
    );

    /// <param name="kind">0 for earth, 1 for paving and 2 for water.</param>
    public static Sprite Piece(GridObjData sides, int kind) =>
        Composed.Drawn(
            $"path {kind} {string.Join(' ', Cell.Directions.Where(sides.IsOpen).Select(side => $"{side.X},{side.Y}"))}",
            Side,
            Side,
            s =>
            {
                var (surface, edge, marks) = Kinds[kind];
                // Cells count Y upwards and drawings downwards, hence the minus. At least two
                // sides must be open, since ends[1] is read; further ones play no part in the
                // line.
                Vector2[] ends =
                [
                    .. Cell.Directions.Where(sides.IsOpen).Select(side => new Vector2(side.X, -side.Y) * Half),
                ];
                // The control point is the middle of the cell, so opposite sides give a straight
                // line and neighbouring sides a bend. Invariant keeps the user's culture out of
                // the path text.
                var line = FormattableString.Invariant($"M{ends[0].X} {ends[0].Y}Q0 0 {ends[1].X} {ends[1].Y}");
                using var square = s.Within(Box(-Half, -Half, Side, Side));
                s.Line(line, edge, 58);
                s.Line(line, surface, 46);
                foreach (var along in (float[])[0.17f, 0.5f, 0.83f])
                {
                    // A point on that same curve, whose middle term drops out because the control
                    // point is 0. For ends (52, 0) and (0, -52) the mark at 0.5 lies at (13, -13).
                    var spot = ends[0] * (1 - along) * (1 - along) + ends[1] * along * along;
                    s.Flat(Oval(spot.X, spot.Y, 9, 6), marks);
                }
            }
        );

    public static Sprite FacingRight(Thing animal) =>
        Composed.Painted(
            $"{animal} facing right",
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                // Mirrors about 0, where the picture is centred, so it stays within its frame.
                canvas.Scale(-1, 1);
                canvas.DrawFitted(animal, Composed.Around(0, 0, Thing.Size, Thing.Size));
            }
        );
}
