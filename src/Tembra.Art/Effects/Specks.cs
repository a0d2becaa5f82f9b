/*
 * Draws the sprites that the factories in Fx hand to their emitters. Each field is made once, when
 * the class is initialised, by passing a drawing action to Speck, which sets the shared 64 by 64
 * size. Shapes are laid out round the origin and reach about 31 at most, so a larger one would run
 * past the half size of 32.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Effects;

/// <summary>The small pictures that effects throw about, drawn in white so that they take any colour.</summary>
public static class Specks
{
    public static readonly Sprite Glint = Speck(
        "glint",
        s =>
        {
            s.Glow(0, 0, 28, Ink.White.Alpha(0.55f));
            s.Flat(Curve("M0-30Q4-4 30 0Q4 4 0 30Q-4 4-30 0Q-4-4 0-30Z"), Ink.White);
        }
    );

    public static readonly Sprite Star = Speck("star", s => s.Bold(Forms.Star(0, 2, 26).Rounded(3), Ink.White, 3));

    public static readonly Sprite Heart = Speck(
        "heart",
        s => s.Solid(Curve("M0-14C6-34 31-28 30-7C29 8 12 18 0 29Z").Paired, Ink.White)
    );

    public static readonly Sprite Dot = Speck("dot", s => s.Flat(Disc(0, 0, 20), Ink.White));

    public static readonly Sprite Paper = Speck("paper", s => s.Flat(Box(-14, -28, 28, 56, 4), Ink.White));

    public static readonly Sprite Streamer = Speck(
        "streamer",
        s => s.Line("M-6-27Q14-16 0-4T4 14T-2 27", Ink.White, 9)
    );

    public static readonly Sprite Puff = Speck(
        "puff",
        s => s.Solid(Puffs(-13, 6, 17, 12, 9, 17, 0, -11, 18, 16, -7, 13), Ink.White, 4)
    );

    public static readonly Sprite Ring = Speck("ring", s => s.Edge(Disc(0, 0, 29), Ink.White, 3));

    /// <summary>
    /// Three times as wide as high, like a circle lying on water. The line is about half that of
    /// Ring because WaterRipple shows it at 3.4 against 1.7, which brings both to a similar
    /// thickness.
    /// </summary>
    public static readonly Sprite WaterRing = Speck("water ring", s => s.Edge(Oval(0, 0, 30, 10), Ink.White, 1.6f));

    public static readonly Sprite Drop = Speck(
        "drop",
        s => s.Solid(Curve("M0-28C10-10 19 0 19 10A19 19 0 0 1 0 29Z").Paired, Ink.White)
    );

    public static readonly Sprite Bubble = Speck(
        "bubble",
        s =>
        {
            // The pale fill goes down first, so that the edge and the gleam stay at full strength
            // over it.
            s.Flat(Disc(0, 0, 28), Ink.White.Alpha(0.35f));
            s.Edge(Disc(0, 0, 28), Ink.White, 3.5f);
            s.Line("M-18-6Q-15-16-6-18", Ink.White, 4);
        }
    );

    public static readonly Sprite Balloon = Speck(
        "balloon",
        s =>
        {
            // The string goes first, so that the body, which reaches down to 12, covers its upper
            // end at 8.
            s.Line("M0 8Q-4 18 0 22T0 31", Ink.White.Dark(0.4f), 1);
            s.Solid(Curve("M0-31C12-31 17-22 17-13C17-2 8 8 1 9L3 12H0Z").Paired, Ink.White, 3);
        }
    );

    /// <summary>
    /// Five round petals about the centre, given as x, y and radius, with a disc of 7 cut out so
    /// that what lies behind shows through.
    /// </summary>
    public static readonly Sprite Flower = Speck(
        "flower",
        s => s.Solid(Puffs(0, -17, 13, 16, -5, 13, 10, 14, 13, -10, 14, 13, -16, -5, 13) - Disc(0, 0, 7), Ink.White, 2)
    );

    private static Sprite Speck(string name, Action<Sketch> draw) => Composed.Drawn($"{name} speck", 64, 64, draw);
}
