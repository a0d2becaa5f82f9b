using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game427;

/// <summary>The balance and the possum family. A platform's pivot is the middle of its floor.</summary>
internal static class BalanceArt
{
    /// <summary>From a platform's floor to the ring that it hangs by, in units.</summary>
    public const float Hanger = 2.1f;

    /// <summary>How high the beam is over the middle of the stage, in units.</summary>
    public const float Beam = 4;

    private static readonly Ink Rope = 0x8A5A33;

    /// <summary>Drawn about the middle of the stage.</summary>
    public static readonly Sprite Frame = Drawn.Sprite(
        "frame of the balance",
        s =>
        {
            s.Shadow(0, 196, 40);
            s.Bold(Box(-13, -330, 26, 520, 6), Paints.Bark, 5);
            s.Bold(Polygon(-16, 160, 16, 160, 24, 196, -24, 196).Rounded(3), Paints.Stone, 5);
            s.Bold(Box(-246, -338, 492, 26, 10), Paints.Timber, 5);
            s.Edge(Polygon(-198, -356, 198, -356), Rope, 6);
            s.Bold(Disc(198, -334, 24).Paired, Paints.Steel, 4);
            s.Flat(Disc(198, -334, 7).Paired, Paints.Lemon);
        }
    );

    /// <summary>A branch that reaches out of the tree at the right. The pivot is at their tip.</summary>
    public static readonly Sprite Bough = Drawn.Sprite(
        "bough of the apple tree",
        s =>
        {
            s.Bold(Tube("M150 66Q90 24 10-8", 13), Paints.Bark, 3);
            s.Solid(Puffs(-6, -26, 26, 26, -40, 30, 52, -18, 24), Paints.Leaves, 7);
            s.Solid(Puffs(112, 28, 24, 142, 34, 30, 150, 66, 28, 118, 60, 18), Paints.Leaves, 7);
        }
    );

    public static readonly Sprite Mark = Drawn.Sprite(
        "mark under a brick",
        s => s.Flat(Oval(0, 30, 66, 12), Ink.White.Alpha(0.4f))
    );

    /// <summary>The possum's weight, in dots like those on the bricks.</summary>
    public static Sprite Scale(int weight) =>
        Drawn.Sprite(
            $"weight of {weight}",
            s =>
            {
                s.Bold(Box(-112, -19, 224, 38, 12), Paints.Linen, 0);
                WeightBrick.Dots(s, weight, step: 23, radius: 9);
            }
        );

    public static Sprite Platform(float width) =>
        Drawn.Sprite(
            $"platform {width}",
            s =>
            {
                var (half, ring) = (width * Screen.PixelsPerUnit / 2, -Hanger * Screen.PixelsPerUnit);
                s.Edge(
                    Polygon(8 - half, 4, 8 - half, 0.6f * ring, 0, ring, half - 8, 0.6f * ring, half - 8, 4),
                    Rope,
                    5
                );
                s.Bold(Box(-half, 0.6f * ring - 5, 2 * half, 10, 5), Paints.Timber, 2);
                s.Bold(Disc(0, ring, 12) - Disc(0, ring, 5), Paints.Steel, 1);
                s.Bold(Box(-half, 0, 2 * half, 24, 8), Paints.Timber, 5);
            }
        );
}
