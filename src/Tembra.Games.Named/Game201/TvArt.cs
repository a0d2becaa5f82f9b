using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Game201;

/// <summary>An old television set. Set, shows and snow all have their pivot in the middle of the screen.</summary>
internal static class TvArt
{
    private static readonly Form Glass = Box(-250, -200, 500, 400, 46);

    public static readonly Sprite Set = Drawn.Sprite(
        "television",
        s =>
        {
            s.Shadow(50, 306, 340);
            s.Bold(Tube("M-190 230L-222 298M290 230L322 298", 22), Bark, 4);
            s.Line("M50-240L-50-312M50-240L160-306", Steel, 7);
            s.Bold(Puffs(-50, -312, 11, 160, -306, 11), Cherry, 3);
            s.Bold(Oval(50, -232, 52, 28), Steel, 5);
            s.Bold(Box(-284, -232, 668, 468, 48), Tangerine, 12);
            s.Edge(Glass, Ink.Dusk.Light(0.15f), 18);
            s.Flat(Glass, Ink.Dusk.Light(0.25f));
            s.Solid(Box(276, -200, 88, 400, 24), Linen, 5);
            s.Flat(Box(288, -184, 62, 78, 12), Mint.Light(0.6f));
            for (var y = 50; y < 180; y += 24)
                s.Line($"M296 {y}H342", Timber, 9);
        }
    );

    public static readonly Sprite Knob = Drawn.Sprite(
        "knob",
        s =>
        {
            s.Bold(Disc(0, 0, 30), Cobalt, 4);
            s.Line("M0-22V2", Linen, 8);
        }
    );

    public static readonly Sprite Snow = Drawn.Sprite(
        "snow",
        s =>
        {
            using var screen = s.Within(Glass);
            s.Flat(Glass, Stone);
            foreach (var (x, y, size) in Scatter.Over(420, -270, -204, 250, 200))
                s.Flat(Box(x, y, 26 * size, 6, 3), size > 0.9f ? Linen : Steel.Light(0.3f));
        }
    );

    /// <summary>The studio of a channel, in a colour of its own.</summary>
    public static Sprite Studio(int channel) =>
        Composed.Drawn(
            $"studio {channel}",
            504,
            404,
            s =>
            {
                var ink = Bright(channel + 1);
                using var screen = s.Within(Glass);
                s.Flat(Glass, ink.Light(0.62f));
                s.Flat(Star(0, 0, 620, 14, 0.1f), ink.Light(0.76f));
                s.Glow(0, 0, 260, Ink.White.Alpha(0.6f));
                s.Line("M-228-120Q-226-174-170-180", Ink.White.Alpha(0.8f), 9);
            }
        );
}
