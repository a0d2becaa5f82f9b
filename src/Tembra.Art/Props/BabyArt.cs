/*
 * Builds both babies from one body. Sitting paints limbs and clothes, sets the head picture on top
 * and hands the Sketch to a mood callback, placed in the head's own coordinates. Hungry uses that
 * to paint a mouth and two blue drops; Fed passes an empty mood and lays a bottle over the result.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A baby that sits and wants to be fed.</summary>
public static class BabyArt
{
    private const float Width = 150;
    private const float Height = 180;
    private const float HeadSize = 118;

    /// <summary>
    /// Keep Skin and Head above the sprites: static fields are set in textual order, and the
    /// sprites' painters read both.
    /// </summary>
    private static readonly Ink Skin = 0xBA8D68;
    private static readonly Vector2 Head = new(0, -30);

    public static readonly Sprite Hungry = Sitting(
        "hungry baby",
        s =>
        {
            // A patch of skin colour blanks the picture where the open mouth goes.
            s.Flat(Box(-20, 29, 40, 18, 8), Skin);
            s.Bold(Oval(0, 40, 15, 11), 0x9E3B45, 3);
            s.Flat(Curve("M30 20Q40 34 30 39Q20 34 30 20Z").Paired, 0x5BB8F0);
        }
    );

    /// <summary>Drinks from its bottle.</summary>
    public static readonly Sprite Fed = Composed.Painted(
        "fed baby",
        Width,
        Height,
        canvas =>
        {
            Sitting("sitting baby", _ => { }).Draw(canvas, Composed.Around(0, 0, Width, Height));
            canvas.DrawFitted(Pictures.Bottle, Composed.Around(-22, 24, 56, 56));
        }
    );

    private static Sprite Sitting(string name, Action<Sketch> mood) =>
        Composed.Painted(
            name,
            Width,
            Height,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Tube("M22 34Q46 44 40 58", 17).Paired, Skin, 3);
                s.Bold(Box(-31, 16, 62, 60, 24), Paints.Lemon, 4);
                s.Bold(Tube("M14 70Q34 60 52 68", 22).Paired, Paints.Lemon, 4);
                s.Bold(Oval(58, 66, 11, 14).Paired, Skin, 3);
                canvas.DrawFitted(Pictures.Baby, Composed.Around(Head.X, Head.Y, HeadSize, HeadSize));
                // Scales Thing.Size units to the size of the head, so the mood still lands on the
                // picture if HeadSize changes.
                using (s.At(Head.X, Head.Y, HeadSize / Thing.Size))
                    mood(s);
            }
        );
}
