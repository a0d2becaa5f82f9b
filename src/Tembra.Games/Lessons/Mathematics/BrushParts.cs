using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A ready brush, and sticks of three lengths to make one of.</summary>
public static class BrushParts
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

    /// <summary>All sticks are drawn on one size of page, so that their lengths can be compared.</summary>
    public static Sprite Stick(int length) =>
        Composed.Drawn(
            $"stick of {length}",
            Thing.Size,
            Thing.Size,
            s => s.Bold(Box(-6, 60 - length, 12, length, 5), Paints.Timber, 3)
        );
}
