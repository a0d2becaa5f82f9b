/*
 * Draws analog and digital clocks, whole or as a loose dial and hands. All drawing is done about
 * the middle of the picture with y down, so a hand turns about the origin. The same drawing
 * methods serve the loose sprites and Analog, so a change to one shows in both. Composed keeps
 * pictures by name and size, so a name must tell apart all that look different.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Art.Type;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Composed;

namespace Tembra.Art.Things;

/// <summary>Clock faces for telling the time.</summary>
public static class Clocks
{
    private const float Side = 220;
    private const float DegreesPerHour = 30;
    private const float DegreesPerMinute = 6;

    /// <summary>The dial alone, for a game that moves the hands itself.</summary>
    public static readonly Sprite Dial = Painted("clock dial", Side, Side, DrawDial);

    /// <summary>Points at twelve, and turns about its middle, which goes on the middle of the dial.</summary>
    public static readonly Sprite HourHand = Drawn("hour hand", 24, Side, DrawHourHand);

    /// <inheritdoc cref="HourHand"/>
    public static readonly Sprite MinuteHand = Drawn("minute hand", 24, Side, DrawMinuteHand);

    /// <summary>A clock whose hour hand has moved on with the minutes, as a real one does.</summary>
    public static Sprite Analog(int hour, int minute = 0) =>
        Painted(
            $"clock at {Time(hour, minute)}",
            Side,
            Side,
            canvas =>
            {
                DrawDial(canvas);
                var s = new Sketch(canvas);
                // At 3:30 this is (3 + 0.5) * 30 = 105 degrees. Dividing by 60f matters:
                // whole-number division would hold the hand at 90 until the next hour.
                s.Put(DrawHourHand, 0, 0, degrees: (hour + minute / 60f) * DegreesPerHour);
                // Drawn last so that its hub covers the foot of the hour hand. Thirty minutes give
                // 180 degrees, straight down.
                s.Put(DrawMinuteHand, 0, 0, degrees: minute * DegreesPerMinute);
            }
        );

    public static Sprite Digital(int hour, int minute = 0) =>
        new Holder(
            "digital clock",
            Side,
            130,
            Around(0, -4, 170, 62),
            s =>
            {
                // The feet and the top piece come first, and the case then covers their inner
                // edges, leaving no gap.
                s.Bold(Box(56, 44, 30, 18, 6).Paired + Box(-30, -62, 60, 16, 6), 0x56526E, 2);
                s.Bold(Box(-106, -55, 212, 108, 24), new Ink(Palette.Teal), 6);
                s.Flat(Box(-91, -43, 182, 80, 14), 0xEFFFF6);
            }
        ).With(Time(hour, minute));

    /// <summary>
    /// Turns any hour from 0 up into 1 to 12: 0 and 12 give 12, and 15 gives 26 % 12 + 1 = 3.
    /// Minutes get two digits, as in 3:05. Hours 3 and 15 thus share a name in Analog, rightly,
    /// since their hands point the same way.
    /// </summary>
    private static string Time(int hour, int minute) => $"{(hour + 11) % 12 + 1}:{minute:00}";

    private static void DrawDial(SKCanvas canvas)
    {
        var s = new Sketch(canvas);
        s.Bold(Disc(0, 0, 106), new Ink(Palette.Teal), 4);
        s.Flat(Disc(0, 0, 96), new Ink(Palette.Paper));
        for (var hour = 1; hour <= 12; hour++)
        {
            // Sine for x and minus cosine for y start at the top and go clockwise. Hour 3 is 90
            // degrees, so its dot lies at (91, 0) and its number at (71, 0).
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(hour * DegreesPerHour));
            s.Flat(Disc(91 * sin, -91 * cos, 2), Ink.Dusk);
            Fonts.LearningBold.DrawCentered(canvas, $"{hour}", 71 * sin, -71 * cos, 23, Palette.Text);
        }
    }

    private static void DrawHourHand(Sketch s) => s.Flat(Tube("M0 4V-37", 11), new Ink(Palette.Red).Dark(0.1f));

    private static void DrawMinuteHand(Sketch s)
    {
        // Reaches 57 up from the middle, beyond the hour hand's 37 but short of the numbers
        // centred at 71.
        s.Flat(Tube("M0 6V-57", 6) + Disc(0, 0, 8), new Ink(Palette.Blue).Dark(0.3f));
        s.Flat(Disc(0, 0, 3), Ink.White);
    }
}
