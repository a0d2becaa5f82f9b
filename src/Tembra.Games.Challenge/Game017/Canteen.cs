using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game017;

/// <summary>What the lunch game has that the catalogue lacks.</summary>
internal static class Canteen
{
    /// <summary>Right across the stage. Its pivot is on its surface.</summary>
    public static Sprite Belt => Drawn.Sprite("lunch belt", s => s.Belt(0, 0, 1340, 56, legs: 270));

    /// <summary>Its pivot is the middle of its top, on which the tray lies.</summary>
    public static Sprite Table =>
        Drawn.Sprite(
            "lunch table",
            s =>
            {
                s.Bold(Box(340, 90, 40, 60, 6).Paired, Paints.Mint, 4);
                s.Bold(Polygon(-380, -110, 380, -110, 408, 108, -408, 108).Rounded(12), Paints.Timber, 12);
            }
        );

    public static Sprite Chicken =>
        Composed.Drawn(
            "drumstick",
            128,
            128,
            s =>
            {
                s.Bold(Tube("M6 6L40 40", 16) + Disc(49, 37, 11) + Disc(37, 49, 11), Paints.Linen, 3);
                s.Bold(Curve("M-48-48C-20-72 24-44 24-6L26 16L16 26L-6 24C-44 24-72-20-48-48Z"), 0xD98443, 8);
                s.Line("M-40-28Q-34-42-20-44", 0xF5BE85, 6);
            }
        );
}
