using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>The workshop's hanging screen, and the short belt under it.</summary>
public static class WorkshopArt
{
    private static readonly Ink Steel = 0x5B6B9E;

    /// <summary>A screen that hangs from the ceiling. Its pivot is the middle of the glass.</summary>
    public static readonly Sprite HangingScreen = Drawn.Sprite(
        "hanging screen",
        s =>
        {
            s.Bold(Box(90, -260, 18, 140).Paired, Steel, 3);
            s.Bold(Box(-190, -140, 380, 290, 30), Steel, 8);
            s.Fade(Box(-170, -120, 340, 240, 18), 0xFFFFFF, 0xD8F3FF);
            s.Flat(Disc(0, 134, 6), new Ink(Palette.Green).Light());
        }
    );

    /// <summary>It turns while a belt runs.</summary>
    public static readonly Sprite Gear = Drawn.Sprite("conveyor gear", s => s.Cog(0, 0, 0.46f, new Ink(Palette.Gold)));

    /// <summary>Its pivot is its middle.</summary>
    public static readonly Sprite ShortBelt = Composed.Drawn("short belt", 830, 120, s => s.Belt(0, -56, 820, 70, 112));

    /// <summary>A belt seen from the side. Its (x, y) is the middle of its surface.</summary>
    /// <param name="legs">How far below the surface it stands.</param>
    public static void Belt(this Sketch s, float x, float y, float length, float thickness, float legs)
    {
        using var _ = s.At(x, y);
        s.Bold(Box(Math.Min(length * 0.36f, 350), thickness - 12, 26, legs - thickness + 12, 5).Paired, Steel, 4);
        s.Bold(Box(length / -2, 0, length, thickness, thickness / 2), Ink.Dusk.Light(0.15f), 4);
        s.Flat(Box(length / -2 + 10, 10, length - 20, thickness - 20, thickness / 2 - 10), Steel.Light(0.35f));
    }
}
