/*
 * Draws the pictures of the bee game from shapes laid over one another, so the order of the calls
 * decides what covers what. Queen and Worker share the Abdomen and Head helpers, placed and scaled
 * through Put, which keeps the two kinds of bee alike. Fixed pictures are built once as fields,
 * while Worker and Blossom are methods because they depend on what is carried, or on height and
 * colour.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Bees;

/// <summary>The bees, their queen, their flowers and their hive.</summary>
internal static class BeeArt
{
    private static readonly Ink Fur = 0xFFC933;
    private static readonly Ink Stripe = 0x54382E;
    private static readonly Ink Wax = 0xF7A928;

    /// <summary>Its pivot is between the shoulders.</summary>
    public static readonly Sprite Wings = Drawn.Sprite(
        "Wings",
        s =>
        {
            var wings = (Oval(50, -20, 40, 21).Turned(-28) + Oval(50, 18, 29, 15).Turned(14)).Paired;
            s.Edge(wings, Cobalt, 5);
            s.Solid(wings, 0xEAF8FF, 4);
        }
    );

    public static readonly Sprite Queen = Drawn.Sprite(
        "Queen",
        s =>
        {
            s.Put(Abdomen, 0, -12, 0.85f);
            s.Line("M-30 2Q-50 8-52-8M30 2Q50 8 52-8", Stripe, 7);
            s.Bold(Puffs(-24, -6, 12, -9, 0, 12, 9, 0, 12, 24, -6, 12), Linen, 3);
            s.Put(Head, 0, -34, 1.1f);
            // The crown goes on last. The head's top is at -34 - 1.1 * 29, about -66, so the
            // crown's foot at -64 overlaps it and leaves no gap.
            s.Bold(Polygon(-19, -64, -25, -90, -11, -79, 0, -95, 11, -79, 25, -90, 19, -64).Rounded(2), Lilac, 3);
            s.Flat(Disc(0, -73, 4.5f), Lemon);
        }
    );

    /// <summary>The queen's speech bubble, with its tail to the right.</summary>
    public static readonly Sprite Bubble = Drawn.Sprite(
        "Bubble",
        s => s.Bold(Box(-66, -62, 132, 124, 34) + Polygon(60, -18, 96, -8, 60, 16).Rounded(2), Ink.White, 4)
    );

    /// <summary>It hangs from a bough that reaches in from above. Its pivot is its middle.</summary>
    public static readonly Sprite Hive = Drawn.Sprite(
        "Hive",
        s =>
        {
            s.Solid(Tube("M-330-112Q-160-62 0-72T190-88", 20), Bark, 4);
            s.Solid(Puffs(-400, -110, 62, -320, -100, 58, -240, -112, 52, -170, -122, 44), Leaves, 9);
            foreach (var (x, degrees) in new[] { (-140, 200), (-96, 150), (90, 170), (140, 130), (186, 80) })
                s.Solid(Leaf(x, -78, 48, degrees), Leaves, 4);
            // The stalk runs from the bough down to -50, inside the top ring, which begins at -58
            // and is drawn later to hide the end.
            s.Line("M0-72V-50", Bark.Dark(), 9);
            // Drawn from the outer rings inwards, so that the widest, in the middle, lies over its
            // neighbours. The rings are 28 high but at most 23 apart, so they overlap.
            foreach (var (y, half) in new[] { (40, 46), (-44, 30), (20, 62), (-26, 50), (-3, 64) })
                s.Bold(Box(-half, y - 14, 2 * half, 28, 14), Wax, 5);
            s.Flat(Arch(0, 36, 38, 44), Stripe);
        }
    );

    /// <summary>A bee that holds up a cell of honeycomb with a picture in it. Its pivot is the cell's middle.</summary>
    public static Sprite Worker(Sprite carried) =>
        Composed.Painted(
            $"bee with {carried.Name}",
            130,
            230,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Put(Abdomen, 0, 8);
                s.Put(Head, 0, -64);
                // Three points with a waist of 1 put the inner corners as far out as the tips,
                // which makes a hexagon. The paler one on top is 7 smaller in radius and leaves a
                // rim of wax.
                s.Bold(Star(0, 0, 53, points: 3, waist: 1).Turned(30).Rounded(6), Wax, 4);
                s.Flat(Star(0, 0, 46, points: 3, waist: 1).Turned(30).Rounded(4), Linen);
                canvas.DrawFitted(carried, Composed.Around(0, 0, 80, 98));
            }
        );

    /// <summary>An open flower to land on. Its pivot is its heart, which is that many units above its foot.</summary>
    public static Sprite Blossom(float height, Ink petals) =>
        Drawn.Sprite(
            "Blossom",
            s =>
            {
                var foot = height * Screen.PixelsPerUnit;
                s.Shadow(0, foot, 46);
                // The invariant format keeps a decimal point in the path: a culture that writes
                // 62,5 would turn one coordinate into two.
                s.Solid(Tube(FormattableString.Invariant($"M0 0Q-12 {foot / 2} 0 {foot}"), 11), Evergreen, 2);
                s.Solid(Leaf(0, foot, 58, 62) + Leaf(0, foot, 52, -64), Leaves.Dark(0.08f), 4);
                // Nine petals, 40 degrees apart, listed from the far side (y about -20) to the
                // near one (y 21), so that nearer petals cover those behind.
                foreach (var degrees in new[] { 250, 290, 210, 330, 170, 10, 130, 50, 90 })
                {
                    var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
                    s.Bold(Oval(46 * cos, 21 * sin, 23, 15), petals, 3);
                }
                // Lemon petals get a dark heart, as a lemon one would not show against them.
                s.Solid(Oval(0, 0, 33, 16), petals == Lemon ? Bark : Lemon, 4);
            }
        );

    private static void Abdomen(Sketch s)
    {
        var body = Oval(0, 36, 42, 46);
        // The sting goes first so that the body, which reaches down to 82, hides its base and
        // leaves 13 showing.
        s.Flat(Polygon(-8, 76, 8, 76, 0, 95), Stripe);
        s.Bold(body, Fur, 6);
        // The stripes are drawn wider than the body, 50 against 42 to each side, and cut to its
        // outline by the intersection.
        s.Flat(body & Tube("M-50 18Q0 36 50 18M-50 50Q0 70 50 50", 13), Stripe);
    }

    private static void Head(Sketch s)
    {
        // Feelers start at -24, inside the head, whose top at -29 then covers their roots.
        s.Line("M-10-24Q-14-40-26-42M10-24Q14-40 26-42", Stripe, 4);
        s.Flat(Disc(27, -42, 5.5f).Paired, Stripe);
        s.Bold(Oval(0, 0, 34, 29), Fur, 5);
        s.Flat(Oval(13, -6, 5, 6.5f).Paired, Ink.Dusk);
        // Not mirrored like the eyes: both glints sit 1.5 to the left of their eye's middle, as if
        // lit from one side.
        s.Flat(Disc(-14.5f, -8.5f, 2) + Disc(11.5f, -8.5f, 2), Ink.White);
        s.Flat(Oval(23, 5, 6, 4).Paired, Rose.Alpha(0.8f));
        s.Line("M-8 5Q0 14 8 5", Ink.Dusk, 3);
    }
}
