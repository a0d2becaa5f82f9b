using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is found on a trip: a clearing, a campfire, a cave and a rainbow.</summary>
public static class OutdoorArt
{
    private static readonly Hue[] Bands = [Hue.Blue, Hue.Green, Hue.Yellow, Hue.Orange, Hue.Red];

    /// <summary>A low hill, whose foot is as green as the ground that it rises from.</summary>
    public static readonly Sprite Land = Drawn.Sprite(
        "green land",
        s => s.Fade(Curve("M-424 108C-350 70-330-92-130-98Q0-104 130-98C330-92 350 70 424 108Z"), 0xB9E97C, 0x9ADD63)
    );

    /// <summary>A rock with a hollow in it, with its pivot on the ground.</summary>
    public static readonly Sprite Cave = Drawn.Sprite(
        "rock with a hollow",
        s =>
        {
            s.Bold(Curve("M-164 0Q-176-200-126-330Q-70-410 10-404Q110-396 146-300Q172-170 164 0Z"), 0x8C79C9, 14);
            s.Flat(Box(-134, -300, 268, 214, 56), 0x33234F);
        }
    );

    /// <summary>Chips that fly all round from a broken stone.</summary>
    public static readonly Sprite StoneChips = Drawn.Sprite(
        "chips of stone",
        s =>
        {
            for (var chip = 0; chip < 7; chip++)
                using (s.At(0, 0, degrees: 360f / 7 * chip))
                    s.Bold(Polygon(-10, -56, 4, -74 - chip % 2 * 10, 14, -58, 2, -46), Stone, 2);
        }
    );

    /// <summary>Counted from the inside, with its pivot between its feet.</summary>
    public static Sprite Band(int index) =>
        Drawn.Sprite(
            $"rainbow band {index}",
            s =>
            {
                const int Width = 24;
                int radius = 130 + Width * index;
                s.Line($"M{-radius} 0A{radius} {radius} 0 0 1 {radius} 0", new Ink(Bands[index].Color), Width + 1);
            }
        );

    /// <summary>Logs in a ring of stones, to light a fire on.</summary>
    public static Sprite Firewood(float size = 1) =>
        Drawn.Sprite(
            $"firewood x{size}",
            s =>
            {
                using var _ = s.At(0, 0, size);
                s.Bold(Box(-90, -30, 180, 30, 14).Turned(14), Bark.Dark(), 4);
                s.Bold(Box(-90, -30, 180, 30, 14).Turned(-14), Bark, 4);
                for (var stone = -2; stone <= 2; stone++)
                    s.Bold(Oval(46 * stone, 26 - 4 * stone * stone, 24, 15), Stone, 4);
            }
        );
}
