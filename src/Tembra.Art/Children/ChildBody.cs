/*
 * Draws the bare child: neck, limbs, head and the features of the face, each by its own method for
 * ChildLayers to turn into a layer. Everything made of skin goes through Skin, which gives it the
 * same outline and shading. Only the parts that differ when the child turns take a view.
 */
using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children;

/// <summary>
/// The child under its clothes. Skin is drawn in whites and takes its tone from a tint. The body is measured from
/// between the feet, and of arms and legs the one on the right is drawn; the head is measured from its own middle.
/// </summary>
internal static class ChildBody
{
    public const float HeadLevel = -172;
    public const float EyeLevel = 7;
    public const float EyeOffset = 23;

    public const string ArmLine = "M28-112Q40-100 44-77";

    private static readonly Ink SkinShade = 0xEFD9D2;
    private static readonly Ink SkinLine = 0x9C6E68;
    private static readonly Ink Lash = 0x2A1824;

    public static Form Skull => Curve("M0-54C36-54 57-32 57-2C57 32 36 52 0 52Z").Paired;

    /// <summary>
    /// From the side a single ear shows, set back on the head; from the front there is a mirrored
    /// pair.
    /// </summary>
    public static Form Ears(ChildView view) =>
        view == ChildView.Side ? Oval(-43, 13, 10, 12) : Oval(57, 12, 10, 12).Paired;

    public static void Neck(Sketch s)
    {
        Skin(s, Box(-24, -121, 48, 56, 12) + Box(-11, -134, 22, 24));
        s.Flat(Oval(0, -122, 12, 7), SkinShade.Dark(0.06f));
    }

    public static void Arm(Sketch s) => Skin(s, Tube(ArmLine, 16) + Oval(45, -68, 10, 11) + Tube("M42-74L34-69", 7));

    public static void Leg(Sketch s) => Skin(s, Tube("M15-58L16-14", 19) + Oval(20, -9, 13, 6));

    public static void Head(Sketch s, ChildView view)
    {
        // The order depends on the view. From the side the ear lies on top of the head. From the
        // front the ears come first and the skull covers their inner halves: they span x = 47 to
        // 67, and the skull ends at 57.
        var side = view == ChildView.Side;
        if (side)
            Skin(s, Skull + Oval(22, 22, 38, 27));
        Skin(s, Ears(view));
        if (!side)
            Skin(s, Skull);
        s.Line(side ? "M-42 8Q-48 11-44 18" : "M60 8Q64 12 60 17M-60 8Q-64 12-60 17", SkinLine.Light(0.35f), 2.2f);
    }

    public static void Cheeks(Sketch s, ChildView view)
    {
        s.Flat(Oval(37, 26, 10, 6.5f).Paired, ((Ink)0xFF5C70).Alpha(0.3f));
        s.Line(view == ChildView.Side ? "M4 15Q13 21 3 24" : "M-4 21Q0 25 4 21", ((Ink)0x4A1E14).Alpha(0.5f), 2.4f);
    }

    /// <summary>
    /// Nearly white, because the layer is tinted with the outfit's brow colour.
    /// </summary>
    public static void Brows(Sketch s) => s.Flat(Tube("M16-13Q23-18 31-14", 3.6f).Paired, 0xD8D2D4);

    public static void OpenEyes(Sketch s, ChildView view)
    {
        var gaze = view == ChildView.Side ? 2.4f : 0;
        foreach (var x in new[] { -EyeOffset, EyeOffset })
        {
            // The shift lasts for one pass of the loop, so the second eye is not placed relative
            // to the first.
            using var _ = s.At(x, EyeLevel);
            var white = Oval(0, 0, 11.5f, 12.5f);
            // Turns both pupils slightly inward: 0.9 and -0.9 from the front, 3.3 and 1.5 from the
            // side.
            var pupil = gaze - Math.Sign(x) * 0.9f;
            // Sits higher than the white, so that about 2 units of it show above as the lash line
            // and none below.
            s.Flat(Oval(0, -1.8f, 12.4f, 13), Lash);
            s.Flat(white, Ink.White);
            // Cut to the white, since from the side the left iris would reach 12.3 where the white
            // ends at 11.5.
            s.Fade(Oval(pupil, 0, 9, 11) & white, Lash, 0x4A2A1C, 0x9A5A2C);
            s.Flat(Oval(pupil, -0.5f, 5.5f, 7), Lash);
            s.Flat(Disc(pupil - 3, -4.5f, 3.6f) + Disc(pupil + 3.5f, 4, 1.7f), Ink.White);
        }
    }

    public static void ShutEyes(Sketch s) => s.Flat(Tube("M13 8Q23 16 33 8", 3.6f).Paired, Lash);

    public static void HappyEyes(Sketch s) => s.Flat(Tube("M13 11Q23-4 33 11", 4.4f).Paired, Lash);

    /// <summary>
    /// The shape is an index into Face.Mouths; shape 0, the closed mouth, gets a soft lip as well.
    /// </summary>
    public static void Mouth(Sketch s, int shape)
    {
        if (shape == 0)
            s.Flat(Curve("M-7 37Q0 40 7 37Q0 46-7 37Z"), ((Ink)0xFF8F8F).Alpha(0.45f));
        s.Put(Face.Mouths[shape].Draw, 0, 30.5f, 0.85f);
    }

    /// <summary>
    /// The fill covers whatever part of the outline falls inside the form. White is then laid on,
    /// shifted up and to the left and kept within the form, which leaves a thin strip of shade
    /// along the right and lower edges.
    /// </summary>
    private static void Skin(Sketch s, Form form)
    {
        s.Edge(form, SkinLine, 4.4f);
        s.Flat(form, SkinShade);
        using (s.Within(form))
            s.Flat(form.Moved(-2.5f, -3.5f), Ink.White);
    }
}
