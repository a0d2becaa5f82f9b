using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>What is found on a trip: a clearing, a campfire, a cave and a rainbow.</summary>
public static class OutdoorArt
{
    private static readonly Hue[] Bands = [Hue.Purple, Hue.Blue, Hue.Green, Hue.Yellow, Hue.Orange, Hue.Red];

    /// <summary>A low hill, whose foot is as green as the ground that it rises from.</summary>
    public static readonly Sprite Land = Drawn.Sprite(
        "green land",
        s => s.Fade(Curve("M-424 108C-350 70-330-92-130-98Q0-104 130-98C330-92 350 70 424 108Z"), 0xB9E97C, 0x9ADD63)
    );

    public static readonly Sprite SandyTrack = Drawn.Sprite(
        "track across the plain",
        s =>
        {
            s.Flat(Curve("M-660-34Q-330-44 0-32T660-36V32Q330 42 0 30T-660 36Z"), 0xF0E3AE);
            s.Line("M-660-10Q-330-20 0-8T660-12M-660 16Q-330 8 0 18T660 14", 0xDCC98A, 7);
        }
    );

    /// <summary>Its pivot is at the foot of what grows in it, which it hides.</summary>
    public static readonly Sprite Soil = Drawn.Sprite(
        "bed of soil",
        s =>
        {
            s.Shadow(0, 40, 150);
            s.Bold(Curve("M-140 40Q-100-16 0-16Q100-16 140 40Q0 60-140 40Z"), 0x6B4226, 6);
            foreach (var (x, y) in ((int, int)[])[(-70, 22), (-24, 34), (36, 14), (82, 30)])
                s.Flat(Oval(x, y, 8, 5), 0x93603A);
        }
    );

    /// <summary>What the string of a kite is wound on, in a child's hand.</summary>
    public static readonly Sprite KiteReel = Drawn.Sprite(
        "reel of a kite",
        s =>
        {
            s.Bold(Box(-5, -19, 10, 38, 5), Timber, 3);
            s.Bold(Box(-9, -10, 18, 20, 4), Cherry, 3);
        }
    );

    /// <summary>Shows where a gem is missing.</summary>
    public static readonly Sprite MissingGem = Pictures.Gem.Sprite.Silhouette(Color.Hex("#C5DDF5"));

    /// <summary>Two chains that a board hangs by from the roof of a cave, drawn about the board's middle.</summary>
    public static readonly Sprite Chains = Drawn.Sprite(
        "chains from the roof",
        s =>
        {
            for (var link = 0; link < 8; link++)
                s.Edge(Oval(170, -84 - 20 * link, link % 2 == 0 ? 8 : 3, 12).Paired, Steel, 5);
        }
    );

    /// <summary>A rock with a hollow in it, with its pivot on the ground.</summary>
    public static readonly Sprite Cave = Drawn.Sprite(
        "rock with a hollow",
        s =>
        {
            Ink rock = 0x8C79C9;
            s.Shadow(0, 2, 186);
            s.Bold(
                Curve(
                    "M-172 0Q-190-90-152-170Q-160-270-96-330Q-40-408 30-400Q110-392 138-310Q180-250 158-170Q190-80 172 0Z"
                ),
                rock,
                8
            );
            s.Flat(Curve("M-112-306Q-44-386 26-382Q66-376 88-342Q30-366-20-350Q-76-334-112-306Z"), rock.Light(0.25f));
            s.Flat(Curve("M-134-6V-184Q-134-308 0-308Q134-308 134-184V-6Z"), rock.Dark(0.2f));
            s.Flat(Curve("M-122-6V-180Q-122-296 0-296Q122-296 122-180V-6Z"), 0x33234F);
            s.Flat(Curve("M-122-6V-44Q0-70 122-44V-6Z"), 0x54407A);
        }
    );

    /// <summary>Chips that fall from a mouth in which a stone breaks.</summary>
    public static readonly Sprite StoneChips = Drawn.Sprite(
        "chips of stone",
        s =>
        {
            for (var chip = 0; chip < 6; chip++)
                using (s.At(0, 0, degrees: 105 + 30 * chip))
                    s.Put(
                        stone => stone.Bold(Polygon(-9, 2, 3, -12, 12, 0, 2, 10), Stone, 2),
                        0,
                        chip % 2 == 0 ? -48 : -76,
                        degrees: 50 * chip
                    );
        }
    );

    /// <summary>Counted from the inside, with its pivot between its feet.</summary>
    public static Sprite Band(int index) =>
        Drawn.Sprite(
            $"rainbow band {index}",
            s =>
            {
                const int Width = 20;
                int radius = 128 + Width * index;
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
