/*
 * Draws the sprites of the train, its crossings and the track in pixels, with y negative above the
 * ground. Shapes painted later cover earlier ones, so the order of calls within a drawing matters.
 * The fixed sprites are static fields, while Wagon draws one for a given colour. Railway places
 * these at 80 pixels to the unit, so a changed size here may need a changed distance there.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Travelling;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Train;

/// <summary>The seaside railway. Whatever runs or stands has its pivot on the ground.</summary>
internal static class TrainArt
{
    /// <summary>
    /// Shared by Outline and Wagon so that their edges coincide. Static fields are set in textual
    /// order, so it has to stay above the sprites that use it.
    /// </summary>
    private static readonly Form WagonSide = Box(-77, -122, 154, 92, 14);

    /// <summary>Facing right, with its pivot under its nose.</summary>
    public static readonly Sprite Engine = Drawn.Sprite(
        "engine",
        s =>
        {
            // Its foot at -140 reaches below the boiler's top at -150, and the boiler, painted
            // later, hides the joint.
            s.Bold(Polygon(-70, -140, -80, -204, -32, -204, -42, -140).Rounded(3), Steel, 6);
            s.Bold(Box(-88, -218, 64, 20, 8), Lemon, 3);
            s.Bold(Arch(-116, -140, 38, 36), Lemon, 4);
            s.Bold(Disc(-16, -104, 14), Lemon, 3);
            s.Bold(Box(-170, -150, 152, 100, 34), Cobalt, 14);
            s.Line("M-62-147V-53M-118-147V-53", Lemon, 7);
            // The roof above this cab reaches back to -242, about 3 units, which is the engine
            // length that Railway leaves before the first wagon.
            s.Bold(Box(-232, -210, 92, 160, 10), Cherry, 10);
            s.Bold(Box(-214, -190, 56, 56, 12), 0xD5F3FF, 5);
            s.Bold(Box(-242, -228, 112, 24, 11), Steel, 4);
            s.Bold(Box(-240, -60, 224, 24, 8), Cherry.Dark(0.2f), 4);
            s.Bold(Polygon(-34, -56, -2, -10, -34, -10).Rounded(3), Lemon, 3);
        }
    );

    /// <summary>White, to take a colour.</summary>
    public static readonly Sprite Outline = Drawn.Sprite("outline", s => s.Edge(WagonSide, Ink.White, 13));

    public static readonly Sprite Glow = Drawn.Sprite(
        "glow",
        s =>
        {
            s.Glow(0, -130, 190, Lemon);
            s.Flat(Star(0, -150, 135, 12, 0.68f).Rounded(4), Lemon.Light(0.5f).Alpha(0.8f));
        }
    );

    public static readonly Sprite Track = Drawn.Sprite(
        "track",
        s =>
        {
            // Runs 4 pixels past the stretch at both ends, so that neighbouring pieces overlap and
            // no gap shows.
            s.Flat(Box(-4, -16, Wayside.Stretch + 8, 54), Sand.Dark(0.06f));
            // One sleeper every 40 pixels, painted before the rail so that the rail lies across
            // them.
            for (var x = 0; x < Wayside.Stretch; x += 40)
                s.Solid(Polygon(x + 14, -10, x + 30, -10, x + 26, 26, x + 6, 26).Rounded(2), Bark, 3);
            s.Flat(Box(-4, -1, Wayside.Stretch + 8, 10), Steel);
            s.Flat(Box(-4, -1, Wayside.Stretch + 8, 3), Stone);
        }
    );

    /// <summary>The barrier turns on it 70 pixels up, and the lamp sits 200 up.</summary>
    public static readonly Sprite Post = Drawn.Sprite(
        "crossing post",
        s =>
        {
            s.Shadow(0, 0, 34);
            // The two boxes are joined into one shape first, so no outline is drawn where they
            // meet.
            s.Bold(Box(-6, -290, 12, 290, 4) + Box(-16, -92, 32, 92, 8), Stone, 4);
            var cross = Tube("M-28-292L28-248M28-292L-28-248", 14);
            s.Edge(cross, Cherry, 7);
            s.Flat(cross, Ink.White);
            // A radius of 27 leaves a rim of 9 around the lamp of 18 that Railway puts on it.
            s.Bold(Disc(0, -200, 27), Steel, 3);
        }
    );

    /// <summary>Lowered to the left of its hinge.</summary>
    public static readonly Sprite Barrier = Drawn.Sprite(
        "barrier",
        s =>
        {
            var arm = Box(-104, -10, 122, 20, 10);
            s.Bold(arm, Ink.White, 3);
            // Three stripes, starting at -96, -60 and -24, each 18 wide with gaps of 18. The
            // intersection trims them to the arm's rounded end.
            for (var x = -96; x < 0; x += 36)
                s.Flat(arm & Polygon(x + 6, -10, x + 24, -10, x + 18, 10, x, 10), Cherry);
            s.Bold(Disc(0, 0, 7), Steel, 0);
        }
    );

    public static readonly Sprite LitLamp = Drawn.Sprite("lit lamp", s => s.LitLamp(18, Cherry));

    /// <summary>
    /// Has the lit lamp's radius, so the light seems to blink in place when one picture replaces
    /// the other.
    /// </summary>
    public static readonly Sprite DarkLamp = Drawn.Sprite("dark lamp", s => s.Solid(Disc(0, 0, 18), Ink.Dusk));

    public static readonly Sprite[] Sights =
    [
        Drawn.Sprite("palm", s => s.Palm(0, 0, 0.95f)),
        Drawn.Sprite("bush", s => s.Bush(0, 0, 0.7f, Leaves, Rose)),
        Drawn.Sprite("fence", s => s.Fence(-90, 90, 0, Ink.White, 0.7f)),
        Drawn.Sprite("leaning palm", s => s.Palm(0, 0, -0.8f)),
        Drawn.Sprite("rock", s => s.Rock(0, 0, 0.6f, Stone)),
    ];

    public static Sprite Wagon(int colour) =>
        Composed.Drawn(
            $"wagon {colour}",
            184,
            280,
            s =>
            {
                var ink = Bright(colour);
                // The coupling bar is 172 pixels long, 2.15 units, a little more than the 2.1
                // between wagons, so neighbouring bars meet.
                s.Line("M-86-44H86", Steel, 9);
                s.Bold(WagonSide, ink, 9);
                s.Line("M-46-100V-50M0-100V-50M46-100V-50", ink.Dark(0.18f), 5);
                s.Solid(Box(-75, -120, 150, 16, 8), ink.Light(0.45f), 3);
            }
        );
}
