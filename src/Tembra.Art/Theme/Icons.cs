/*
 * Turns short strings of SVG path data into shared sprites, one for each static field. A field's
 * initialiser passes its outline to Stroked, which gets the field's name from the compiler and
 * hands Sprite.Painted a callback that parses the outline and strokes it. The shapes are never
 * filled, so every outline describes the centre lines of a pen and not the edges of an area. Other
 * code of the theme picks the sprites up by field, as the skin in Looks does, and adds the colour
 * there.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tembra.Art.Theme;

/// <summary>Line icons on a 24-pixel square, in white so that they take any tint.</summary>
public static class Icons
{
    /// <summary>
    /// The outlines are written in these units and Stroked does not scale them, so a change here
    /// alone would resize the square and leave the shapes as they are.
    /// </summary>
    private const float Side = 24;
    /// <summary>
    /// Half of the width falls on each side of a path, so an outline needs a margin of 1 to the
    /// edge. Eye runs from x = 2 to 22 and its ink therefore covers 1 to 23.
    /// </summary>
    private const float LineWidth = 2;

    /// <summary>
    /// Three quarters of a circle around (12, 12), clockwise from the right, (21, 12), to the top,
    /// (12, 3). The centre is that of the square, so the arc does not wobble when Spinner turns it.
    /// </summary>
    public static readonly Sprite Arc = Stroked("M21 12a9 9 0 1 1-9-9");
    public static readonly Sprite Back = Stroked("M20 12H4.5M11 5.5L4.5 12l6.5 6.5");
    public static readonly Sprite Forward = Stroked("M4 12h15.5M13 5.5l6.5 6.5l-6.5 6.5");
    public static readonly Sprite ChevronDown = Stroked("M5.5 9l6.5 6.5L18.5 9");
    public static readonly Sprite ChevronUp = Stroked("M5.5 15L12 8.5l6.5 6.5");
    public static readonly Sprite ChevronRight = Stroked("M9 5.5l6.5 6.5L9 18.5");
    public static readonly Sprite DoubleChevronRight = Stroked("M5.5 6l6 6l-6 6M13 6l6 6l-6 6");
    public static readonly Sprite Close = Stroked("M5.5 5.5l13 13M18.5 5.5l-13 13");
    public static readonly Sprite Check = Stroked("M4.5 12.5l5 5l10-11");
    public static readonly Sprite Plus = Stroked("M12 4.5v15M4.5 12h15");
    public static readonly Sprite Play = Stroked("M7.5 4.5L19.5 12l-12 7.5z");
    public static readonly Sprite Edit = Stroked("M4 20l1-4.5L16 4.5q1.7-1.4 3.4 .1t.1 3.4L8.5 19zM14.5 6l3.5 3.5");
    /// <summary>
    /// The pupil is two half circles, from x = 9.2 to 14.8 and back, because an SVG arc that ends
    /// where it starts draws nothing. The other full circles below are built in the same way.
    /// </summary>
    public static readonly Sprite Eye = Stroked(
        "M2 12Q6 5.5 12 5.5T22 12Q18 18.5 12 18.5T2 12zM9.2 12a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0"
    );
    /// <summary>
    /// The outline of Eye with a slash added. Change both together, since PasswordBox swaps one for
    /// the other in place.
    /// </summary>
    public static readonly Sprite EyeOff = Stroked(
        "M2 12Q6 5.5 12 5.5T22 12Q18 18.5 12 18.5T2 12zM9.2 12a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0M4.5 20.5l15-17"
    );
    public static readonly Sprite Calendar = Stroked(
        "M6 5h12q2.5 0 2.5 2.5v10.5q0 2.5 -2.5 2.5h-12q-2.5 0 -2.5 -2.5v-10.5q0 -2.5 2.5 -2.5zM3.5 10h17M8 3v4M16 3v4"
    );
    public static readonly Sprite Lock = Stroked(
        "M7 10.5h10q2.5 0 2.5 2.5v5.5q0 2.5 -2.5 2.5h-10q-2.5 0 -2.5 -2.5v-5.5q0 -2.5 2.5 -2.5zM8 10.5V7.5a4 4 0 0 1 8 0v3M12 14.5v2.5"
    );
    public static readonly Sprite Mail = Stroked(
        "M5 5h14q2.5 0 2.5 2.5v9q0 2.5 -2.5 2.5h-14q-2.5 0 -2.5 -2.5v-9q0 -2.5 2.5 -2.5zM3.5 7l8.5 6.5L20.5 7"
    );
    /// <summary>
    /// The command t mirrors the last control point, which makes the right shoulder match the left
    /// one around x = 12.
    /// </summary>
    public static readonly Sprite Person = Stroked("M8 8a4 4 0 1 0 8 0a4 4 0 1 0 -8 0M4.5 20.5q.8-5.5 7.5-5.5t7.5 5.5");
    /// <summary>
    /// The second person is only an open arc and one shoulder, as a full outline would show through
    /// the first.
    /// </summary>
    public static readonly Sprite People = Stroked(
        "M5.5 8.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0M2.5 20q.6-5 6.5-5t6.5 5M16 5.3a3.5 3.5 0 0 1 0 6.4M18 15.4q3.1 1 3.5 4.6"
    );
    /// <summary>
    /// The closing h.01 is a line of almost no length, which the round caps of the pen turn into a
    /// dot 2 pixels wide. Help, Info, Alert and Offline make their dots so too.
    /// </summary>
    public static readonly Sprite School = Stroked("M3 20.5h18M4.5 20.5V11L12 5l7.5 6v9.5M10 20.5v-5h4v5M12 11h.01");
    public static readonly Sprite Camera = Stroked(
        "M5 7.5h2.5L9 5h6l1.5 2.5H19q2.5 0 2.5 2.5v7q0 2.5-2.5 2.5H5q-2.5 0-2.5-2.5v-7Q2.5 7.5 5 7.5zM8.7 13.2a3.3 3.3 0 1 0 6.6 0a3.3 3.3 0 1 0 -6.6 0"
    );
    public static readonly Sprite Help = Stroked(
        "M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0M9.2 9.5a2.8 2.8 0 1 1 4.2 2.4q-1.4 .8-1.4 2M12 17h.01"
    );
    public static readonly Sprite Info = Stroked("M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0M12 11v5.5M12 7.7h.01");
    public static readonly Sprite Alert = Stroked("M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0M12 7v6M12 16.5h.01");
    public static readonly Sprite Clock = Stroked("M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0M12 6.5V12l3.5 2.5");
    public static readonly Sprite LogOut = Stroked("M10 4H6.5Q4 4 4 6.5v11Q4 20 6.5 20H10M10 12h10.5M16.5 8l4 4l-4 4");
    public static readonly Sprite Power = Stroked("M12 3v8.5M7 6.2a8.2 8.2 0 1 0 10 0");
    public static readonly Sprite External = Stroked(
        "M10 5H6.5Q4 5 4 7.5v10Q4 20 6.5 20h10q2.5 0 2.5-2.5V14M14.5 3.5h6v6M20.5 3.5l-9 9"
    );
    public static readonly Sprite Chart = Stroked("M3.5 20.5h17M7 16.5v-4M12 16.5V5M17 16.5V9");
    public static readonly Sprite Book = Stroked("M12 7Q8 4 3 5v13q5-1 9 2q4-3 9-2V5q-5-1-9 2v13");
    public static readonly Sprite Document = Stroked("M7 3h7l5 5v11q0 2-2 2H7q-2 0-2-2V5q0-2 2-2zM9 12.5h6M9 16.5h6");
    public static readonly Sprite Offline = Stroked(
        "M2.5 9.5q9.5-8 19 0M5.8 13q6.2-5.2 12.4 0M9.2 16.3q2.8-2.2 5.6 0M12 19.8h.01M4 3.5l16 17"
    );
    public static readonly Sprite Download = Stroked("M12 3.5V15M7.5 10.5L12 15l4.5-4.5M4.5 20h15");
    /// <summary>
    /// The arc ends at (17.4, 6.1) and runs on to (20, 8.5), which is the corner of the arrowhead,
    /// so the two must move together.
    /// </summary>
    public static readonly Sprite Refresh = Stroked("M20 12a8 8 0 1 1-2.6-5.9L20 8.5M20 3.5v5h-5");
    public static readonly Sprite Tablet = Stroked(
        "M7.5 2.5h9q2.5 0 2.5 2.5v14q0 2.5 -2.5 2.5h-9q-2.5 0 -2.5 -2.5v-14q0 -2.5 2.5 -2.5zM11 18h2"
    );
    public static readonly Sprite Captions = Stroked(
        "M5 5h14q2.5 0 2.5 2.5v9q0 2.5 -2.5 2.5h-14q-2.5 0 -2.5 -2.5v-9q0 -2.5 2.5 -2.5zM6.5 11.5h3M13 11.5h4.5M6.5 15h6M16 15h1.5"
    );
    /// <summary>
    /// Each rail is broken where its knob sits, since an unfilled knob would not hide it. The upper
    /// one stops at 12, the knob spans 12.2 to 17.8, and the rail goes on from 18.
    /// </summary>
    public static readonly Sprite Sliders = Stroked(
        "M4 7h8M18 7h2M4 17h2M12 17h8M12.2 7a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0M6.2 17a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0 -5.6 0"
    );
    public static readonly Sprite Compass = Stroked(
        "M2.5 12a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0 -19 0M15.8 8.2l-2 5.6l-5.6 2l2-5.6z"
    );
    public static readonly Sprite Message = Stroked(
        "M6 4.5h12q3 0 3 3v6q0 3-3 3h-7L6.5 20.5v-4Q3 16.5 3 13.5v-6q0-3 3-3z"
    );
    public static readonly Sprite Shift = Stroked("M12 4l8.5 8.5H16V20H8v-7.5H3.5z");
    public static readonly Sprite CapsLock = Stroked("M12 2.5l8.5 8.5H16v6H8v-6H3.5zM8 21.5h8");
    public static readonly Sprite Backspace = Stroked(
        "M8.5 5H19q2.5 0 2.5 2.5v9Q21.5 19 19 19H8.5L2.5 12zM11.5 9l6 6M17.5 9l-6 6"
    );

    /// <summary>
    /// Called from a field initialiser, CallerMemberName yields the name of the field, so Arc
    /// becomes "icon Arc". Leave the second argument out, and expect the sprite's name to change
    /// when a field is renamed.
    /// </summary>
    private static Sprite Stroked(string outline, [CallerMemberName] string name = "") =>
        Sprite.Painted(
            $"icon {name}",
            Side,
            Side,
            canvas =>
            {
                // The outline must be valid path data: parsing gives null for anything else, and
                // DrawPath does not accept null.
                using var path = SKPath.ParseSvgPathData(outline);
                using var pen = new SKPaint
                {
                    IsAntialias = true,
                    Color = SKColors.White,
                    Style = SKPaintStyle.Stroke,
                    StrokeWidth = LineWidth,
                    StrokeCap = SKStrokeCap.Round,
                    StrokeJoin = SKStrokeJoin.Round,
                };
                canvas.DrawPath(path, pen);
            }
        );
}
