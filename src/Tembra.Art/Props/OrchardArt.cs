using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Props;

public static class OrchardArt
{
    /// <summary>Without fruit, and with its pivot on the ground.</summary>
    public static readonly Sprite LemonTree = Drawn.Sprite(
        "lemon tree",
        s =>
        {
            s.Shadow(0, 0, 110);
            s.Bold(Polygon(-36, 0, -20, -60, -22, -190, 22, -190, 20, -60, 36, 0).Rounded(4), Paints.Bark, 6);
            s.Bold(
                Puffs(
                    -125,
                    -250,
                    78,
                    -90,
                    -335,
                    78,
                    0,
                    -365,
                    80,
                    90,
                    -335,
                    78,
                    130,
                    -250,
                    78,
                    -50,
                    -210,
                    76,
                    50,
                    -210,
                    76,
                    0,
                    -280,
                    90
                ),
                new Ink(Palette.Green).Dark(0.3f),
                14
            );
        }
    );
}
