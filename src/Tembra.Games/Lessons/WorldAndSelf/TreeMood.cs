using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>A feeling, and the face that the old tree makes for it.</summary>
/// <param name="Brow">The path of the right eyebrow, or of the lid of an eye that is closed.</param>
/// <param name="EyeOpening">Half the height of an open eye, in pixels.</param>
public sealed record TreeMood(Thing Face, Line Name, string Brow, float EyeOpening, Form Lips)
{
    // In pixels above and below the middle of the face.
    public const float EyeLevel = 36;
    public const float MouthLevel = 44;

    private static readonly Ink Cheek = 0xFF8A80;

    public static readonly TreeMood Happy = new(
        Pictures.HappyFace,
        new("happy", "feliz"),
        "M16-8Q38-48 60-8",
        0,
        Curve("M-42 22Q0 30 42 22Q36 66 0 66T-42 22Z")
    );
    public static readonly TreeMood Sad = new(
        Pictures.SadFace,
        new("sad", "triste"),
        "M14-70Q40-62 60-40",
        11,
        Tube("M-34 56Q0 20 34 56", 11)
    );
    public static readonly TreeMood Angry = new(
        Pictures.AngryFace,
        new("angry", "enojado"),
        "M8-28L60-62",
        10,
        Curve("M-48 68V56Q-48 22-14 22H14Q48 22 48 56V68Q0 54-48 68Z")
            - (Box(3, 29, 14, 12, 3) + Box(21, 32, 13, 10, 3) + Box(3, 45, 14, 10, 3) + Box(21, 46, 13, 11, 3)).Paired
    );
    public static readonly TreeMood Surprised = new(
        Pictures.SurprisedFace,
        new("surprised", "sorprendido"),
        "M18-66Q38-86 58-66",
        18,
        Oval(0, 46, 21, 27)
    );
    public static readonly TreeMood Sleepy = new(
        Pictures.SleepyFace,
        new("sleepy", "cansado"),
        "M16-30Q38-4 60-30M47-16L51-8M58-24L66-20",
        0,
        Oval(0, 46, 29, 26) - Oval(0, 57, 14, 8)
    );

    public static readonly TreeMood[] All = [Happy, Sad, Angry, Surprised, Sleepy];

    public Sprite Whole =>
        Composed.Drawn(
            $"{Name.English} tree face",
            180,
            180,
            s =>
            {
                DrawEyes(s);
                DrawMouth(s);
            }
        );
    public Sprite Eyes => Composed.Drawn($"{Name.English} tree eyes", 142, 90, s => s.Put(DrawEyes, 0, EyeLevel));
    public Sprite Mouth => Composed.Drawn($"{Name.English} tree mouth", 130, 64, s => s.Put(DrawMouth, 0, -MouthLevel));

    private void DrawEyes(Sketch s)
    {
        if (EyeOpening > 0)
        {
            s.Flat(Oval(38, -20, 19, EyeOpening * 1.6f).Paired, Ink.White);
            s.Flat(Disc(38, -20, 10).Paired, Ink.Dusk);
        }
        s.Flat(Tube(Brow, 9).Paired, Ink.Dusk);
        // Closed eyes alone could also be sad.
        if (Face == Pictures.HappyFace)
            s.Flat(Oval(54, 4, 13, 7).Paired, Cheek);
    }

    private void DrawMouth(Sketch s) => s.Flat(Lips, Ink.Dusk);
}
