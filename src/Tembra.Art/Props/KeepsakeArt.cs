using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

/// <summary>Things that are lit, built or woken a little more with every right answer.</summary>
public static class KeepsakeArt
{
    public static readonly Sprite Firewood = Drawn.Sprite(
        "firewood",
        s =>
        {
            s.Bold(Box(-90, -30, 180, 30, 14).Turned(14), Paints.Bark.Dark(), 4);
            s.Bold(Box(-90, -30, 180, 30, 14).Turned(-14), Paints.Bark, 4);
            for (var stone = -2; stone <= 2; stone++)
                s.Bold(Oval(46 * stone, 26 - 4 * stone * stone, 24, 15), Paints.Stone, 4);
        }
    );

    public static readonly Sprite CuckooHouse = Drawn.Sprite(
        "cuckoo house",
        s =>
        {
            s.Bold(Polygon(-74, 70, -74, -50, 0, -110, 74, -50, 74, 70), Paints.Bark, 8);
            s.Bold(Tube("M-98-38L0-118L98-38", 20), Paints.Cherry, 4);
            s.Flat(Arch(0, 46, 84, 100), Ink.Dusk);
            s.Bold(Box(-60, 44, 120, 12, 5), Paints.Timber, 2);
        }
    );

    private static readonly Ink Snow = 0xF2F9FF;

    private static readonly Action<Sketch>[] Snowman =
    [
        s => s.Bold(Disc(0, -62, 70), Snow, 12),
        s =>
        {
            s.Line("M40-156L104-190M84-180L88-204M-40-156L-104-190M-84-180L-88-204", Paints.Bark, 7);
            s.Bold(Disc(0, -150, 52), Snow, 10);
            s.Flat(Disc(0, -152, 6) + Disc(0, -128, 6), Ink.Dusk);
        },
        s =>
        {
            s.Bold(Disc(0, -226, 42), Snow, 8);
            s.Flat(Disc(15, -238, 5).Paired, Ink.Dusk);
            s.Line("M-16-208Q0-196 16-208", Ink.Dusk, 4);
            s.Flat(Polygon(-4, -230, 34, -220, -4, -216), Paints.Tangerine);
        },
        s => s.Bold(Tube("M-38-190Q0-174 38-190M26-184L34-144", 15), Paints.Cherry, 3),
        s => s.Bold(Box(-28, -310, 56, 50, 6) + Box(-46, -266, 92, 12, 6), Paints.Steel, 4),
    ];

    /// <summary>One of five, from the bottom up. The pivot of each is on the ground.</summary>
    public static Sprite SnowmanPiece(int piece) => Drawn.Sprite($"snowman piece {piece + 1}", Snowman[piece]);

    /// <summary>One of five, whose pivot is the middle of the star.</summary>
    public static Sprite StarPoint(int point, bool isLit) =>
        Drawn.Sprite(
            $"{(isLit ? "lit" : "dark")} star point {point + 1}",
            s =>
                s.Put(
                    one => one.Bold(Polygon(0, 0, -28, -38, 0, -100, 28, -38), isLit ? Paints.Lemon : Paints.Steel, 4),
                    0,
                    0,
                    degrees: 72 * point
                )
        );
}
