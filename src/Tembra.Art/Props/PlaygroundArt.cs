/*
 * Holds the pictures of a playground, some of them in a neglected and a cared-for state. The three
 * swings share one frame and differ in its paint and in a callback that draws the seats, which
 * Swings runs between the shadow and the frame. The order of calls is the order of layers, so
 * chains, rungs and net strings come before the bars that cover their ends. The y axis points
 * down, so what stands above the ground has a negative y.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What stands and lies on a playground. The pivot of each picture is on the ground.</summary>
public static class PlaygroundArt
{
    public static readonly Sprite OldSwings = Swings(
        "old swings",
        Paints.Stone,
        s =>
        {
            Seat(s, -50, Paints.Bark);
            // The chains hang where Seat would put them for x = 50, at 50 - 26 = 24 and 50 + 26 =
            // 76, but the second breaks off at -160. That is why Seat is not called for this side.
            s.Line("M24-216V-62M76-216V-160", Paints.Steel, 4);
            s.Bold(Box(4, -46, 66, 12, 5).Turned(58), Paints.Bark, 2);
        }
    );

    /// <summary>Whole again, but still without paint.</summary>
    public static readonly Sprite MendedSwings = Swings(
        "mended swings",
        Paints.Stone,
        s =>
        {
            Seat(s, -50, Paints.Bark);
            Seat(s, 50, Paints.Bark);
        }
    );

    public static readonly Sprite NewSwings = Swings(
        "new swings",
        Paints.Cherry,
        s =>
        {
            Seat(s, -50, Paints.Lemon);
            Seat(s, 50, Paints.Cobalt);
        }
    );

    /// <summary>Has some lawn around it, wherever it is.</summary>
    public static readonly Sprite Bed = Drawn.Sprite(
        "flower bed",
        s =>
        {
            s.Flat(Oval(0, 1, 108, 29), Grass);
            s.Solid(Oval(0, 0, 84, 22), Paints.Bark, 5);
        }
    );

    public static readonly Sprite Blooms = Drawn.Sprite(
        "flowers in bloom",
        s =>
        {
            // Takes Bright(0) to Bright(2) from left to right. WiltedFlowers uses the same
            // indexes, so a flower keeps its base colour in both pictures.
            for (var bloom = -1; bloom <= 1; bloom++)
                s.Flower(48 * bloom, 4, size: 1.7f, Paints.Bright(bloom + 1));
        }
    );

    /// <summary>
    /// Static fields are set in the order of the text, so this one must stay above the sprite whose
    /// drawing reads it.
    /// </summary>
    private static readonly Ink Parched = 0x9C8A45;

    /// <summary>Limp and hanging, for want of water.</summary>
    public static readonly Sprite WiltedFlowers = Drawn.Sprite(
        "wilted flowers",
        s =>
        {
            for (var bloom = -1; bloom <= 1; bloom++)
            {
                // Disposed at the end of each pass, so the offsets do not add up. The foot is 12
                // to the left because the stem bends over to x 32.
                using var _ = s.At(50 * bloom - 12, 4);
                s.Line("M0 0Q-8-78 12-82Q32-82 32-58", Parched, 7);
                s.Flat(Leaf(-2, -34, 30, 140) + Leaf(-2, -40, 28, -140), Parched);
                s.Solid(
                    Puffs(20, -50, 9, 44, -50, 9, 17, -38, 10, 47, -38, 10, 25, -28, 10, 39, -28, 10, 32, -42, 12),
                    Paints.Bright(bloom + 1).Mix(Paints.Bark, 0.3f),
                    3
                );
                // Covers the joint between the end of the stem at (32, -58) and the drooping head.
                s.Flat(Oval(32, -56, 9, 6), Parched);
            }
        }
    );

    public static readonly Sprite Litter = Drawn.Sprite(
        "litter",
        s =>
        {
            s.Shadow(-84, 0, 44);
            s.Bold(
                Polygon(-122, -16, -112, -46, -88, -60, -60, -48, -46, -24, -60, -2, -102, 0).Rounded(4),
                Ink.White,
                8
            );
            s.Line("M-106-40L-88-26L-68-42M-88-26L-94-6M-74-16L-58-24", Paints.Stone, 4);
            s.Shadow(2, 0, 42);
            // The tilt ends with this block, so the shadow and the peel that follow are placed
            // upright.
            using (s.At(2, -22, degrees: -12))
            {
                s.Bold(Box(-34, -19, 68, 38, 8), Paints.Cherry, 6);
                s.Flat(Box(-10, -19, 20, 38), Ink.White);
                s.Bold(Oval(34, 0, 8, 19), Paints.Stone, 0);
            }
            s.Shadow(90, 0, 46);
            s.Bold(Leaf(90, -42, 58, 122) + Leaf(90, -42, 58, -122) + Leaf(90, -44, 46, 180, 0.4f), Paints.Lemon, 6);
            s.Bold(Box(84, -62, 12, 24, 4), Paints.Lemon.Dark(0.15f), 2);
        }
    );

    public static readonly Sprite Slide = Drawn.Sprite(
        "playground slide",
        s =>
        {
            s.Shadow(0, 0, 124);
            s.Bold(Tube("M34 0V-96", 10), Paints.Stone, 2);
            // Gives five rungs, from -28 to -140; the next, at -168, fails the test. They run from
            // -104 to -58, just far enough to end under the posts that are drawn next.
            for (var rung = -28; rung > -150; rung -= 28)
                s.Line($"M-104 {rung}H-58", Paints.Steel, 7);
            s.Bold(Tube("M-108 0V-196Q-108-214-90-214M-54 0V-196Q-54-214-36-214", 10), Paints.Stone, 2);
            s.Bold(Tube("M-56-150Q-18-152 8-112L56-42Q76-12 118-12", 28), Paints.Cobalt, 6);
            s.Line("M-56-154Q-16-156 12-114L60-46Q80-18 118-18", Paints.Cobalt.Light(0.45f), 6);
        }
    );

    /// <summary>Shines behind what is to be seen.</summary>
    public static readonly Sprite Glow = Drawn.Sprite("soft glow", s => s.Glow(0, 0, 170, Paints.Lemon.Light(0.5f)));

    public static readonly Sprite SoccerGoal = Drawn.Sprite(
        "soccer goal",
        s =>
        {
            s.Shadow(0, 0, 130);
            s.Flat(Box(-110, -150, 220, 146), Ink.White.Alpha(0.3f));
            for (var x = -88; x <= 88; x += 22)
                s.Line($"M{x}-150V-4", Ink.White, 2);
            // The minus sign stands in the path text, so y must stay positive here. The strings
            // end at 128, one step of 22 short of the bar at 150.
            for (var y = 18; y < 150; y += 22)
                s.Line($"M-110-{y}H110", Ink.White, 2);
            s.Bold(Tube("M-110 0V-150H110V0", 12), Ink.White, 2);
        }
    );

    /// <summary>
    /// The frame goes on last because its beam, from -228 to -212, hides the upper ends of the
    /// chains at -216.
    /// </summary>
    private static Sprite Swings(string name, Ink paint, Action<Sketch> seats) =>
        Drawn.Sprite(
            name,
            s =>
            {
                s.Shadow(0, 0, 150);
                seats(s);
                s.Bold(Tube("M100 0L122-220L150 0", 12).Paired + Box(-134, -228, 268, 16, 8), paint, 3);
            }
        );

    /// <summary>
    /// Hangs a board about x. The chains end at -56, inside the board that starts at -60, so no gap
    /// shows between them.
    /// </summary>
    private static void Seat(Sketch s, int x, Ink paint)
    {
        s.Line($"M{x - 26}-216V-56M{x + 26}-216V-56", Paints.Steel, 4);
        s.Bold(Box(x - 33, -60, 66, 12, 5), paint, 2);
    }
}
