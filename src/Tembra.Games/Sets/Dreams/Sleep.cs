/*
 * Makes sleeping versions of animal pictures by painting over each open eye with the colour around
 * it and drawing a shut lid there.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Dreams;

/// <summary>Animals that dream with their eyes shut.</summary>
public static class Sleep
{
    /// <summary>
    /// The eye positions in Faces are measured on a picture of this size, so they must change with
    /// it.
    /// </summary>
    private const float Side = 128;
    private const float Eye = 5;

    /// <summary>The colour around each animal's eyes, and where these are.</summary>
    private static readonly Dictionary<Thing, (Ink Skin, Vector2[] Eyes)> Faces = new()
    {
        [Pictures.Sheep] = (0xB1B1B1, [new(-36.2f, -19.4f), new(-13.9f, -16.1f)]),
        [Pictures.Goat] = (0xFFF3DD, [new(-12, -15.8f)]),
        [Pictures.Cow] = (0xDFDFDF, [new(-35, -23.8f)]),
        [Pictures.Horse] = (0xFEAF5F, [new(-42, -26.6f)]),
        [Pictures.Llama] = (0xFFD3B2, [new(-38.8f, -38.6f)]),
    };

    public static Sprite Asleep(this Thing animal) =>
        Composed.Painted(
            $"sleeping {animal.English}",
            Side,
            Side,
            canvas =>
            {
                canvas.DrawFitted(animal, Composed.Around(0, 0, Side, Side));
                // An animal without an entry in Faces throws a KeyNotFoundException here.
                var (s, (skin, eyes)) = (new Sketch(canvas), Faces[animal]);
                foreach (var eye in eyes)
                {
                    // Ends with each pass, so the next eye is again placed from the picture's
                    // centre.
                    using var _ = s.At(eye.X, eye.Y);
                    s.Flat(Disc(0, 0, Eye), skin);
                    // Spans 4 to either side, within the disc's radius of 5.
                    s.Line("M-4-1Q0 4 4-1", Ink.Dusk, 2);
                }
            }
        );
}
