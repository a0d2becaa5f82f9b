/*
 * Draws the frame of the instrument, its bars and the lit form of a bar, and gives the place of a
 * bar from its key. Keys count from 0 at the left, and key 2 lies at the middle. Bar and Light
 * take their shape from the same Outline, so a light fits over its bar.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game430;

/// <summary>A xylophone of five bars. Each has a colour and a sign, by which a song sheet names it.</summary>
internal static class Xylophone
{
    private const int Width = 116;
    private const int Step = 140;

    /// <summary>Where its middle lies on the stage.</summary>
    public static readonly Vector2 Middle = new(0, -0.75f);

    public static readonly Sprite Frame = Drawn.Sprite(
        "frame of the xylophone",
        s =>
        {
            s.Shadow(0, 226, 370);
            s.Bold(Box(-356, -110, 26, 334, 8) + Box(330, -64, 26, 288, 8), Paints.Bark, 4);
            s.Bold(Tube("M-366-112L366-62", 28) + Tube("M-366 112L366 62", 28), Paints.Timber, 6);
        }
    );

    public static Vector2 PlaceOf(int key) => Middle + Drawn.Step(Step * (key - 2), 0);

    public static Sprite Bar(int key) =>
        Composed.Painted(
            $"xylophone bar {key}",
            Width + 8,
            Height(key) + 8,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Outline(key), TuneNote.Colours[key], 9);
                // The pegs follow the slanting rails of the frame: 106 from the middle on key 0,
                // and 106 - 38 = 68 on key 4. The 9.5 depends on Step and on the slope of the
                // rails.
                s.Bold(Disc(0, 106 - 9.5f * key, 9) + Disc(0, 9.5f * key - 106, 9), Paints.Linen, 2);
                canvas.DrawFitted(TuneNote.Of(key), Composed.Around(0, 0, 100, 100));
            }
        );

    public static Sprite Light(int key) =>
        Composed.Drawn(
            $"lit xylophone bar {key}",
            Width + 28,
            Height(key) + 28,
            s =>
            {
                s.Flat(Outline(key), Ink.White.Alpha(0.4f));
                s.Edge(Outline(key), Paints.Lemon, 22);
                s.Edge(Outline(key), Ink.White, 9);
            }
        );

    /// <summary>
    /// From 330 for key 0 down to 226 for key 4.
    /// </summary>
    private static int Height(int key) => 330 - 26 * key;

    private static Form Outline(int key) => Box(-Width / 2f, -Height(key) / 2f, Width, Height(key), 24);
}
