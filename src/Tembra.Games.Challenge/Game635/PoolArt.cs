/*
 * Draws the sprites of the pool scene: the water, the parts of a floating hoop, and the marks that
 * swimmers and balls leave on the surface. Each is a static field made from a list of shapes, in
 * which later shapes cover earlier ones. The scene stacks them by order, with the glow behind the
 * net and the post behind both.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game635;

/// <summary>A pool with floating basketball hoops.</summary>
internal static class PoolArt
{
    public static readonly Sprite Pool = Drawn.Sprite(
        "dolphin pool",
        s =>
        {
            s.Solid(Oval(0, 0, 452, 138), Paints.Linen, 8);
            s.Fade(Oval(0, -2, 430, 120), Paints.Water.Light(0.35f), Paints.Water.Light(0.65f));
            s.Line(
                "M-330 20q20-12 40 0t40 0M190 50q20-12 40 0t40 0M-150 84q20-12 40 0t40 0M290 0q20-12 40 0",
                Ink.White.Alpha(0.6f),
                5
            );
        }
    );

    /// <summary>From the ring that it floats on, up to behind its board.</summary>
    public static readonly Sprite Post = Drawn.Sprite(
        "floating post",
        s =>
        {
            s.Flat(Oval(0, 8, 72, 20), Ink.White.Alpha(0.45f));
            s.Bold(Oval(0, 0, 56, 20), Paints.Cherry, 4);
            s.Flat(Oval(0, -4, 26, 8), Paints.Cherry.Dark(0.4f));
            // Runs from -290 up to -2 above the ring's centre, and is drawn last so that its foot
            // covers the dark opening.
            s.Solid(Box(-8, -290, 16, 288, 6), Paints.Steel);
        },
        Posture.Floats
    );

    /// <summary>Lies behind what floats.</summary>
    public static readonly Sprite Ripple = Drawn.Sprite(
        "ripple",
        s => s.Flat(Oval(0, 0, 68, 20), Ink.White.Alpha(0.5f)),
        Posture.Floats
    );

    /// <summary>Lies before a swimmer, and hides what is under water.</summary>
    public static readonly Sprite Wake = Drawn.Sprite(
        "wake of a swimmer",
        s =>
        {
            s.Flat(Oval(0, 6, 42, 24), Paints.Water.Light(0.63f));
            s.Flat(Oval(0, -13, 26, 11) + Oval(32, -8, 20, 9).Paired + Oval(52, 0, 12, 6).Paired, Ink.White);
        },
        Posture.Floats
    );

    public static readonly Sprite Net = Drawn.Sprite(
        "basketball net",
        s =>
        {
            const string Cords =
                "M-58-36L-34 44M-30-36L-12 44M0-36V44M30-36L12 44M58-36L34 44M-50-8H50M-42 18H42M-34 44H34";
            // The same cords are drawn twice, 7 wide and then 4 wide, which leaves a dark edge of
            // 1.5 on either side.
            s.Line(Cords, Ink.Dusk.Alpha(0.5f), 7);
            s.Line(Cords, Ink.White, 4);
            // Comes last to cover the upper ends of the cords: they start at -36, and the rim
            // reaches from -48 to -32.
            s.Bold(Box(-68, -48, 136, 16, 8), Paints.Tangerine, 3);
        }
    );

    /// <summary>
    /// Wider than the rim, 168 against 136, so that it shows around the net although it lies behind
    /// it.
    /// </summary>
    public static readonly Sprite Glow = Drawn.Sprite(
        "glow of a hoop",
        s => s.Flat(Box(-84, -58, 168, 120, 34), Paints.Lemon.Alpha(0.85f))
    );

    public static readonly Sprite Splash = Drawn.Sprite(
        "flash of water",
        s => s.Flat(Star(0, 0, 84, points: 9).Rounded(4), Ink.White.Alpha(0.85f))
    );
}
