/*
 * Draws eyes and mouths about (0, 0) and gathers them, by category and label, in a SpriteLibrary
 * for one iris colour. Character passes the library to Rig.AddFace, which places the features at
 * the figure's own heights, shifted by Gaze. There each feature starts on label 0 of its category,
 * so keep Awake and Closed first.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters;

/// <summary>The eyes and mouths that all hosts share, each drawn about its own middle.</summary>
public static class Face
{
    public const string MouthCategory = "Mouth";
    public const string EyesCategory = "Eyes";
    public const string Awake = "Awake";
    public const string Shut = "Shut";
    public const string Happy = "Happy";

    private const float EyeOffset = 27;
    private static readonly Ink Lash = 0x35213A;

    /// <summary>The mouth shapes of speech; the first is the closed mouth.</summary>
    public static readonly (string Label, Action<Sketch> Draw)[] Mouths =
    [
        ("Closed", s => s.Line("M-13 0Q0 12 13 0", Lash, 3.6f)),
        ("Uh", s => Open(s, "M-11 0Q0 2 11 0C11 15-11 15-11 0Z")),
        ("Ah", s => Open(s, "M-14-1Q0 1 14-1C16 27-16 27-14-1Z")),
        ("Oh", s => Open(s, "M0-1C12-1 12 19 0 19C-12 19-12-1 0-1Z")),
        ("Ee", s => Open(s, "M-17-1Q0 3 17-1C14 16-14 16-17-1Z", teeth: true)),
        ("Ha", s => Open(s, "M-18-2Q0 2 18-2C18 26-18 26-18-2Z", teeth: true)),
    ];

    /// <summary>All eyes and mouths as sprites, for <see cref="Rig.AddFace"/>.</summary>
    public static SpriteLibrary Library(Ink iris)
    {
        var library = new SpriteLibrary()
            .Add(EyesCategory, Awake, Drawn.Sprite(Awake, s => OpenEyes(s, iris)))
            .Add(EyesCategory, Shut, Drawn.Sprite(Shut, ShutEyes))
            .Add(EyesCategory, Happy, Drawn.Sprite(Happy, HappyEyes));
        foreach (var (label, draw) in Mouths)
            library.Add(MouthCategory, label, Drawn.Sprite(label, draw));
        return library;
    }

    public static void OpenEyes(Sketch s, Ink iris)
    {
        // A loop instead of Paired, because pupils and glints lean the same way in both eyes: x +
        // 2 gives -25 and 29, where mirroring would give -29 and 29.
        foreach (var x in new[] { -EyeOffset, EyeOffset })
        {
            var ball = Oval(x + 1.5f, 0.5f, 10.5f, 13);
            // The dark oval reaches from -18 to 15 and the white one from -16 to 16, so 2 pixels
            // of lash show at the top and none below.
            s.Flat(Oval(x, -1.5f, 14.5f, 16.5f), Lash);
            s.Flat(Oval(x, 0, 14, 16), Ink.White);
            s.Fade(ball, Lash, iris.Dark(0.3f), iris.Light(0.15f));
            s.Flat(Oval(x + 2, -0.5f, 6.5f, 8.5f), Lash);
            s.Flat(Disc(x - 2, -5, 4.2f) + Disc(x + 6, 5, 2), Ink.White);
        }
    }

    public static void ShutEyes(Sketch s) => s.Flat(Tube("M15 2Q27 11 39 2", 4).Paired, Lash);

    public static void HappyEyes(Sketch s) => s.Flat(Tube("M15 5Q27-13 39 5", 5).Paired, Lash);

    public static void ChatteringMouth(Sketch s) => s.Line("M-17 6Q-13-3-9 5T0 5T8 5T17 4", Lash, 3.6f);

    private static void Open(Sketch s, string outline, bool teeth = false)
    {
        var mouth = Curve(outline);
        s.Edge(mouth, Lash, 3.5f);
        s.Flat(mouth, 0x7A2440);
        using var _ = s.Within(mouth);
        // The tongue's middle lies on the lower rim and the clip hides its lower half. For Oh,
        // which is 20 high, it reaches 8.4 up, from 19 to 10.6.
        s.Flat(Oval(1, mouth.Bounds.Bottom, 10, mouth.Bounds.Height * 0.42f), 0xFF7F93);
        if (teeth)
            s.Flat(Box(-13, -4, 26, 8.5f, 3), Ink.White);
    }
}
