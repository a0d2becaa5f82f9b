using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Building blocks. Each colour bears a sign of its own, so that colour is never the only cue.</summary>
public static class ToyBlocks
{
    public static readonly Thing Blue = Block(Hue.Blue, Disc(0, 0, 22));
    public static readonly Thing Yellow = Block(Hue.Yellow, Star(0, 2, 28));
    public static readonly Thing Red = Block(Hue.Red, Polygon(0, -24, 26, 20, -26, 20));

    private static Thing Block(Hue hue, Form sign) =>
        new(
            Topic.Toys,
            $"{hue.English} block",
            $"el bloque {hue.Spanish}",
            Composed.Drawn(
                $"{hue} building block",
                104,
                84,
                s =>
                {
                    s.Bold(Box(-49, -39, 98, 78, 10), new Ink(hue.Color), 6);
                    s.Bold(sign, Paints.Linen, 0);
                }
            )
        );
}
