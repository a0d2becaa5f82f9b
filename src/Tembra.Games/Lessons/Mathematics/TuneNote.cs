/*
 * Paints a round badge for a note from its key, which picks both the ring's colour and the sign
 * inside it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>One of five notes, each with a colour and a sign, by which a child reads it.</summary>
public static class TuneNote
{
    /// <summary>
    /// Must match the length of Colours and of Signs, which run in parallel: valid keys are 0 to 4,
    /// and key 0 is the cherry ring with the heart.
    /// </summary>
    public const int Count = 5;

    public static readonly Ink[] Colours =
    [
        Paints.Cherry,
        Paints.Tangerine,
        Paints.Leaves,
        Paints.Cobalt,
        Paints.Lilac,
    ];
    private static readonly Thing[] Signs = [Pictures.Heart, Pictures.Sun, Pictures.Leaf, Pictures.Fish, Pictures.Moon];

    public static Sprite Of(int key) =>
        Composed.Painted(
            $"xylophone note {key}",
            108,
            108,
            canvas =>
            {
                var s = new Sketch(canvas);
                // Painted from the back forwards: the white disc covers all but a coloured ring 10
                // wide, and the sign goes on top.
                s.Flat(Disc(0, 0, 53), Colours[key]);
                s.Flat(Disc(0, 0, 43), Ink.White);
                canvas.DrawFitted(Signs[key], Composed.Around(0, 0, 62, 62));
            }
        );
}
