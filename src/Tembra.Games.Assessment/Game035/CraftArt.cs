/*
 * Draws the sprites for a bookmaking table in code, layer by layer, with later shapes covering
 * earlier ones. Fixed pieces are static fields, while string, dotted line and cord are made by
 * methods that take a length in world units and turn it into sketch units through Half. Table and
 * Drawer share Top for their boards, and the woollen pieces share one ink.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game035;

/// <summary>The craft table and all that lies on it, seen from above.</summary>
internal static class CraftArt
{
    private const float StringWidth = 18;
    private static readonly Ink Wool = new(Palette.Red);

    public static readonly Sprite Table = Drawn.Sprite(
        "craft table",
        s =>
        {
            // The legs start at 130 and the board, drawn after them, reaches down to -262 + 412 =
            // 150, so their upper ends are hidden.
            s.Bold(Box(340, 130, 34, 206, 8).Paired, Paints.Bark, 4);
            s.Top(-262, 412);
        }
    );

    /// <summary>Pulled out below the table where there is string to lay on it.</summary>
    public static readonly Sprite Drawer = Drawn.Sprite("craft drawer", s => s.Top(-82, 164));

    public static readonly Sprite Book = Drawn.Sprite(
        "pages",
        s =>
        {
            // The white sheet lies 8 to the right and 8 below the cream one, so a strip of it
            // shows as the page beneath.
            s.Bold(Box(-176, -164, 368, 344, 8), Ink.White, 2);
            s.Bold(Box(-184, -172, 368, 344, 8), 0xFFF3D0, 3);
            s.Line("M-112-164V164", Paints.Rose, 4);
            // Gives seven rules, from -126 to 126, because the next step, 168, is past the limit.
            for (var y = -126; y < 160; y += 42)
                s.Line($"M-104 {y}H172", Paints.Cobalt.Light(0.82f), 3);
        }
    );

    /// <summary>Its pivot is where it punches.</summary>
    public static readonly Sprite HolePunch = Drawn.Sprite(
        "hole punch",
        s =>
        {
            s.Bold(Tube("M-4 22H56L110-20", 22) + Tube("M-4-26H56L110 20", 22), Paints.Stone, 4);
            s.Bold(Box(-12, -22, 16, 26, 4), Paints.Steel, 2);
            s.Bold(Tube("M104-18Q140-50 190-48", 28) + Tube("M104 18Q140 50 190 48", 28), Paints.Cobalt, 5);
            // The rivet comes last, to cover the place where the two arms cross.
            s.Bold(Disc(82, 0, 10), Paints.Steel, 2);
        }
    );

    public static readonly Sprite Spot = Drawn.Sprite("spot", s => s.Flat(Disc(0, 0, 38), Paints.Lemon));
    public static readonly Sprite Hole = Drawn.Sprite("hole", s => s.Flat(Disc(0, 0, 13), Paints.Steel));

    public static readonly Sprite DottedCircle = Drawn.Sprite(
        "dotted circle",
        s =>
        {
            // Twelve dots, from 0 to 330 degrees: each is drawn 26 from the pivot and then turned
            // about it.
            for (var degrees = 0; degrees < 360; degrees += 30)
                s.Put(dot => dot.Flat(Disc(0, 26, 4), Ink.Dusk), 0, 0, 1, degrees);
        }
    );

    public static readonly Sprite DottedTriangle = Drawn.Sprite(
        "dotted triangle",
        s =>
        {
            s.Flat(Polygon(0, -32, 28, 16, -28, 16).Rounded(12), Paints.Lemon);
            // The remainder places a dot along a side and the quotient picks the side. Dot 6 has
            // remainder 2, so x is 0, and quotient 1, so it is turned by 120 degrees. A side stops
            // at 14, since the corner at 28 is the first dot of another side.
            for (var dot = 0; dot < 12; dot++)
                s.Put(side => side.Flat(Disc(-28 + 14 * (dot % 4), 16, 4), Ink.Dusk), 0, 0, 1, 120 * (dot / 4));
        }
    );

    public static readonly Sprite CutMark = Drawn.Sprite(
        "cut mark",
        s =>
        {
            s.Flat(Box(-20, -48, 40, 96, 20), Paints.Lemon.Alpha(0.85f));
            for (var y = -32; y <= 32; y += 16)
                s.Flat(Disc(0, y, 4.5f), Ink.Dusk);
        }
    );

    public static readonly Sprite Ball = Drawn.Sprite(
        "ball of string",
        s =>
        {
            s.Bold(Disc(0, 0, 50), Wool, 0);
            // The strands run out to 50 but are clipped at 47, which leaves a plain rim of 3
            // around the ball.
            using (s.Within(Disc(0, 0, 47)))
                s.Line(
                    "M-50-20Q0-40 50-20M-50 0Q0-20 50 0M-20 50Q-34 20-24-8M0 50Q-14 20-4-8M22 50Q8 20 18-8",
                    Wool.Light(0.45f),
                    4
                );
        }
    );

    public static readonly Sprite Arrow = Drawn.Sprite("pink arrow", s => s.Arrow(0, 0, 0.85f, Paints.Rose));

    /// <summary>The right loop of a bow, with its tail. Its pivot is the knot.</summary>
    public static readonly Sprite Loop = Drawn.Sprite(
        "loop",
        s => s.Bold(Tube("M0 0C50-52 66 8 0 0Q18 14 22 36", 8), Wool, 0)
    );
    public static readonly Sprite Knot = Drawn.Sprite("knot", s => s.Bold(Disc(0, 0, 10), Wool, 2));
    public static readonly Sprite Peg = Drawn.Sprite("peg", s => s.Bold(Disc(0, 0, 13), Paints.Timber, 3));

    public static Sprite String(float length) =>
        Drawn.Sprite(
            $"string {length:0.0}",
            s =>
            {
                var yarn = Box(-Half(length), -StringWidth / 2, 2 * Half(length), StringWidth, 5);
                s.Bold(yarn, Wool, 0);
                // Clips until the lambda ends. The slanted strokes reach from 10 to -10, beyond
                // the string's half width of 9, and the last may pass its end.
                using var _ = s.Within(yarn);
                for (var x = -Half(length); x < Half(length); x += 16)
                    s.Line($"M{x:0} 10L{x + 12:0}-10", Wool.Light(0.45f), 4);
            }
        );

    public static Sprite DottedLine(float length) =>
        Drawn.Sprite(
            $"dotted line {length:0.0}",
            s =>
            {
                s.Flat(Box(-Half(length), -12, 2 * Half(length), 24, 12), Paints.Lemon);
                for (var x = 8 - Half(length); x < Half(length); x += 16)
                    s.Flat(Disc(x, 0, 4), Ink.Dusk);
            }
        );

    /// <summary>Holds its pivot that many units below a peg.</summary>
    public static Sprite Cord(float length) =>
        Drawn.Sprite("cord", s => s.Line($"M0 0V{(int)(-2 * Half(length))}", Paints.Steel, 4));

    public static Sprite Circle(Hue hue) =>
        Drawn.Sprite($"{hue} ring", s => s.Edge(Disc(0, 0, 47), new Ink(hue.Color), 10));

    /// <summary>
    /// The pale inlay leaves 16 of the board free at the sides, 14 at the top and 22 at the bottom,
    /// so height must be well over 36.
    /// </summary>
    private static void Top(this Sketch s, float top, float height)
    {
        s.Bold(Box(-420, top, 840, height, 26), Paints.Timber, 12);
        s.Flat(Box(-404, top + 14, 808, height - 36, 16), 0xCFEFE3);
    }

    /// <summary>
    /// Half the length in sketch units. Shapes are centred on the pivot by starting at minus this
    /// value and spanning twice it.
    /// </summary>
    private static float Half(float length) => length * Screen.PixelsPerUnit / 2;
}
