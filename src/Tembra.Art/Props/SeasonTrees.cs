using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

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
        Drawn.Sprite("tree in winter", BareTree),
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

    /// <summary>Bare, with snow on its boughs and about its foot.</summary>
    private static void BareTree(Sketch s)
    {
        const string Boughs =
            "M-4-96L-58-166L-108-194M-58-166L-70-232M4-118L54-184L110-206M54-184L62-250M0-120L-4-278M-3-196L-34-256M-2-176L26-232";
        s.Shadow(6, 0, 84);
        s.Solid(Tube("M0-6V-124", 28) + Tube(Boughs, 13), Paints.Bark, 5);
        s.Line(
            "M-106-202L-64-176M-76-232L-66-190M58-194L106-215M67-250L61-206M-9-276L-8-212M-38-256L-18-218M30-232L12-204",
            Ink.White,
            8
        );
        s.Flat(Oval(0, 0, 92, 15), Ink.White);
    }
}
