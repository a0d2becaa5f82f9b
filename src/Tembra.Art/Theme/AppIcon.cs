using SkiaSharp;
using Tembra.Art.Characters;
using Tembra.Art.Characters.Cast;
using Tembra.Art.Sketching;

namespace Tembra.Art.Theme;

/// <summary>
/// The application's sign on a desktop, in a taskbar and on its window: Zuvo looks out of a patch of sky.
/// </summary>
public static class AppIcon
{
    private const float Side = 256;

    /// <summary>Up to this size an eye is a pixel or two, and nothing finer can be seen.</summary>
    private const int LargestTiny = 24;

    private static readonly Sprite Usual = Sprite.Painted("icon", Side, Side, canvas => Paint(new Sketch(canvas)));
    private static readonly Sprite Tiny = Sprite.Painted("icon", Side, Side, canvas => PaintTiny(new Sketch(canvas)));

    public static SKImage Draw(int size) => (size > LargestTiny ? Usual : Tiny).ToImage(size, size);

    private static void Paint(Sketch s)
    {
        var patch = Forms.Box(6, 6, Side - 12, Side - 12, 56);
        s.Fade(patch, 0x2F9FEF, 0x8FDCF8);
        using (s.Within(patch))
            s.Flat(Forms.Oval(128, 262, 170, 62), 0x6CCB5F);
        using (s.At(128, 390, 1.3f))
            Still.PaintHead(s, new Zuvo(), Stance.Stands);
    }

    /// <summary>The face alone, as large as it will go, with plain eyes and nose.</summary>
    private static void PaintTiny(Sketch s)
    {
        s.Flat(Forms.Box(0, 0, Side, Side, 48), 0x2F9FEF);
        using var _ = s.At(128, 418, 1.46f);
        Still.PaintHead(s, new Zuvo(), Stance.Stands);
        s.Flat((Forms.Oval(28, -187, 12, 15).Paired + Forms.Oval(0, -163, 11, 8)).Moved(Figure.Gaze, 0), 0x35213A);
    }
}
