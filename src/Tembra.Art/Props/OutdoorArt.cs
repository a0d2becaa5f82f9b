using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>A clearing, a campfire and a rainbow.</summary>
public static class OutdoorArt
{
    public static readonly Sprite Land = Drawn.Sprite(
        "green land",
        s =>
        {
            s.Solid(Oval(0, 10, 380, 105), 0x9A6B45);
            s.Fade(Oval(0, -2, 380, 100), 0xB5E57A, 0x86CF5A);
        }
    );

    public static readonly Sprite Firewood = Drawn.Sprite(
        "crossed firewood",
        s =>
        {
            s.Shadow(0, 18, 90);
            s.Bold(Tube("M-60 12L60-12", 22), Paints.Bark, 4);
            s.Bold(Tube("M-60-12L60 12", 22), Paints.Bark, 4);
        }
    );

    private static readonly Hue[] Bands = [Hue.Blue, Hue.Green, Hue.Yellow, Hue.Orange, Hue.Red];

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
}
