using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game421;

/// <summary>The mud that calls for a brush, and the board on which one is planned.</summary>
internal static class BrushArt
{
    public const float BindingSize = 32;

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
            s.Flat(Puffs(0, 0, 17, -17, 6, 10, 15, -9, 12, 10, 13, 9, -9, -13, 8), 0x6B4A2E);
            s.Flat(Puffs(29, 8, 4, -27, -9, 5, 3, 28, 4, 24, -24, 3), 0x6B4A2E);
            s.Flat(Puffs(-2, 1, 9, 9, -5, 6, -10, 5, 5), 0x7D5A3B);
        }
    );

    /// <summary>What the stick is stuck in while the rest is put on it.</summary>
    public static readonly Sprite Earth = Composed.Drawn(
        "heap of earth",
        120,
        60,
        s => s.Bold(Curve("M-50 16Q-36-20 0-20Q36-20 50 16Q0 26-50 16Z"), Paints.Bark.Light(0.25f), 4)
    );

    /// <summary>Yarn that is wound round a stick, drawn to the scale of the sticks.</summary>
    public static readonly Sprite Binding = Composed.Drawn(
        "yarn round a stick",
        BindingSize,
        BindingSize,
        s => s.Line("M-9-9L9-5M-9-1L9 3M-9 7L9 11", 0xC2185B, 7)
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
