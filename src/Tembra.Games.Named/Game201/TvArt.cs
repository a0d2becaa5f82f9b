using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Named.Game201;

/// <summary>An old television set. Set, shows and snow all have their pivot in the middle of the screen.</summary>
internal static class TvArt
{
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
            using var screen = s.Within(Gadgets.TelevisionGlass);
            s.Flat(Gadgets.TelevisionGlass, Stone);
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
                using var screen = s.Within(Gadgets.TelevisionGlass);
                s.Flat(Gadgets.TelevisionGlass, ink.Light(0.62f));
                s.Flat(Star(0, 0, 620, 14, 0.1f), ink.Light(0.76f));
                s.Glow(0, 0, 260, Ink.White.Alpha(0.6f));
                s.Line("M-228-120Q-226-174-170-180", Ink.White.Alpha(0.8f), 9);
            }
        );
}
