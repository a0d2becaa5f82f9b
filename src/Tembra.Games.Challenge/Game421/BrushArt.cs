using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game421;

/// <summary>Brushes, what they are made of, and the mud that calls for one.</summary>
internal static class BrushArt
{
    public const int Long = 116;
    public const int Medium = 62;
    public const int Short = 30;

    public static readonly Sprite Scrubber = Composed.Drawn(
        "scrubbing brush",
        Thing.Size,
        Thing.Size,
        s =>
        {
            s.Bold(Polygon(-50, 0, 50, 0, 56, 40, -56, 40).Rounded(2), Paints.Lemon, 0);
            for (var x = -40; x <= 40; x += 16)
                s.Edge(Polygon(x, 8, 1.1f * x, 38), Paints.Lemon.Dark(0.4f), 3);
            s.Bold(Tube("M-28-18Q-28-40 0-40T28-18", 10), Paints.Cobalt, 2);
            s.Bold(Box(-58, -22, 116, 28, 13), Paints.Cobalt, 5);
        }
    );

    public static readonly Sprite Board = Drawn.Sprite(
        "drawing board",
        s =>
        {
            s.Shadow(0, 176, 170);
            s.Line("M-130 100L-156 174M130 100L156 174", Paints.Timber.Dark(0.25f), 14);
            s.Bold(Box(-200, -130, 400, 250, 14), Paints.Timber, 5);
            s.Flat(Box(-186, -116, 372, 222, 6), 0xEAF4FF);
            for (var x = -155; x < 186; x += 31)
                s.Edge(Polygon(x, -114, x, 104), Paints.Cobalt.Alpha(0.18f), 2);
            for (var y = -85; y < 106; y += 31)
                s.Edge(Polygon(-184, y, 184, y), Paints.Cobalt.Alpha(0.18f), 2);
        }
    );

    public static readonly Sprite Mud = Drawn.Sprite(
        "splash of mud",
        s =>
        {
            s.Bold(Puffs(0, 0, 19, -15, 8, 12, 15, -9, 12) + Tube("M6 8V32", 11) + Tube("M-14 12V26", 8), 0x6B4426, 3);
            s.Flat(Oval(-4, -7, 7, 4), Ink.White.Alpha(0.3f));
        }
    );

    /// <summary>All sticks are drawn on one size of page, so that their lengths can be compared.</summary>
    public static Sprite Stick(int length) =>
        Composed.Drawn(
            $"stick of {length}",
            Thing.Size,
            Thing.Size,
            s => s.Bold(Box(-6, 60 - length, 12, length, 5), Paints.Timber, 3)
        );

    /// <summary>The outline of a long brush with that head, in blue pencil.</summary>
    public static Sprite Plan(Thing head) =>
        Composed.Painted(
            $"plan of a brush with {head}",
            110,
            200,
            canvas =>
            {
                new Sketch(canvas).Edge(Box(-7, -30, 14, 124, 6), Paints.Cobalt.Dark(0.3f), 4);
                canvas.DrawFitted(head, Composed.Around(0, -52, 88, 88));
                new Sketch(canvas).Line("M-12-4L12 2M-12 4L12 10", Paints.Cherry, 4);
            }
        );
}
