/*
 * Draws the sheet and the monsters in layers, where later shapes cover earlier ones. Both hands
 * are made from a head disc, Eye and Arm, with the sign of x choosing the side: the green one
 * reaches left and the striped one right. Shapes of the striped monster go through Striped, which
 * paints a white form and then clips the stripes to it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game587;

/// <summary>
/// A lit sheet, and the bits of monsters that peep out from behind it. Each bit's pivot is hidden by the sheet.
/// </summary>
internal static class ShadowTheatreArt
{
    private static readonly Ink Green = new(Palette.Green);

    public static Sprite Sheet =>
        Drawn.Sprite(
            "shadow theatre",
            s =>
            {
                // The post runs from x 196 to 214 and the sheet, painted next, reaches 204, so the
                // sheet covers the post's inner edge.
                s.Bold(Box(196, -150, 18, 390, 6).Paired, Paints.Timber, 3);
                s.Bold(Box(-204, -140, 408, 290, 6), 0xF4DFA8, 0);
                s.Flat(Oval(0, 4, 180, 134), 0xFFFBD9);
                s.Bold(Box(-226, -164, 452, 34, 14), Paints.Cherry, 4);
                s.Bold(Box(-214, 146, 428, 84, 6), Paints.Cobalt, 5);
                s.Flat((Star(0, 188, 24) + Star(110, 188, 17)).Paired, Paints.Lemon);
            }
        );

    public static Sprite ZebraHead =>
        Drawn.Sprite(
            "head of a striped monster",
            s =>
            {
                s.Bold(
                    Curve("M92-56Q112-70 112-100Q140-70 122-38Z") + Curve("M36-64Q30-84 42-106Q66-84 64-66Z"),
                    Paints.Lemon,
                    2
                );
                // The neck goes first, so that the head disc hides its upper end.
                Striped(s, Tube("M66 50Q62 128-30 150", 56));
                Striped(s, Disc(64, 0, 76));
                s.Bold(Disc(56, -14, 21) + Disc(104, -10, 19), Ink.White, 0);
                s.Flat(Disc(52, -12, 9) + Disc(100, -8, 8), Ink.Dusk);
                s.Flat(Curve("M48 24H110Q104 56 78 56T48 24Z"), Paints.Cherry.Dark(0.3f));
            }
        );

    public static Sprite ZebraHand =>
        Drawn.Sprite(
            "hand of a striped monster",
            s =>
            {
                Striped(s, Disc(10, -80, 68));
                Eye(s, 46);
                Striped(s, Arm(1, fingers: 4));
            }
        );

    /// <summary>
    /// Arm folds the fingers onto the palm one by one, with tips 29 apart. Four fingers end at 80,
    /// 109, 138 and 167 from the pivot, and the second and third reach higher, to y -50 instead of
    /// -32. Zero would leave the bare arm and palm.
    /// </summary>
    public static Sprite GreenHand(int fingers) =>
        Drawn.Sprite(
            $"green monster hand with {fingers} fingers up",
            s =>
            {
                s.Bold(Disc(-10, -80, 68), Green, 5);
                Eye(s, -46);
                s.Bold(Arm(-1, fingers), Green, 5);
            }
        );

    /// <summary>With one eye, a shy monster looks past the sheet.</summary>
    private static void Eye(Sketch s, float x)
    {
        s.Bold(Disc(x, -86, 20), Ink.White, 0);
        // Scaling x by 1.1 moves the pupil outward on either side: 46 becomes 50.6, and -46
        // becomes -50.6.
        s.Flat(Disc(x * 1.1f, -84, 9), Ink.Dusk);
    }

    /// <summary>It waves from below the head.</summary>
    /// <param name="side">1 reaches out to the right, and -1 to the left.</param>
    private static Form Arm(int side, int fingers) =>
        Enumerable
            .Range(0, fingers)
            .Aggregate(
                Tube($"M0 84Q{side * 112} 90 {side * 122} 28", 36) + Disc(side * 124, 12, 32),
                (hand, finger) =>
                    hand + Tube($"M{side * 124} 8L{side * (80 + 29 * finger)} {(finger is 1 or 2 ? -50 : -32)}", 19)
            );

    private static void Striped(Sketch s, Form form)
    {
        s.Bold(form, Ink.White, 4);
        // Clipping lasts for this block, so the stripes can overshoot the form. Seven are drawn,
        // starting at y -130 and then every 34 down to 74.
        using (s.Within(form))
            for (var y = -130; y < 90; y += 34)
                s.Line($"M-20 {y}L190 {y + 26}", Ink.Dusk.Light(0.15f), 11);
    }
}
