using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;

namespace Tembra.Art.Props;

/// <summary>One tree as it looks in each season.</summary>
public static class SeasonTrees
{
    /// <summary>From spring on.</summary>
    public static IReadOnlyList<Sprite> Year { get; } =
    [
        Tree("spring", Paints.Rose, Ink.White),
        Tree("summer", Paints.Leaves, Paints.Cherry),
        Tree("fall", Paints.Tangerine, Paints.Lemon),
        Tree("winter", 0xEAF4FF, null),
    ];

    /// <summary>For the winter tree to stand in, where the backdrop is green.</summary>
    public static Sprite Snowfield { get; } =
        Drawn.Sprite(
            "snowfield",
            s =>
            {
                using var _ = s.At(-640, -400);
                s.Hills(404, 26, 5.2f, 0xDCE8F7);
                s.Hills(432, 22, 1.4f, 0xE4EDF9);
                s.Ground(0xEFF6FF, banks: true);
            }
        );

    private static Sprite Tree(string season, Ink crown, Ink? dots) =>
        Drawn.Sprite($"tree in {season}", s => s.Tree(0, 0, size: 1, crown, dots));
}
