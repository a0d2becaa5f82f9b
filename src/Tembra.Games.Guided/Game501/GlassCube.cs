/*
 * Draws a see-through cube as six flat outlines over eight shared corners, with the chosen faces
 * in yellow. Lit turns the corner indices of each outline into a polygon and then paints in
 * layers, so that the edges stay visible over the colors. Its arguments are positions in Outlines,
 * from 0 to 5.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game501;

/// <summary>A cube that can be seen through, so that each of its faces can be lit and counted.</summary>
internal static class GlassCube
{
    public const int Faces = 6;
    private const float Side = 190;
    private const float Depth = 70;

    /// <summary>
    /// Indices 0 to 3 are the front square and 4 to 7 the back one, shifted 70 right and 70 up. The
    /// offsets center the whole: x and y both run from -130 to 130, which leaves room for the
    /// outline on a 280 canvas.
    /// </summary>
    private static readonly Vector2[] Corners =
    [
        .. from depth in (float[])[0, Depth]
        from corner in (Vector2[])[new(0, 0), new(Side, 0), new(Side, Side), new(0, Side)]
        select corner + new Vector2(depth - (Side + Depth) / 2, (Depth - Side) / 2 - depth),
    ];

    /// <summary>Front, right, back, left, top and bottom, each by its corners.</summary>
    private static readonly int[][] Outlines =
    [
        [0, 1, 2, 3],
        [1, 5, 6, 2],
        [4, 5, 6, 7],
        [0, 4, 7, 3],
        [0, 1, 5, 4],
        [3, 2, 6, 7],
    ];

    public static Sprite Lit(params int[] lit) =>
        Composed.Drawn(
            $"glass cube {string.Join(' ', lit)}",
            280,
            280,
            s =>
            {
                Form[] faces =
                [
                    .. Outlines.Select(outline =>
                        Polygon([.. outline.SelectMany(i => (float[])[Corners[i].X, Corners[i].Y])])
                    ),
                ];
                foreach (var pane in faces)
                    s.Flat(pane, new Ink(0xBFE6FF).Alpha(0.55f));
                // A single lit face is opaque. Several are at 0.45, since front and back overlap
                // and would hide each other.
                foreach (var face in lit)
                    s.Flat(faces[face], new Ink(Palette.Yellow).Alpha(lit.Length == 1 ? 1 : 0.45f));
                foreach (var pane in faces)
                    s.Edge(pane, new Ink(Palette.Blue), 6);
            }
        );
}
