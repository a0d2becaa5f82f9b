/*
 * Draws cargo ships, and foam to go along them. Freighter works in the sketch's own measure, and
 * Ferry is one of 570, while Foam and Barge take units and convert them with Screen.PixelsPerUnit.
 * Hulls are measured inward from both ends, so a longer ship gets a longer middle and keeps the
 * shape of its bow and stern.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Ships that carry things.</summary>
public static class Ships
{
    /// <summary>Its pivot is the middle of its deck.</summary>
    public static readonly Sprite Ferry = Drawn.Sprite("ferry", s => s.Freighter(5, -8, 570, new Ink(Palette.Red)));

    /// <summary>A freighter with its bridge at the right. Its (x, y) is the middle of its deck.</summary>
    public static void Freighter(this Sketch s, float x, float y, float length, Ink ink)
    {
        using var _ = s.At(x, y);
        var end = length / 2;
        s.Bold(Box(end - 74, -142, 34, 56, 4), Lemon, 4);
        s.Bold(Box(end - 102, -94, 84, 100, 9), Ink.White, 5);
        s.Flat(Box(end - 90, -78, 26, 30, 6) + Box(end - 56, -78, 26, 30, 6), Water.Light(0.3f));
        // Comes after the bridge, whose foot reaches 6 below the deck line and is hidden by the
        // hull.
        s.Bold(Polygon(-end, 0, end, 0, end - 28, 72, 58 - end, 72).Rounded(6), ink, 8);
        s.Flat(Box(14 - end, 12, length - 30, 8, 4), Ink.White);
        // Longer ships get more portholes, not wider gaps. A length of 570 makes end 285, so they
        // run from -195 in steps of 84 up to 141, five in all; the next, 225, is already at the
        // limit.
        for (var porthole = 90 - end; porthole < end - 60; porthole += 84)
            s.Flat(Disc(porthole, 42, 9), Ink.White);
        s.Flat(Oval(0, 78, end, 9), Ink.White.Alpha(0.65f));
    }

    /// <summary>The foam along a ship that is so many units long.</summary>
    public static Sprite Foam(float length) =>
        Drawn.Sprite(
            $"foam {length}",
            s => s.Flat(Oval(0, 0, length / 2 * Screen.PixelsPerUnit, 9), Ink.White.Alpha(0.8f))
        );

    /// <param name="length">In units.</param>
    public static Sprite Barge(Hue hue, float length)
    {
        var half = length * Screen.PixelsPerUnit / 2;
        return Composed.Drawn(
            $"{hue} barge {half:0}",
            2 * half,
            230,
            s =>
            {
                // The cast keeps the path text to whole numbers, free of a decimal mark that
                // varies by culture: a half of 150.5 gives M94.
                s.Line($"M{(int)half - 56} 14V-106", new Ink(Palette.Brown), 6);
                s.Solid(Polygon(half - 54, -108, half - 6, -88, half - 54, -68), new Ink(Palette.Gold), 3);
                s.Bold(
                    Polygon(8 - half, 16, half - 8, 16, half - 44, 84, 66 - half, 84).Rounded(5),
                    new Ink(hue.Color),
                    8
                );
                s.Flat(Box(22 - half, 26, 2 * half - 44, 9, 4), Ink.White);
                s.Flat(Oval(0, 90, half - 20, 9), Ink.White.Alpha(0.7f));
            }
        );
    }
}
