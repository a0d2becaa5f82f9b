using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What lies at the quay.</summary>
public static class HarbourArt
{
    /// <summary>Its pivot is the middle of its deck.</summary>
    public static readonly Sprite Ferry = Drawn.Sprite(
        "ferry",
        s =>
        {
            s.Bold(Box(206, -150, 36, 60, 4), new Ink(Palette.Yellow), 4);
            s.Bold(Box(184, -100, 84, 104, 10), Ink.White, 6);
            s.Flat(Box(200, -82, 48, 34, 6), new Ink(Palette.Sky));
            s.Bold(Curve("M-280-8H290L262 64H-216Z").Rounded(6), new Ink(Palette.Red), 8);
            for (var x = -160; x <= 200; x += 90)
                s.Flat(Disc(x, 26, 12), Ink.White);
        }
    );
}
