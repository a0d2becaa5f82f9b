/*
 * Builds the shared buttons and marks as static sprites, each from a name, a canvas size in pixels
 * and an action that draws on a Sketch. Coordinates count from the middle of the canvas, with y
 * down. The round controls go through Button, which paints the same layered disc each time and
 * then runs the caller's sign on top; RewardStar and Hand likewise serve two colours each.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>The wordless buttons and marks that mean the same in every game.</summary>
public static class Controls
{
    /// <summary>
    /// Half of it, 55, is just where Button's shadow ends: a disc of radius 53 about y 2.
    /// </summary>
    private const float Side = 110;
    private const string TickStroke = "M-21 0L-6 15L22-17";
    private const string ArrowStroke = "M-20-2H20M4-20L22-2L4 16";

    /// <summary>"I am done."</summary>
    public static readonly Sprite GreenButton = Button(
            "green button",
            Palette.Green,
            s => s.Line(TickStroke, Ink.White, 12)
        )
        .Scaled(1.2f);

    /// <summary>The green button under a finger.</summary>
    public static readonly Sprite GreenButtonPressed = Button(
            "green button pressed",
            Palette.Gold,
            s => s.Line(TickStroke, Ink.White, 12)
        )
        .Scaled(1.2f);

    /// <summary>The green button while it cannot be pressed.</summary>
    public static readonly Sprite GreenButtonOff = Button(
            "green button off",
            Palette.Green.Lighter(0.55f),
            s => s.Line(TickStroke, Ink.White.Alpha(0.7f), 12)
        )
        .Scaled(1.2f);

    /// <summary>"I want to stop": a raised hand on a red octagon.</summary>
    public static readonly Sprite StopSign = Drawn(
        "stop sign",
        Side,
        Side,
        s =>
        {
            // With a waist of 1 the four inner corners lie as far out as the four points, which
            // gives eight corners; turning by 22.5 degrees lays a side flat on top.
            var octagon = Star(0, 0, 52, points: 4, waist: 1).Turned(22.5f);
            s.Flat(octagon.Rounded(4).Moved(0, 2), Ink.Dusk.Alpha(0.25f));
            s.Edge(octagon, Ink.White, 8);
            s.Solid(octagon, 0xE5343A, 4);
            s.Line("M-11 4V-22M0 0V-28M11 0V-24M21 6V-13M-11 20L-24 2", Ink.White, 9);
            // The palm runs from x -15.5 to 25.5: the outer fingers at -11 and 21, plus half their
            // stroke of 9.
            s.Flat(Curve("M-15.5-2H25.5V10Q25 30 5 30Q-10 30-15.5 20Z"), Ink.White);
        }
    );

    /// <summary>
    /// Four bars 62 long, turned 0, 45, 90 and 135 degrees, stick out 8 beyond the disc at both
    /// ends and give eight teeth. The hole is cut last, because the bars cross the middle and would
    /// fill it.
    /// </summary>
    public static readonly Sprite Gear = Button(
        "gear",
        Palette.Purple,
        s =>
            s.Flat(
                Enumerable
                    .Range(0, 4)
                    .Aggregate(Disc(0, 0, 23), (wheel, bar) => wheel + Box(-7, -31, 14, 62, 4).Turned(bar * 45))
                    - Disc(0, 0, 10),
                Ink.White
            )
    );

    public static readonly Sprite Next = Button("next", Palette.Green, s => s.Line(ArrowStroke, Ink.White, 11));

    /// <summary>
    /// The negative size flips the shared arrow about the origin, so its tip at x 22 lands at -22.
    /// </summary>
    public static readonly Sprite Back = Button(
        "back",
        Palette.Blue,
        s => s.Put(arrow => arrow.Line(ArrowStroke, Ink.White, 11), 0, 0, size: -1)
    );

    public static readonly Sprite Plus = Button("plus", Palette.Blue, s => s.Line("M-21 0H21M0-21V21", Ink.White, 12));

    public static readonly Sprite Minus = Button("minus", Palette.Blue, s => s.Line("M-21 0H21", Ink.White, 12));

    public static readonly Sprite Close = Button(
        "close",
        Palette.Red,
        s => s.Line("M-16-16L16 16M16-16L-16 16", Ink.White, 12)
    );

    /// <summary>"Say it again."</summary>
    public static readonly Sprite Listen = Button(
        "listen",
        Palette.Orange,
        s =>
        {
            s.Flat(Polygon(-26, -8, -15, -8, 0, -20, 0, 20, -15, 8, -26, 8).Rounded(2), Ink.White);
            s.Line("M11-9Q17 0 11 9M20-18Q32 0 20 18", Ink.White, 5);
        }
    );

    /// <summary>Marks a right answer.</summary>
    public static readonly Sprite Tick = Drawn(
        "tick",
        76,
        66,
        s =>
        {
            // The wide white stroke goes first; the green one on top leaves (24 - 14) / 2 = 5 of
            // it as a rim.
            s.Line(TickStroke, Ink.White, 24);
            s.Line(TickStroke, new Ink(Palette.Green).Dark(0.1f), 14);
        }
    );

    public static readonly Sprite GoldStar = RewardStar("gold star", new Ink(Palette.Gold));

    /// <summary>The place of a star that is not won yet.</summary>
    public static readonly Sprite EmptyStar = RewardStar("empty star", 0xD5D9E6);

    /// <summary>Shows the child what to tap. Its pivot is the fingertip.</summary>
    public static readonly Sprite PointingHand = Hand("pointing hand", Ink.White);

    /// <inheritdoc cref="PointingHand"/>
    public static readonly Sprite PinkHand = Hand("pink hand", 0xFFA6CF);

    /// <summary>A round button in the house style, with a sign drawn about its middle.</summary>
    public static Sprite Button(string name, Color color, Action<Sketch> sign) =>
        Drawn(
            name,
            Side,
            Side,
            s =>
            {
                var ink = new Ink(color);
                s.Flat(Disc(0, 2, 53), Ink.Dusk.Alpha(0.25f));
                s.Flat(Disc(0, -1, 53), Ink.White);
                s.Flat(Disc(0, -1, 48), ink.Dark(0.3f));
                // The dark disc spans y -49 to 47 and this oval -49 to 42, so the dark shows 5
                // deep at the bottom and not at the top, which gives the button its thickness.
                s.Fade(Oval(0, -3.5f, 47, 45.5f), ink.Light(0.12f), ink.Dark(0.08f));
                s.Put(sign, 0, -2);
            },
            Posture.Floats
        );

    private static Sprite RewardStar(string name, Ink ink) =>
        Drawn(
            name,
            128,
            128,
            s =>
            {
                s.Bold(Star(0, 5, 55, waist: 0.52f).Rounded(8), ink, 8);
                s.Line("M-11-22L-2-40", Ink.White.Alpha(0.75f), 6);
            }
        );

    /// <summary>
    /// The pivot at the end must follow the pointing finger: 0.35 * 120 - 60 = -18 is its x, and
    /// 0.97 of the height from below is y -70.5, where the tube of width 24 that starts at -59
    /// ends.
    /// </summary>
    private static Sprite Hand(string name, Ink glove) =>
        Drawn(
                name,
                120,
                150,
                s =>
                {
                    var fingers =
                        Tube("M-18-59V10", 24) + Tube("M3-14V10", 22) + Tube("M23-8V14", 21) + Tube("M42 1V20", 19);
                    var palm = Curve("M-30 0H51V24Q50 46 36 56H-16Q-30 44-30 30Z") + Tube("M-45 6L-20 38", 21);
                    // Fingers and palm are joined before they are drawn, so no outline runs
                    // between them; the thin lines that follow part the fingers again.
                    s.Bold(fingers + palm, glove, 5);
                    s.Line("M-7-12V4M13-8V6M33-1V10", glove.Dark(0.45f), 3);
                    s.Bold(Box(-22, 52, 64, 19, 8), new Ink(Palette.Blue), 4);
                },
                Posture.Floats
            )
            .WithPivot(0.35f, 0.97f);
}
