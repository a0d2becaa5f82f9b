/*
 * Draws the scenery of a whale game and its kites as vector sprites. The cove, wake and spout are
 * fixed pictures, while Kite composes one from a quantity: Squares or Wedges yields the pieces,
 * and Kite adds the tail and colours them. Drawing coordinates grow downwards, so a negative y is
 * up.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game214;

/// <summary>A cove, its whales, and the kites that fly over it.</summary>
internal static class CoveArt
{
    /// <summary>
    /// Stands above the sprites that use it, because static fields are set in the order of their
    /// text and a drawing made at once would otherwise read it unset.
    /// </summary>
    private static readonly Ink Water = 0x4ECBEC;

    public static readonly Sprite Cove = Drawn.Sprite(
        "whale cove",
        s =>
        {
            // It opens into the sea between the banks, and has the colour that the sea has there.
            var bay = Curve("M0-176H390Q440-130 438-20Q430 112 250 112H0Z").Paired;
            var sea = Box(-600, -240, 1200, 107) - Terrain.Bank.Moved(-640, -608).Paired;
            s.Flat(bay.Rounded(14) - sea, 0xF6E3B0);
            // The cut for the sea lies 5 units higher here than for the sand, so the water reaches
            // over the sand's upper edge and no strip of sand parts bay and sea.
            s.Flat(bay - sea.Moved(0, -5), Water);
            s.Line("M-380-60h60M-60-96h80M250-70h70M-200 84h70M90 92h60", Water.Light(0.4f), 5);
        }
    );

    public static readonly Sprite Wake = Drawn.Sprite(
        "wake of a whale",
        s =>
        {
            // One path serves twice: closed down to 36 and back to x -118 it is the water, and
            // left open it is the white crest. Its eight waves add up to 236, so it ends at x 118,
            // even on both sides.
            const string Ripples = "M-118 0q15-16 30 0t30 0t30 0t28 0t28 0t30 0t30 0t30 0";
            s.Flat(Curve(Ripples + "V36H-118Z"), Water);
            s.Line(Ripples, Ink.White.Alpha(0.9f), 5);
        }
    );

    public static readonly Sprite Spout = Drawn.Sprite(
        "spout of a whale",
        s =>
        {
            Ink water = 0xBDEBFF;
            s.Bold(Tube("M0 0V-70Q4-112 46-100", 18).Paired, water, 2);
            s.Bold((Disc(70, -78, 10) + Disc(84, -48, 8) + Disc(24, -134, 9)).Paired, water, 2);
        }
    );

    /// <summary>From the middle of a square to its corners.</summary>
    private const float Reach = 55;
    /// <summary>
    /// From the middle of a wedge kite to its outer corners.
    /// </summary>
    private const float Spoke = 140;

    /// <summary>
    /// Three rows of three places, for kites of five squares and more. The first place is the kite's tip.
    /// </summary>
    private static readonly string[] Quilts = [".####.#..", "#####.#..", "##.###.##", "########.", "#########"];

    public static Sprite Kite(Quantity tiles) =>
        Drawn.Sprite(
            $"kite of {tiles.Count} {tiles.Thing}s",
            s =>
            {
                Form[] pieces = [.. tiles.Thing.English.Name == "square" ? Squares(tiles.Count) : Wedges(tiles.Count)];
                // The tail starts 10 units inside the lowest piece and is drawn before the pieces,
                // so they cover its beginning. Nine squares reach down to 165, so it starts at
                // 155.
                var end = pieces.Max(piece => piece.Bounds.Bottom) - 10;
                // Formatted invariantly, because a decimal comma from the user's culture would
                // spoil the path.
                s.Line(FormattableString.Invariant($"M0 {end}q-90 90-190 30t-170 20"), new Ink(Palette.Red), 7);
                foreach (var (index, piece) in pieces.Index())
                {
                    var cloth = new Ink(Hue.At(index).Color);
                    s.Flat(piece, index < Hue.Bright.Count ? cloth : cloth.Light(0.5f));
                    s.Edge(piece, Ink.White, 6);
                }
            }
        );

    /// <summary>
    /// Works for 5 to 9 squares; for any other count no quilt matches and Single throws. The grid
    /// is turned by 45 degrees: place 0 lies at (0, -110), place 4 in the middle, place 8 at (0,
    /// 110), and neighbours share an edge.
    /// </summary>
    private static IEnumerable<Form> Squares(int count) =>
        from place in Quilts.Single(quilt => quilt.Count('#') == count).Index()
        where place.Item == '#'
        let x = Reach * (place.Index % 3 - place.Index / 3)
        let y = Reach * (place.Index % 3 + place.Index / 3 - 2)
        select Polygon(x, y - Reach, x + Reach, y, x, y + Reach, x - Reach, y);

    /// <summary>
    /// Goes clockwise from the top: of 4 wedges the first spans from (0, -140) to (140, 0). It
    /// takes at least 3, since with fewer the corners lie on one line and enclose nothing.
    /// </summary>
    private static IEnumerable<Form> Wedges(int count) =>
        from index in Enumerable.Range(0, count)
        let start = float.SinCosPi(2f * index / count)
        let end = float.SinCosPi(2f * (index + 1) / count)
        select Polygon(0, 0, Spoke * start.SinPi, -Spoke * start.CosPi, Spoke * end.SinPi, -Spoke * end.CosPi);
}
