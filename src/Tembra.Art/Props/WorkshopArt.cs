using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Belts, screens and other machines of a workshop.</summary>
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

    /// <summary>Seen a little from above, so that things stand on its surface. Its pivot is its middle.</summary>
    public static readonly Sprite ShortBelt = Composed.Drawn(
        "short belt",
        830,
        120,
        s =>
        {
            s.Belt(0, -56, 820, 86, 112);
            s.Flat(Box(-386, -53, 772, 25, 12), Steel.Light(0.65f));
        }
    );

    public static readonly Sprite Cog = Drawn.Sprite("word machine cog", s => s.Cog(0, 0, 1, Tangerine));

    public static readonly Sprite HangingMagnet = Drawn.Sprite(
        "red hanging magnet",
        s =>
        {
            s.Line("M0-230V-100", Steel.Dark(0.4f), 10);
            s.Magnet(0, 0, 1, Hue.Red.Ink);
        }
    );

    /// <summary>A belt seen from the side. Its (x, y) is the middle of its surface.</summary>
    /// <param name="legs">How far below the surface it stands.</param>
    /// <param name="apart">How far from its middle its two legs are, if they also carry something else.</param>
    public static void Belt(
        this Sketch s,
        float x,
        float y,
        float length,
        float thickness,
        float legs,
        float? apart = null
    )
    {
        using var _ = s.At(x, y);
        var leg = apart ?? Math.Min(length * 0.36f, 350);
        s.Shadow(leg + 13, legs, 36);
        s.Shadow(-leg - 13, legs, 36);
        s.Bold(Box(leg, thickness - 12, 26, legs - thickness + 12, 5).Paired, Steel, 4);
        s.Bold(Box(length / -2, 0, length, thickness, thickness / 2), Ink.Dusk.Light(0.15f), 4);
        s.Flat(Box(length / -2 + 10, 10, length - 20, thickness - 20, thickness / 2 - 10), Steel.Light(0.35f));
    }

    public static Holder PushButton(bool isDown) =>
        new(
            isDown ? "push button pressed" : "push button",
            200,
            200,
            Composed.Around(0, -8, 104, 104),
            s =>
            {
                s.Bold(Box(-96, -94, 192, 190, 36), isDown ? 0xF0A818 : 0x6C76A8, 6);
                if (!isDown)
                    s.Flat(Disc(0, 4, 78), 0x3A3F66);
                s.Bold(Disc(0, isDown ? -4 : -8, 78), isDown ? 0xFFF2B8 : 0xF4F6FF, isDown ? 0 : 7);
            }
        );

    /// <summary>A horseshoe magnet, 192 wide at full size, with its ends down.</summary>
    public static void Magnet(this Sketch s, float x, float y, float size, Ink ink)
    {
        using var _ = s.At(x, y, size);
        var horseshoe = (Disc(0, -20, 96) + Box(-96, -20, 192, 90)) - (Disc(0, -20, 40) + Box(-40, -20, 80, 100));
        s.Bold(horseshoe, ink, 8);
        s.Bold(Box(40, 34, 56, 36, 3).Paired, Stone.Light(0.4f), 4);
    }
}
