/*
 * Supplies ready-made ornaments, each a drawing about its own origin with a place on the stage and
 * a Motion. Backdrop turns them into sprites, and Drifter moves them: Wander and Sway swing to and
 * fro, Travel runs one way and starts over, and Dimming fades. Groups are spread by Many, directly
 * or through AtTheSides, and the rest are placed by hand. Members build new ornaments at each
 * call, so callers share none.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Backdrops;

/// <summary>The gentle movements that places share.</summary>
public static class Life
{
    /// <summary>
    /// Wander reaches 70 to either side, so the first cloud drifts between about 400 and 540
    /// across.
    /// </summary>
    public static Ornament[] Clouds => [Cloud(470, 104, 0.72f), Cloud(830, 172, 0.52f)];

    /// <summary>
    /// The vertical swing runs at twice the pace of the horizontal one, so each gull follows a flat
    /// figure of eight.
    /// </summary>
    public static Ornament[] Gulls =>
        [
            .. Many(
                3,
                (700, 50, 980, 130),
                (s, size) => s.Gull(0, 0, size * 0.8f),
                new(11) { Wander = new(40, 9), Sway = 9 },
                Pictures.Bird
            ),
        ];

    /// <summary>
    /// A span of 1200 gives 3 + 6 = 9 stars, between 50 and 180 down the stage.
    /// </summary>
    public static Ornament[] Stars => Twinkles(40, 1240, 180);

    /// <summary>
    /// Five on each side, so ten in all. Dimming of 0.7 lowers them to 0.3 of full strength twice
    /// in a period.
    /// </summary>
    public static Ornament[] Fireflies =>
        [.. AtTheSides(5, 180, 520, Firefly, new(7) { Wander = new(26, 18), Dimming = 0.7f })];

    /// <summary>
    /// Each rises 400 from its starting height, so one from 420 ends near 20. Drifter fades
    /// travellers in and out at both ends, which hides the jump back to the start.
    /// </summary>
    public static Ornament[] Bubbles =>
        [
            .. AtTheSides(
                4,
                420,
                560,
                (s, size) => s.Bubble(0, 0, size),
                new(10) { Wander = new(10, 0), Travel = new(0, -400) }
            ),
        ];

    /// <summary>
    /// Flakes start in the top 120 of the stage and fall 460 while drifting 30 to the right, so
    /// they fade out between 460 and 580.
    /// </summary>
    public static Ornament[] Snow =>
        [
            .. Many(
                16,
                (0, 0, 1280, 120),
                (s, size) => s.Flat(Disc(0, 0, 5 * size), Ink.White),
                new(15) { Wander = new(22, 0), Travel = new(30, 460) }
            ),
        ];

    /// <summary>
    /// The cast comes before the division, so only whole steps of 200 add a star: a span of 500
    /// gives 3 + 2 = 5. They lie in the 130 above bottom.
    /// </summary>
    public static Ornament[] Twinkles(float left, float right, float bottom) =>
        [
            .. Many(
                3 + (int)(right - left) / 200,
                (left, bottom - 130, right, bottom),
                (s, size) => s.Twinkle(0, 0, size * 0.8f),
                new(4) { Dimming = 0.85f },
                Pictures.Star
            ),
        ];

    public static Ornament Cloud(float x, float y, float size) =>
        new(s => s.Cloud(0, 0, size), x, y, new(46) { Wander = new(70, 0) }) { Shows = [Pictures.Cloud] };

    public static Ornament Butterfly(float x, float y, Ink ink) =>
        new(
            s =>
            {
                s.Solid((Oval(11, -7, 11, 9).Turned(-35) + Oval(8, 7, 7, 6)).Paired, ink, 2);
                s.Flat(Disc(12, -8, 3.5f).Paired, Linen);
                // Painted last, so that the body lies over the wings.
                s.Line("M0-8V10", Ink.Dusk, 3.5f);
            },
            x,
            y,
            new(8) { Wander = new(34, 20), Sway = 22 }
        )
        {
            Shows = [Pictures.Butterfly],
        };

    /// <summary>
    /// Two on each side. They fall 330 from between 130 and 220, while the sway tilts them up to 70
    /// degrees either way.
    /// </summary>
    public static Ornament[] FallingLeaves(Ink ink) =>
        [
            .. AtTheSides(
                2,
                130,
                220,
                (s, size) => s.Solid(Leaf(0, 12, 26 * size, 0), ink),
                new(12)
                {
                    Wander = new(26, 0),
                    Travel = new(0, 330),
                    Sway = 70,
                }
            ),
        ];

    /// <summary>Something that rocks on water or floats in the air.</summary>
    public static Ornament Bobbing(Action<Sketch> draw, float x, float y) =>
        new(draw, x, y, new(7) { Wander = new(8, 3), Sway = 3 });

    /// <summary>Something that leans to and fro about its origin.</summary>
    public static Ornament Swaying(Action<Sketch> draw, float x, float y) => new(draw, x, y, new(6) { Sway = 3.5f });

    /// <summary>
    /// Turns is a whole number so that the angle at the end of a period matches the start; a
    /// fraction would make it jump.
    /// </summary>
    public static Ornament Turning(Action<Sketch> draw, float x, float y, int turns = 1) =>
        new(draw, x, y, new(22) { Turns = turns });

    /// <summary>A lamp that hangs beside the gear.</summary>
    public static Landmark Lamp(Ink ink) =>
        Landmark.Of("lamp", Swaying(s => s.Pendant(0, 0, 52, ink), 1120, -4), Pictures.Lamp);

    private static void Firefly(Sketch s, float size)
    {
        // The glow goes first, so the small bright core stays on top of it.
        s.Glow(0, 0, 22 * size, Lemon.Alpha(0.65f));
        s.Flat(Disc(0, 0, 4 * size), 0xFFFBD0);
    }

    /// <summary>
    /// The count is for each side, so twice as many come back. The bands run from 30 to 260 and
    /// from 1020 to 1250, which leaves the middle of the stage free.
    /// </summary>
    private static IEnumerable<Ornament> AtTheSides(
        int each,
        float top,
        float bottom,
        Action<Sketch, float> draw,
        Motion motion
    ) => Many(each, (30, top, 260, bottom), draw, motion).Concat(Many(each, (1020, top, 1250, bottom), draw, motion));

    /// <summary>
    /// The size of a spot scales both the drawing and the speed: with a period of 10, a spot of
    /// size 1.25 takes 8 seconds, so larger ones move faster. The with expression makes a copy, so
    /// the motion passed in stays as it was for the other spots.
    /// </summary>
    private static IEnumerable<Ornament> Many(
        int count,
        (float Left, float Top, float Right, float Bottom) area,
        Action<Sketch, float> draw,
        Motion motion,
        params Thing[] shows
    ) =>
        Scatter
            .Over(count, area.Left, area.Top, area.Right, area.Bottom)
            .Select(spot => new Ornament(
                s => draw(s, spot.Size),
                spot.X,
                spot.Y,
                motion with
                {
                    Period = motion.Period / spot.Size,
                }
            )
            {
                Shows = shows,
            });
}
