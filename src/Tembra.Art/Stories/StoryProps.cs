using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Props;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Stories;

/// <summary>
/// What the figures of a story sit in, stand before or have on. Each is drawn from the point below its middle.
/// </summary>
internal static class StoryProps
{
    private static readonly Ink Sea = 0x3AAEE8;
    private static readonly Ink Wood = 0xC98A52;

    /// <summary>Fills the lower part of a square picture with water, up to the sea of its place.</summary>
    public static void Waters(this Sketch s, float side)
    {
        s.Fade(Box(-side / 2, -50, side, 66), Sea.Alpha(0), Sea);
        s.Fade(Box(-side / 2, 16, side, side), Sea, Sea.Dark(0.3f));
    }

    public static void LongTable(this Sketch s, float height)
    {
        s.Shadow(0, 0, 190);
        s.Bold(Box(130, -height, 22, height, 6).Paired, Wood.Dark(), 4);
        s.Bold(Box(-182, -height - 8, 364, 26, 10), Wood, 6);
    }

    /// <summary>A coat on a figure of the hosts' build.</summary>
    public static void Coat(Sketch s)
    {
        Ink tan = 0xE0AC62;
        s.Bold(Curve("M-32-138C-50-112-60-70-58-30Q0-14 62-30C62-70 52-112 34-138Z"), tan, 6);
        s.Bold(Tube("M38-114Q54-102 60-84", 28).Paired, tan, 5);
        s.Line("M2-132V-24M-56-76H60", tan.Dark(0.45f), 4);
        s.Flat(Puffs(-14, -104, 4, 18, -104, 4, -14, -54, 4, 18, -54, 4), tan.Dark(0.55f));
    }

    /// <summary>In the hands of a figure of the hosts' build, it lights up the ground before their feet.</summary>
    public static void LitFlashlight(Sketch s)
    {
        s.Flat(Oval(196, 2, 92, 20), Paints.Lemon.Alpha(0.45f));
        s.Flat(Polygon(46, -86, 286, 0, 108, 8, 38, -60), Paints.Lemon.Alpha(0.35f));
        s.Flashlight(8, -86, 0.62f, 0x2B7688, degrees: 20);
    }

    /// <summary>The nose of a snowman of the hosts' build, and if he is warm his hat and scarf as well.</summary>
    public static void DressSnowman(this Sketch s, bool isWarm)
    {
        Ink hat = 0x4A4468;
        s.Bold(Polygon(-4, -186, 46, -172, -4, -164).Rounded(3), 0xFF9A3D, 3);
        if (!isWarm)
            return;
        s.Bold(Tube("M-48-132Q0-108 48-132M28-124L36-76", 18), 0xE8504A, 3);
        s.Bold(Box(-34, -294, 68, 66, 8), hat, 5);
        s.Flat(Box(-32, -250, 64, 14), 0xE8504A);
        s.Bold(Box(-58, -236, 116, 14, 7), hat, 3);
    }

    /// <summary>A bed seen from its foot, with somebody tucked in.</summary>
    public static void Bed(this Sketch s, Action<Sketch> sleeper)
    {
        s.Shadow(0, -2, 124);
        s.Bold(Box(-112, -206, 224, 200, 34), Wood, 8);
        s.Bold(Oval(0, -128, 92, 44), Ink.White, 5);
        using (s.Within(Box(-140, -300, 280, 240)))
            s.Put(sleeper, 0, 24, 0.84f);
        s.Bold(Box(-116, -92, 232, 88, 20), 0x5B8DEF, 8);
        s.Flat(Box(-112, -88, 224, 22, 10), 0xD6F1FF);
    }

    /// <summary>An open box, with somebody dozing in it.</summary>
    public static void OpenBox(this Sketch s, Action<Sketch> sleeper)
    {
        s.Shadow(0, -2, 116);
        s.Bold(Polygon(-92, -106, 92, -106, 112, -146, -112, -146).Rounded(4), Wood.Light(0.25f), 5);
        s.Flat(Box(-94, -108, 188, 60), Wood.Dark(0.45f));
        using (s.Within(Box(-160, -330, 320, 270)))
            s.Put(sleeper, 0, 16, 0.84f);
        s.Bold(Box(-98, -82, 196, 80, 6), Wood, 8);
        s.Flat(Box(-14, -80, 28, 34), Wood.Light(0.45f));
        s.Bold(Polygon(-98, -84, -98, -60, -140, -40, -144, -64).Rounded(4).Paired, Wood.Light(0.15f), 5);
    }

    /// <summary>A bus, with its passenger at the window.</summary>
    public static void Bus(this Sketch s, Action<Sketch> passenger)
    {
        Ink frame = 0x5A4A6E;
        var window = Box(-132, -196, 156, 112, 18);
        s.Shadow(0, -2, 176);
        var body = Box(-168, -226, 336, 204, 34);
        s.Bold(body, 0xF4DAAD, 10);
        s.Flat(body & Box(-168, -84, 336, 62), 0xFFB803);
        s.Flat(window, 0xD6F1FF);
        using (s.Within(window))
            s.Put(passenger, -54, -6, 0.72f);
        s.Edge(window, frame, 6);
        s.Bold(Box(48, -196, 92, 158, 14), 0xA9E0FA, 5);
        s.Line("M94-194V-40", frame, 5);
        foreach (var x in new[] { -96, 100 })
        {
            s.Bold(Disc(x, -24, 32), frame.Dark(0.3f), 4);
            s.Flat(Disc(x, -24, 13), 0xD9DFEE);
        }
    }

    /// <summary>A boat among the waves, with its sailor.</summary>
    public static void SailingBoat(this Sketch s, Action<Sketch> sailor)
    {
        var sail = Curve("M70-262Q152-190 150-84H70Z");
        using var _ = s.At(0, -36);
        s.Bold(Tube("M62-30V-268", 8), Wood, 2);
        s.Bold(sail, 0xFFF4DF, 7);
        s.Flat(sail & Box(70, -150, 90, 52), 0xFF7F6B);
        s.Put(sailor, -34, -24, 0.84f);
        s.Bold(Curve("M-152-70H160Q146 6 92 8H-84Q-138 6-152-70Z"), 0xE8504A, 10);
        s.Line("M-142-50H150", Ink.White, 7);
        s.Waves();
    }

    /// <summary>The water in front of a boat.</summary>
    public static void Waves(this Sketch s) =>
        s.Fade(
            Curve("M-260-6Q-230-22-200-6T-140-6T-80-6T-20-6T40-6T100-6T160-6T220-6T280-6V120H-260Z"),
            Sea.Light(0.12f),
            Sea.Dark(0.3f)
        );
}
