/*
 * Describes a toy car and draws its body from a few measures. Body works in pixels, with x running
 * from the nose at 0 to the tail, and y at 0 on the road and negative above it. It leaves out the
 * wheels, the helmet and the badge's shape, and draws only the dark wells and the blank panel
 * where wheels and badge belong.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>All that can be told of a car by looking at it.</summary>
/// <param name="Length">In units.</param>
/// <param name="Badge">The shape on its door.</param>
public sealed record Racer(Hue Paint, float Length, Hue Helmet, Shape? Badge = null)
{
    // In pixels.
    public const float WheelRadius = 24;
    /// <summary>
    /// Counted from the nose for the front wheel and from the tail for the back one, so a longer
    /// car only moves the wheels apart.
    /// </summary>
    public const float Axle = 52;

    public float Pixels => Length * Screen.PixelsPerUnit;

    /// <summary>It faces left, and its pivot is the road under its nose.</summary>
    public Sprite Body =>
        Drawn.Sprite(
            $"{Paint} car",
            s =>
            {
                var (end, middle, paint) = (Pixels, Pixels / 2, new Ink(Paint.Color));
                s.Flat(Oval(middle, 0, middle, 7), Ink.Dusk.Alpha(0.22f));
                // Drawn before the shell, which then hides the lowest part: the head reaches down
                // to -74, and the shell's top is at -79.
                s.Put(Face, middle + 14, -102);
                s.Flat(Polygon(middle - 58, -74, middle - 36, -106, middle - 26, -74).Rounded(3), 0xCDEEFF);
                s.Bold(Box(end - 34, -94, 10, 24) + Box(end - 52, -101, 52, 11, 5), paint.Dark(0.15f), 2);
                // Path data needs a point in its decimals, and a culture that writes a comma would
                // spoil it, hence the invariant format.
                var shell = Curve(
                    FormattableString.Invariant(
                        $"M14-16Q0-16 2-36Q4-60 56-68L{middle - 50}-79H{end - 22}Q{end - 2}-79 {end - 2}-56V-30Q{end - 2}-16 {end - 16}-16Z"
                    )
                );
                s.Bold(shell, paint, 8);
                // The wells are 6 larger than the wheels. Cutting them with the shell keeps them
                // from showing below its lower edge at -16.
                s.Flat(shell & (Disc(Axle, -WheelRadius, 30) + Disc(end - Axle, -WheelRadius, 30)), paint.Dark(0.55f));
                s.Flat(Oval(15, -44, 8, 7), Linen);
                // The stripe is end - 180 wide, so the car must be longer than 180 pixels. At 300
                // it runs from 90 to 210.
                if (Badge is null)
                    s.Flat(Box(Axle + 38, -54, end - 2 * Axle - 76, 10, 5), Linen);
                else
                    s.Flat(Box(middle - 38, -76, 76, 58, 14), Linen);
            }
        );

    private static void Face(Sketch s)
    {
        s.Flat(Disc(-2, 2, 26), 0xE9B384);
        s.Flat(Oval(-14, 3, 3, 4), Ink.Dusk);
        s.Line("M-22 11Q-15 16-8 11", Ink.Dusk, 2.5f);
    }
}
