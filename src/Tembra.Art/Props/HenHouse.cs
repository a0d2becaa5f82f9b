/*
 * Draws the parts of a hen house as separate sprites, each about its own origin, so that they can
 * be placed apart. Posts is measured to fit under Roost, and Lever has its foot on the origin,
 * which falls inside the outline of LeverBox.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The nests of a hen house, and the lever that opens it.</summary>
public static class HenHouse
{
    public static readonly Sprite Roost = Drawn.Sprite(
        "roost with a strip for the pattern",
        s =>
        {
            s.Bold(Box(-406, -50, 812, 100, 10), Timber, 5);
            s.Flat(Box(-396, -40, 792, 82, 6), 0xD9F0FF);
        }
    );

    /// <summary>They carry two roosts, and reach from the upper one down to the floor.</summary>
    public static readonly Sprite Posts = Drawn.Sprite(
        "posts of the roosts",
        s =>
        {
            s.Flat(Oval(382, 296, 34, 8).Paired, Ink.Dusk.Alpha(0.15f));
            // The outer edge is 370 + 24 = 394, inside the roost's end at 406; the shadow sits
            // under the middle, 382.
            s.Bold(Box(370, 0, 24, 298, 4).Paired, Timber, 4);
        }
    );

    public static readonly Sprite Nest = Drawn.Sprite(
        "front of a little nest",
        s =>
        {
            // These straws go first, so the front painted next covers their lower ends.
            s.Line("M-38 16L-46 4M-28 20L-34 8M-12 22L-17 12M14 22L11 11M28 20L35 9M38 16L47 6", 0xC98F3A, 4);
            s.Bold(Curve("M-44 10Q0 26 44 10Q46 58 0 58T-44 10Z"), 0xE0A94E, 3);
            s.Line("M-34 26L-12 42M-12 30L12 47M14 30L33 40M-26 42L-4 51", 0xA9742B, 3);
            s.Line("M-36 38L-18 26M-8 44L8 28M10 48L30 28M-16 53L-2 40", 0xF6CF7C, 3);
        }
    );

    /// <summary>
    /// Its ink is partly see-through, so what lies beneath it still shows.
    /// </summary>
    public static readonly Sprite Marker = Drawn.Sprite(
        "marker of a nest",
        s => s.Flat(Box(-60, -54, 120, 206, 16), Lemon.Alpha(0.7f))
    );

    public static readonly Sprite Lever = Drawn.Sprite(
        "lever of the coop",
        s =>
        {
            s.Bold(Box(-9, -128, 18, 128, 8), Steel, 3);
            s.Bold(Disc(0, -134, 40), Leaves, 6);
            s.Line("M-18-134L-5-120L19-148", Ink.White, 9);
        }
    );

    public static readonly Sprite LeverBox = Drawn.Sprite(
        "box of the lever",
        s =>
        {
            s.Shadow(0, 30, 66);
            // T mirrors the control point about (0, -30), which makes the right side match the
            // left.
            s.Bold(Curve("M-58 30Q-58-30 0-30T58 30Z"), Cherry, 5);
            s.Flat(Disc(0, 4, 9), Lemon);
        }
    );
}
