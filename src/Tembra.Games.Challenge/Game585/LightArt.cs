/*
 * Builds the sprites for an experiment with light: flashlights, stands, things to hold up, and
 * beams that show what gets through. The beams share one space, with the lens at x 252, the held
 * thing at the pivot x 0 and the sheet at x -400. Beam takes two optional inks, which decide
 * whether light goes on past the pivot and how it looks on the sheet.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game585;

/// <summary>
/// The flashlights, their beams, and the things to hold into them. A beam's pivot is where those are held.
/// </summary>
internal static class LightArt
{
    private const float ScreenAt = -400;
    private const float LensAt = 252;
    private const float Haze = 0.75f;

    /// <summary>
    /// Plain and Bright read this while the class initializes, in textual order, so it must stay
    /// above them or they would get the default Ink.
    /// </summary>
    private static readonly Ink Glow = 0xFFE27A;

    public static readonly Sprite Flashlight = Composed.Drawn(
        "lying flashlight",
        150,
        76,
        s => s.Flashlight(0, 0, size: -1, Paints.Cobalt)
    );

    public static readonly Sprite TissueBox = Composed.Drawn(
        "tissue box",
        130,
        124,
        s =>
        {
            s.Bold(Curve("M-22 0L-36-48L-8-38L10-58L20-36L38-42L22 0Z"), Ink.White, 3);
            s.Bold(Box(-60, -4, 120, 60, 10), Paints.Rose, 5);
            s.Flat(Disc(30, 26, 9).Paired, Paints.Linen);
        }
    );

    /// <summary>On end it is as tall as the light.</summary>
    public static readonly Sprite StandingBrick = Composed.Painted(
        "brick on end",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            // The turn has to come before the drawing, because it affects just what is painted
            // after it.
            canvas.RotateDegrees(90);
            canvas.DrawFitted(Pictures.Brick, Composed.Around(0, 0, Thing.Size, Thing.Size));
        }
    );

    public static readonly Sprite RedGlass = Pane("red glass", Paints.Cherry);
    public static readonly Sprite ClearGlass = Pane("clear glass", 0xDDF4FF);

    public static readonly Sprite Screen = Drawn.Sprite(
        "sheet on a stand",
        s =>
        {
            s.Shadow(0, 200, 70);
            s.Bold(Tube("M0 100V194M-44 196H44", 12), Paints.Bark, 2);
            s.Bold(Box(-84, -136, 168, 272, 14), Paints.Steel.Light(0.25f), 4);
        }
    );

    public static readonly Sprite Post = Drawn.Sprite(
        "flashlight post",
        s =>
        {
            s.Shadow(0, 200, 60);
            // The upper arm waits for a second flashlight.
            s.Bold(Tube("M-36 8V38H36V8M0 38V194M-40 196H40M0 38V-66M-13-92V-66H59V-92", 12), Paints.Bark, 2);
        }
    );

    public static readonly Sprite Plain = Beam("plain beam", Glow);
    public static readonly Sprite Bright = Beam("bright beam", Glow, Ink.White);
    public static readonly Sprite Red = Beam("red beam", Paints.Cherry);
    public static readonly Sprite Blocked = Beam("blocked beam", beyond: null);

    /// <summary>
    /// It starts higher, between y -130 and -78, but spreads to the same -100 to 100 at the sheet.
    /// It leaves room for the spot without painting one.
    /// </summary>
    public static readonly Sprite SecondBeam = Drawn.Sprite(
        "second beam",
        s => s.Flat(Polygon(275, -130, 275, -78, ScreenAt, 100, ScreenAt, -100) - Spot, Glow.Alpha(Haze))
    );

    /// <summary>Where a beam meets the sheet.</summary>
    private static Form Spot => Oval(ScreenAt, 0, 62, 100);

    private static Sprite Pane(string name, Ink tint) =>
        Composed.Drawn(
            name,
            120,
            130,
            s =>
            {
                s.Flat(Box(-50, -58, 100, 116, 10), tint.Alpha(0.6f));
                s.Edge(Box(-50, -58, 100, 116, 10), tint.Dark(0.35f), 5);
                s.Line("M-32-14L-4-42M-32 12L18-40", Ink.White.Alpha(0.8f), 6);
            }
        );

    /// <param name="beyond">The light that reaches the sheet, if any does.</param>
    /// <param name="spot">What it makes there, if that is brighter than the light itself.</param>
    private static Sprite Beam(string name, Ink? beyond, Ink? spot = null) =>
        Drawn.Sprite(
            name,
            s =>
            {
                // The near half is drawn even for a blocked beam, and widens from 26 either side
                // of the axis to 50 at the pivot.
                s.Flat(Polygon(LensAt, -26, LensAt, 26, 0, 50, 0, -50), Glow.Alpha(Haze));
                if (beyond is not { } light)
                    return;
                // This half starts at the 50 where the near half ends, so the edges meet. Spot is
                // cut out to keep the translucent haze from doubling up with the spot painted
                // next.
                s.Flat(Polygon(0, -50, 0, 50, ScreenAt, 100, ScreenAt, -100) - Spot, light.Alpha(Haze));
                // With no spot ink the light's own is used, so the red beam makes a Cherry spot,
                // while the bright one passes white.
                s.Flat(Spot, spot ?? light);
            }
        );
}
