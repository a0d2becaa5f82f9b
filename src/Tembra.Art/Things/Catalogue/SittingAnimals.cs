using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Things;

/// <summary>Gives a sitting body to an animal of which there is only a head, so that it can be met, counted and fed.</summary>
internal static class SittingAnimals
{
    private const float HeadSize = 88;
    private const float HeadHeight = -20;

    /// <summary>The body is sketched larger than it is shown, for as fine an outline as the head has.</summary>
    private const float BodyScale = 0.66f;

    /// <param name="tail">The colour of its tip, if the tail shows.</param>
    public static Thing Sitting(this Thing head, Ink fur, Ink belly, Ink? tail = null) =>
        head.With(
            Composed.Painted(
                $"sitting {head.English.Name}",
                Thing.Size,
                Thing.Size,
                canvas =>
                {
                    var s = new Sketch(canvas);
                    using (s.At(0, 0, BodyScale))
                        PaintBody(s, fur, belly, tail);
                    canvas.DrawFitted(head.Sprite, Composed.Around(0, HeadHeight, HeadSize, HeadSize));
                }
            )
        );

    private static void PaintBody(Sketch s, Ink fur, Ink belly, Ink? tail)
    {
        if (tail is { } tip)
        {
            s.Bold(Tube("M40 78Q84 84 80 44", 14), fur, 3);
            s.Bold(Oval(80, 34, 11, 15), tip, 3);
        }
        s.Bold(Oval(0, 50, 50, 44), fur, 7);
        s.Flat(Oval(0, 56, 29, 31), belly);
        s.Bold(Oval(40, 46, 12, 25).Turned(-14).Paired, fur, 3);
        s.Bold(Oval(34, 82, 23, 12).Paired, fur, 3);
    }
}
