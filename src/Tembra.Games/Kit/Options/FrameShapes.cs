/*
 * Draws further coloured holders, most of them by way of Shaped, which turns a name, a size, a
 * face rectangle and a drawing routine into a Holder; the card comes from Cards instead. The
 * origin is the middle of the picture with y growing downwards, and later shapes cover earlier
 * ones. The face rectangle is stated apart from the drawing, so the two must be changed together.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Options;

/// <summary>More holders that come in colours.</summary>
public static class FrameShapes
{
    private static readonly Ink Paper = new(Palette.Paper);
    private static readonly Ink Wood = new(Palette.Brown);

    public static Holder Card(Hue hue) => Cards.Blank(hue, 200, 200);

    public static Holder Egg(Hue hue) =>
        Shaped(
            "egg",
            hue,
            new(190, 230),
            Composed.Around(0, 18, 110, 110),
            (s, ink) =>
            {
                // The egg is widest at y = 22, below the middle, which is why paper and face sit
                // at 18. The S mirrors the control point (50, 110) to (-50, 110), so that the
                // bottom has no corner.
                s.Bold(Curve("M0-110C52-110 90-32 90 22C90 78 50 110 0 110S-90 78-90 22C-90-32-52-110 0-110Z"), ink);
                s.Flat(Oval(0, 18, 73, 76), Paper);
            }
        );

    public static Holder Cloud(Hue hue) =>
        Shaped(
            "cloud",
            hue,
            new(250, 200),
            Composed.Around(0, 4, 124, 124),
            (s, ink) =>
            {
                // Seven circles, each as x, y and radius. The last, 60 wide about the middle,
                // fills the hole that the ring of the other six would leave.
                var puffs = Puffs(
                    -72,
                    22,
                    42,
                    -42,
                    -30,
                    48,
                    22,
                    -36,
                    52,
                    72,
                    14,
                    44,
                    34,
                    42,
                    46,
                    -26,
                    42,
                    46,
                    0,
                    0,
                    60
                );
                // The outline goes first, so that the white laid over it hides whatever part of
                // the line falls inside the puffs.
                s.Edge(puffs, ink, 14);
                s.Flat(puffs, Ink.White);
            },
            Posture.Floats
        );

    public static Holder Bubble(Hue hue) =>
        Shaped(
            "bubble",
            hue,
            new(200, 200),
            Composed.Around(0, 0, 128, 128),
            (s, ink) =>
            {
                // Slightly see-through, so that the background shimmers in. The face of 128 fits
                // the circle: half its diagonal is about 90.5, against 93.
                s.Flat(Disc(0, 0, 93), Ink.White.Alpha(0.8f));
                s.Edge(Disc(0, 0, 93), ink, 9);
                s.Line("M-72-30Q-62-58-34-71", Ink.White, 8);
            },
            Posture.Floats
        );

    public static Holder PriceTag(Hue hue) =>
        Shaped(
            "price tag",
            hue,
            new(170, 270),
            Composed.Around(0, 56, 108, 108),
            (s, ink) =>
            {
                s.Bold(Polygon(-68, -20, 0, -72, 68, -20, 68, 118, -68, 118).Rounded(10), ink);
                s.Flat(Box(-64, -8, 128, 124, 14), Paper);
                s.Flat(Disc(0, -46, 11), Paper);
                // Comes after the hole, so that the string is seen to start in its middle at -46.
                s.Line("M0-46V-130", Wood, 6);
            },
            Posture.Floats
        );

    public static Holder Jar(Hue hue) =>
        Shaped(
            "jar",
            hue,
            new(210, 250),
            Composed.Around(0, 24, 156, 156),
            (s, ink) =>
            {
                var glass = Box(-96, -76, 192, 194, 40);
                // The glass has a fill of its own and not paper, so content here needs to stand
                // out against that colour.
                s.Flat(glass, 0x4660B4);
                s.Edge(glass, ink.Light(0.4f), 10);
                s.Line("M-80-30V30", Ink.White.Alpha(0.35f), 7);
                // The lid ends at -118 + 42 = -76, just where the glass begins, and is drawn last
                // to cover the outline there.
                s.Bold(Box(-76, -118, 152, 42, 12), ink);
            }
        );

    public static Holder Signpost(Hue hue) =>
        Shaped(
            "signpost",
            hue,
            new(200, 270),
            Composed.Around(0, -36, 140, 140),
            (s, ink) =>
            {
                s.Shadow(0, 122, 44);
                // The post's top, from 40 to 58, is hidden behind the board.
                s.Solid(Box(-11, 40, 22, 86, 6), Wood);
                s.Bold(Box(-95, -130, 190, 188, 30), ink);
                s.Flat(Box(-80, -115, 160, 158, 20), Paper);
            }
        );

    public static Holder AlarmClock(Hue hue) =>
        Shaped(
            "alarm clock",
            hue,
            new(220, 240),
            Composed.Around(0, 8, 176, 176),
            (s, ink) =>
            {
                s.Solid(Tube("M50 80L70 110", 16).Paired, ink.Dark());
                s.Bold(Oval(62, -84, 36, 24).Turned(35).Paired, ink);
                // Covers the inner ends of feet and bells. No paper follows: the content lies on
                // the hue itself, and a round one of radius 88 leaves a rim of 14.
                s.Bold(Disc(0, 8, 102), ink);
            }
        );

    private static Holder Shaped(
        string name,
        Hue hue,
        Vector2 size,
        SKRect face,
        Action<Sketch, Ink> draw,
        Posture posture = Posture.Stands
    ) => new($"{hue} {name} frame", size.X, size.Y, face, s => draw(s, new Ink(hue.Color)), posture);
}
