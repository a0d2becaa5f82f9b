/*
 * Composes flying things from drawn forms and, for the helicopter, a ready picture. HotAirBalloon
 * and Lifter are made once as fields; BannerPlane makes a new Holder on each call, named and
 * painted after the hue. Ropes go down first in all three, so that what they join covers their
 * ends.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What flies through the air.</summary>
public static class Aircraft
{
    /// <summary>Its pivot is the floor of its basket.</summary>
    public static readonly Sprite HotAirBalloon = Drawn.Sprite(
        "hot-air balloon",
        s =>
        {
            // Only the right half is given, closed along x 0; Paired adds its mirror image.
            var envelope = Curve("M0-450C80-450 116-400 116-350C116-290 60-260 40-222H0Z").Paired;
            s.Line("M-62-50L-74-160L-38-224M62-50L74-160L38-224", Bark, 4);
            s.Bold(envelope, Cherry, 12);
            // An oval less a narrower one of the same height leaves two bending stripes. They run
            // from y -486 to -186, beyond the envelope's -450 and -222, so the clip trims them. It
            // must end before the basket is painted, which lies outside the envelope.
            using (s.Within(envelope))
                s.Flat(Oval(0, -336, 72, 150) - Oval(0, -336, 28, 150), Lemon);
            s.Bold(Polygon(-66, -52, 66, -52, 56, 0, -56, 0).Rounded(4), Timber, 6);
            s.Bold(Box(-76, -62, 152, 16, 8), Timber.Dark(0.15f), 2);
        }
    );

    /// <summary>A helicopter with a hook on a rope. Its pivot is a little above the hook's end.</summary>
    public static readonly Sprite Lifter = Composed
        .Painted(
            "helicopter with a hook",
            300,
            340,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Line("M0 0V128", Bark, 5);
                s.Line("M0 128V142Q-16 146-14 156Q-8 168 6 162", Steel.Dark(0.3f), 7);
                canvas.DrawFitted(Pictures.Helicopter, Composed.Around(0, -40, 280, 280));
            },
            Posture.Floats
        )
        .WithPivot(0.5f, 0.16f);

    public static Holder BannerPlane(Hue hue) =>
        new(
            $"{hue} banner plane",
            500,
            140,
            Composed.Around(110, 0, 220, 104),
            s =>
            {
                var paint = new Ink(hue.Color);
                s.Line("M-10-46L-62 0L-10 46", Ink.Dusk, 3);
                // The room for content, x 0 to 220 and y -52 to 52, lies on this banner and stops
                // short of the notch at x 226.
                s.Bold(Curve("M-12-56Q110-68 244-54L226 0L244 58Q110 50-12 58Z"), new Ink(Palette.Paper), 4);
                s.Flat(Box(-14, -58, 12, 118, 5), paint);
                s.Bold(Polygon(-104, -6, -76, -48, -62, -48, -64, 4).Rounded(4), paint.Dark(0.15f), 3);
                s.Bold(Oval(-172, -24, 28, 22), 0xC9F0FF, 3);
                s.Bold(Curve("M-214-24Q-140-28-62-8V6Q-140 38-214 30Q-238 3-214-24Z"), paint, 6);
                s.Bold(Oval(-160, 22, 44, 13).Turned(18), paint.Light(0.45f), 3);
                s.Flat(Oval(-234, 3, 6, 44), Ink.Dusk.Alpha(0.45f));
                s.Flat(Disc(-230, 3, 9), Ink.Dusk);
            }
        );
}
