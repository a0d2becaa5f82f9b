/*
 * Draws firewood, a cuckoo house and the points of a star from fixed shapes. StarPoint paints one
 * upward point and turns it by 72 degrees for each step of its index, so 0 to 4 fill the circle
 * and 5 would fall on 0 again; only the ink and the name depend on isLit.
 */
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
            // The square bends the row: the stones lie at y = 10, 22, 26, 22 and 10, lowest in the
            // middle.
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
