using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>A feeling, and the face that the old tree makes for it.</summary>
/// <param name="Brow">The path of the right eyebrow.</param>
/// <param name="EyeOpening">Half the height of an eye, in pixels.</param>
public sealed record TreeMood(Thing Face, Line Name, string Brow, float EyeOpening, Form Lips)
{
    // In pixels above and below the middle of the face.
    public const float EyeLevel = 36;
    public const float MouthLevel = 44;

    public static readonly TreeMood[] All =
    [
        new(
            Pictures.HappyFace,
            new("happy", "feliz"),
            "M20-52Q38-64 56-52",
            11,
            Curve("M-42 22Q0 30 42 22Q36 66 0 66T-42 22Z")
        ),
        new(Pictures.SadFace, new("sad", "triste"), "M18-60Q40-56 58-42", 11, Tube("M-34 56Q0 20 34 56", 11)),
        new(Pictures.AngryFace, new("angry", "enojado"), "M12-34L58-58", 10, Tube("M-34 48Q0 34 34 48", 13)),
        new(Pictures.SurprisedFace, new("surprised", "sorprendido"), "M20-60Q38-80 58-60", 17, Oval(0, 46, 21, 27)),
        new(Pictures.SleepyFace, new("sleepy", "cansado"), "M20-46Q38-50 56-44", 3, Oval(0, 44, 12, 9)),
    ];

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
    public Sprite Eyes => Composed.Drawn($"{Name.English} tree eyes", 130, 90, s => s.Put(DrawEyes, 0, EyeLevel));
    public Sprite Mouth => Composed.Drawn($"{Name.English} tree mouth", 130, 64, s => s.Put(DrawMouth, 0, -MouthLevel));

    private void DrawEyes(Sketch s)
    {
        s.Flat(Oval(38, -20, 19, EyeOpening * 1.6f).Paired, Ink.White);
        s.Flat(Oval(38, -20, EyeOpening < 5 ? 20 : 10, Math.Min(EyeOpening + 2, 11)).Paired, Ink.Dusk);
        s.Flat(Tube(Brow, 9).Paired, Ink.Dusk);
    }

    private void DrawMouth(Sketch s) => s.Flat(Lips, Ink.Dusk);
}
